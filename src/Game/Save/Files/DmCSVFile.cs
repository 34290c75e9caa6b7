/*
 * Opens the file and closes it again, so one that cannot be opened throws; Write answers false.
 */
namespace Tobrellan.Game.DremloFile;

public sealed class DmCSVFile : DmFileBase
{
    public override bool Read(string FullFileName, DmFileReadResultBase Result)
    {
        base.Read(FullFileName, Result);
        File.OpenText(FullFileName).Dispose();
        return true;
    }

    public override bool Write(DmFileReadResultBase Result) => false;
}
