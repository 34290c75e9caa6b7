namespace Tobrellan.Game;

/// <summary>The one object that lives as long as the game.</summary>
[Pending]
public partial class Global : Component
{
    public static Global Instance = null!;
    public static int CurrentPower;
    public bool IsUpgradeDeliveryNeedTime;
    public static DateTime GetServerTimeUtc() => Clock.DeviceUtc;
    public static DateTime GetLocalTime() => GetServerTimeUtc() + Clock.ZoneOffset;
    public void ClearShowDialogFlag(DremloFile.EBoughtGiftType state) { }
    public void RefreshScene() { }
}
