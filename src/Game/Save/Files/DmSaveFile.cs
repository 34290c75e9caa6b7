using System.Text;

namespace Tobrellan.Game.DremloFile;

/// <summary>The player's save. An unreadable one gives way to the copy before it.</summary>
public sealed class DmSaveFile : DmFileBase
{
    public DmSaveFile() => IsWritable = true;

    public override bool Read(string FullFileName, DmFileReadResultBase Result)
    {
        base.Read(FullFileName, Result);
        var read = Files.Load(FullFileName, bytes =>
        {
            using var reader = new StreamReader(new MemoryStream(bytes), Encoding.UTF8);
            Result.Parse(reader);
            return Result;
        });
        if (read is null)
            Log.Error($"Read file {FullFileName} error");
        return read is not null;
    }

    public override bool Write(DmFileReadResultBase Result) => WriteWhole(Result);

    /// <summary>The file is always whole: what was in it, or all of the result.</summary>
    internal static bool WriteWhole(DmFileReadResultBase result)
    {
        if (result.UpdateFullPath is not { } path)
            return false;
        if (result is DmSaveData save)
            return Files.Write(path, save.Pack(), keepSpare: DmFileManager.IsOnTrial);
        using var memory = new MemoryStream();
        using (var writer = new StreamWriter(memory, leaveOpen: true))
            result.Packet(writer);
        return Files.Write(path, memory.GetBuffer().AsSpan(0, (int)memory.Length));
    }
}
