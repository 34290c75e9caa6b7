namespace Tobrellan.Game.DremloFile;

/// <summary>A kind of file: opens it and lets the result read or write what is in it.</summary>
public abstract class DmFileBase
{
    public bool IsWritable { get; protected set; }

    public virtual bool Read(string FullFileName, DmFileReadResultBase Result)
    {
        if (IsWritable)
            Result.UpdateFullPath = FullFileName;
        return true;
    }

    public virtual bool Write(DmFileReadResultBase Result) => IsWritable;
}
