namespace Tobrellan.Game;

public enum NoWifiSelectState
{
    Default = 0,
    DownLoad = 1,
    Cancel = 2,
}
