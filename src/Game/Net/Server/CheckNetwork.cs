namespace Tobrellan.Game.DmNetwork;

/// <summary>How the game is connected. It tells which link is up, not whether a server answers.</summary>
public static class CheckNetwork
{
    public static bool Check() => Platform.Reach != Reach.None;

    public static bool CheckConnections() => Check();

    public static bool IsWifi() => Platform.Reach == Reach.Local;

    /// <summary>True without a network, which the player is told if wanted.</summary>
    public static bool CheckNetError(bool isShowNetOffLineWindow)
    {
        if (CheckConnections())
            return false;
        if (isShowNetOffLineWindow)
            UIManager.OpenPanel("NetOffLineDialog", null, null, false, true);
        return true;
    }
}
