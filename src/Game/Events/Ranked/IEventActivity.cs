namespace Tobrellan.Game;

/// <summary>A ranked event, as <see cref="EventStateManager"/> drives all of them.</summary>
public interface IEventActivity
{
    ActivityEventType eventType { get; }

    /// <summary>Takes up what the device knows, without the network.</summary>
    void ActLocalInit();

    /// <summary>At every scene: asks the server for the event until it has answered, then how the player stands.</summary>
    void CheckServerInfo();

    bool CheckIfHaveQualificationConnectSever();
    void SeverInitGetEventData();

    /// <summary>Drops what is kept of the event, on the disk and in memory.</summary>
    void ClearActLocalSaveData();

    void RefreshSeverData();
    void CheckIfNeedAutoShowPanel();
    string GetActivityName();

    /// <summary>Whether the icon on the map moves.</summary>
    bool CheckPlayEnterAnimation();

    // Not every event has something to do there
    void ActProcessDataAfterWin() { }
    void GrandUserEventRewards() { }
    void DDNATriggerMsgSetDDNACtrlInfo(DateTime dateTime, int eventID, string DDNADataStr) { }
}
