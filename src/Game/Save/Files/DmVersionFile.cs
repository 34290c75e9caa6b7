namespace Tobrellan.Game.DremloFile;

public sealed class DmVersionFile : DmFileBase
{
    public DmVersionFile() => IsWritable = true;

    public override bool Read(string FullFileName, DmFileReadResultBase Result)
    {
        base.Read(FullFileName, Result);
        Log.Info("Open version information file " + FullFileName);
        try
        {
            Result.Parse(FullFileName);
            return true;
        }
        catch (IOException)
        {
            Log.Error($"Read file {FullFileName} error");
            return false;
        }
    }

    public override bool Write(DmFileReadResultBase Result) => DmSaveFile.WriteWhole(Result);
}
