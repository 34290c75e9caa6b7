namespace Tobrellan.Game;

/// <summary>The tick of a row in a list of friends.</summary>
public class FriendCheck : Component
{
    public string FriendID = "";
    public int Sort;

    public void CheckClick()
    {
        if (Child("FriendCheckBg/FriendCheckFlag") is { } tick)
            tick.Shown = !tick.Shown;
    }
}

/// <summary>The same for a friend's request.</summary>
public class RequestCheck : FriendCheck
{
    public string RequestID = "", RequestName = "", RequestFriID = "";
}

/// <summary>What a row with a friend's answer stands for.</summary>
public class ResponseCheck : Component
{
    public string RequestID = "";
    public int Sort;
}
