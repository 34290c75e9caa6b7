namespace Tobrellan.Game.GuildSystem;

/// <summary>What a page still has to do when it is shown next.</summary>
public enum GuildPanelStatus
{
    Setup = 0,
    Refresh = 1,
    Inspect = 2,
}
