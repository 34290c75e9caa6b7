using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Gold and diamonds that the player has already, in a gift that is still to be shown. The top bar counts them when they fly in.</summary>
public static class UnseenMoney
{
    public static int Golds { get; private set; }
    public static int Diamonds { get; private set; }

    /// <summary>Gives an item, saves it, and leaves the counters as they are.</summary>
    public static void Grant(int item, int count, bool useHearts)
    {
        var counted = (PlayerRuntimeData.ChangeGoldsNum, PlayerRuntimeData.ChangeGoldsCity, PlayerRuntimeData.ChangeDiamonsNum);
        Change(item, count);
        PropManager.AddProp(item, count, useHearts);
        PlayerRuntimeData.Save();
        (PlayerRuntimeData.ChangeGoldsNum, PlayerRuntimeData.ChangeGoldsCity, PlayerRuntimeData.ChangeDiamonsNum) = counted;
    }

    /// <summary>The gift is about to fly.</summary>
    public static void Show(int item, int count)
    {
        Change(item, -count);
        if (item == (int)EProp.EP_PropGolds)
            (PlayerRuntimeData.ChangeGoldsNum, PlayerRuntimeData.ChangeGoldsCity) = (count, PropIcon.GoldCity);
        else if (item == (int)EProp.EP_PropDiamonds)
            PlayerRuntimeData.ChangeDiamonsNum = count;
    }

    static void Change(int item, int count)
    {
        if (item == (int)EProp.EP_PropGolds)
            Golds += count;
        else if (item == (int)EProp.EP_PropDiamonds)
            Diamonds += count;
    }
}
