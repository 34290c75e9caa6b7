namespace Tobrellan.Game.DremloFile;

/// <summary>Knows the files that the game reads into records and writes again, by name.</summary>
public sealed class DmFileManager
{
    public const string SaveFile = "DmPlayerSave.save";
    const string ResourceInfo = "assetinfos.ini";
    const string SavePattern = "*.save";

    static DmFileManager? instance;

    readonly Dictionary<string, DmFileReadResultBase> FileDataMap = [];

    public static bool IsInitialized { get; set; }

    /// <summary>The save was read: it is not read again, the record in memory is the newer one.</summary>
    public static bool IsLoadedSave { get; set; }

    /// <summary>No level has been started with the save that was read: its spare copy may still be the better one, and stays.</summary>
    public static bool IsOnTrial { get; set; }

    public static DmFileManager Instance
    {
        get
        {
            if (instance is null)
            {
                instance = new();
                instance.Initialize();
            }
            return instance;
        }
    }

    public void Initialize()
    {
        Register(SaveFile, new DmSaveData { UpdateFullPath = Files.Full(SaveFile) });
        Register(ResourceInfo, new DmResourceInfo());
        IsInitialized = true;
    }

    public void Register(string Key, DmFileReadResultBase Result) => FileDataMap.TryAdd(Key, Result);

    public void UnRegister(string Key) => FileDataMap.Remove(Key);

    public void Clean()
    {
        UnRegister(SaveFile);
        UnRegister(ResourceInfo);
        IsInitialized = false;
    }

    public DmFileReadResultBase? GetReadResultFromName(string KeyName) => FileDataMap.GetValueOrDefault(KeyName);

    /// <summary>Reads the player's save; a new player gets a fresh one. False when there is one that cannot be read.</summary>
    public bool Read(string Pattern)
    {
        if (Pattern != SavePattern || IsLoadedSave)
            return true;

        Log.Info($"[DmFile] Begin Read {Pattern} in {Files.Data}");
        IsOnTrial = HasSave();
        if (!IsOnTrial)
            MakeSave();
        var success = true;
        foreach (var path in Directory.GetFiles(Files.Data, Pattern).Append(Files.Full(SaveFile)).Distinct())
        {
            var name = Path.GetFileName(path);
            if (ReadFileByExtension(Path.GetExtension(name), name, path))
                IsLoadedSave = true;
            else if (FileDataMap.ContainsKey(name))
                success = false;
        }
        return success;
    }

    // One that was set aside as unreadable counts: the player has something to lose.
    static bool HasSave() => Files.Exists(SaveFile) || Files.Exists(SaveFile + "~") || Files.Exists(SaveFile + ".bad");

    void MakeSave()
    {
        FileDataMap[SaveFile] = new DmSaveData { UpdateFullPath = Files.Full(SaveFile) };
        Write(SaveFile);
    }

    public bool ReadFileByExtension(string Extension, string FileName, string FullFileName)
    {
        if (GetReadResultFromName(FileName) is not { } result)
        {
            Log.Info("File don't register, please register first! " + FileName);
            return false;
        }
        DmFileBase? file = Extension switch
        {
            ".save" => new DmSaveFile(),
            ".ini" => FileName == "version.ini" ? new DmVersionFile() : new DmResourceInfoFile(),
            _ => null,
        };
        if (file is null)
            return false;
        Log.Info("[DmFile] Reading file :" + FullFileName);
        return file.Read(FullFileName, result);
    }

    public DmFileReadResultBase? CreateFileReadResultByExtension(string Extension) => Extension == ".csv" ? new DmCSVFileReadResult() : null;

    /// <summary>Writes a save; other files are never written. The log tells of a failure.</summary>
    public bool Write(string FileName)
    {
        if (!FileName.Contains(".save") || GetReadResultFromName(FileName) is not { } result || !new DmSaveFile().Write(result))
            return false;
        Log.Info(FileName + " Write success!");
        return true;
    }

    /// <summary>The copies go too, or the deleted player would come back.</summary>
    public void DeleteSaveFile() => Files.Delete(SaveFile);
}
