/*
 * Reads a text file by handing its path, not its content, to the result's Parse, and writes it
 * whole through DmSaveFile. Subclasses supply the word for the log.
 */
namespace Tobrellan.Game.DremloFile;

/// <summary>A text file of versions: a line for each thing.</summary>
public abstract class DmListFile : DmFileBase
{
    protected abstract string Kind { get; }

    protected DmListFile() => IsWritable = true;

    public override bool Read(string FullFileName, DmFileReadResultBase Result)
    {
        base.Read(FullFileName, Result);
        Log.Info($"Open {Kind} information file {FullFileName}");
        try
        {
            // Only I/O failures become false; a FormatException from a malformed line goes on to
            // the caller.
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
