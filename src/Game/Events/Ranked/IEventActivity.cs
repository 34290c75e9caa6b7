namespace Tobrellan.Game;

/// <summary>A ranked event, as <see cref="EventStateManager"/> drives all of them.</summary>
public partial interface IEventActivity
{
    /// <summary>Drops what is kept of the event, on the disk and in memory.</summary>
    void ClearActLocalSaveData();
}
