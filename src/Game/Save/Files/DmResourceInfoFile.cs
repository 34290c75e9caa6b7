namespace Tobrellan.Game.DremloFile;

public sealed class DmResourceInfoFile : DmFileBase
{
    public DmResourceInfoFile() => IsWritable = true;

    public override bool Read(string FullFileName, DmFileReadResultBase Result)
    {
        base.Read(FullFileName, Result);
        Log.Info("Open Resource information file " + FullFileName);
        try
        {
            Result.Parse(FullFileName);
            return true;
        }
        catch (IOException problem)
        {
            Log.Error($"Read file {FullFileName} error： {problem.Message}");
            return false;
        }
    }

    public override bool Write(DmFileReadResultBase Result) => DmSaveFile.WriteWhole(Result);
}
