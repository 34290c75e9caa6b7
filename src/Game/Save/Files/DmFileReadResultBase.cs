namespace Tobrellan.Game.DremloFile;

/// <summary>What was read from a file, and how it is written again.</summary>
public abstract class DmFileReadResultBase
{
    /// <summary>Where the next write goes.</summary>
    public string? UpdateFullPath;

    public abstract void Parse(object Data);

    public abstract void Packet(object Stream);
}
