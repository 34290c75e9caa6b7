/*
 * Gives items to the player. AddProp resolves the id, tells the daily tasks, and lets
 * GoesElsewhere pass gold, points and similar kinds to their own keepers. The rest goes into the
 * bag through Put, unless it is an infinite prop, and HandOver and Open then apply what special
 * kinds bring with them. Saving comes after these changes, and the currency refresh after saving.
 * AddPropByRewardList does this for whole lists, with its own rule for gold.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

// Whatever the player is given comes through here and goes to where it is kept.
public static partial class PropManager
{
    const int easterEggs = 101904;
    const int goldenPass = 101701, silverPass = 101702;
    const int firstSignInTicket = 102901, secondSignInTicket = 102902;
    const int firstMapPass = 102202;

    /// <summary>
    /// The yacht items to which Open adds an unlocked skin.
    /// </summary>
    static readonly int[] greenHouseItems = [7001006, 7001007];

    // Kinds of items that no booster of the kitchen has
    const int noAds = 7, avatar = 13, pass = 17, yachtDecoration = 18, eventPoints = 19, heroineSkin = 20, mapPass = 22;
    const int avatarFrame = 24, points = 25, doubleDiamonds = 27, signInTicket = 29, yachtSkin = 30, avatar2 = 34, avatar3 = 35;

    public static bool AddProp(EProp ep, int Count, bool IsUseSuperHeart) => AddProp((int)ep, Count, IsUseSuperHeart);

    /// <summary>Gives it to the player and saves. Unlimited energy is used at once if wished, else within a minute.</summary>
    public static bool AddProp(int PropID, int Count, bool IsUseSuperHeart)
    {
        Log.Info($"AddProp  PropID {PropID} Count  {Count}");
        // Without save data there is nowhere to keep the gift; this is the only case that returns
        // false.
        if (PlayerRuntimeData.SaveDataRef is null)
            return false;
        // Has to come first, since the kind and every later step go by the full id. An id without
        // an entry stays as it is.
        PropID = Boosters.GetInfoItem(PropID)?.id ?? PropID;   // of a short id, the prop's own
        var kind = Boosters.GetType(PropID);
        // Told before GoesElsewhere can return, so gifts that never reach the bag count for tasks
        // too.
        TellTasks(PropID, kind, Count);
        // Items handled here skip the bag, PropChangeCb, the save and the refresh below.
        if (GoesElsewhere(PropID, kind, Count))
            return true;

        // -1 means that the id is no infinite prop. Infinite ones are not counted in the bag here
        // but go to InfinitePropProgram below.
        if (GetInfinitePropBaseID(PropID) == -1)
            Put(PropID, Count);
        if (kind == (int)EItemType.IT_Resource)
            NoUseProp(PropID, Count, false);
        if (kind == (int)EItemType.IT_SuperHeart)
        {
            if (IsUseSuperHeart)
                UseProp(PropID, BoostUsedLocation.None, Count, false);
            else
                SuperHeartCtl(false, PropID, Count);
        }
        HandOver(PropID, kind);
        InfinitePropProgram(PropID, Count);
        PropChangeCb?.Invoke(Count);
        if (FestivalActivityData.Instance.CheckIsActivityCurrency(PropID))
            RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_ActivityCurrency);
        Open(PropID, kind);
        // Placed after Put, HandOver and Open, so that one save covers the bag, new avatars and
        // yacht skins together.
        PlayerRuntimeData.Save();
        ReFreshCurrencyByItemID(PropID);
        return true;
    }

    static void TellTasks(int propId, int kind, int count)
    {
        var tasks = DailyTaskManager.Instance;
        if (propId == FestivalActivityData.Gems)
            tasks.CheckDailyTask(EDailyTaskType.EDTT_GeneralMap1_GetGems, count);
        if (propId == easterEggs)
            tasks.CheckDailyTask(EDailyTaskType.EDTT_Easter_GetEasterEggs, count);
        // Counts one for each gift, whatever its count, unlike the two tasks above.
        if (kind == yachtDecoration)
            tasks.CheckDailyTask(EDailyTaskType.EDTT_Easter_YachtItem, 1);
    }

    /// <summary>Gold and points lie in no list of props.</summary>
    static bool GoesElsewhere(int propId, int kind, int count)
    {
        if (propId == BattlePassActivity.WesternPoints || kind == points)
        {
            AddPassPoints(count);
            return true;
        }
        if (propId == (int)EProp.EP_PropGolds)
        {
            AddCurrentCityGolds(count, PlayerRuntimeData.CanSelectWorld());
            return true;
        }
        // Looks for the event that is won with this item and can take it. If there is none, the
        // item goes on to the bag like any other.
        if (kind == eventPoints && Array.Find(HubEntries.Everything, entry => entry.Won?.Item == (EProp)propId) is { TakeGift: { } take })
        {
            take(count);
            return true;
        }
        if (kind == doubleDiamonds)
        {
            DoubleDiamondDataMgr.Instance.AddDoubleDiamondProp(propId);
            return true;
        }
        if (kind == avatarFrame)
        {
            // Answers true although nothing is stored, which keeps the frame out of the bag.
            Log.Info("A frame is only shown: it belongs to the profile, not to the bag");
            return true;
        }
        return false;
    }

    static void AddPassPoints(int count)
    {
        var season = BattlePassActivity.Instance;
        // Once the season is over the points are dropped, yet GoesElsewhere still reports them as
        // handled.
        if (!season.CheckActivityNotTimeOut())
            return;
        Log.Info("Season points from a gift: " + count);
        if (Scenes.Active.Name.Contains("GameScene"))
            season.CheckActivityScore(count);
        else
            season.CheckAddActivityScore(count);
    }

    static void Put(int propId, int count)
    {
        if (Find(propId) is { } owned)
        {
            // A negative count takes items away but never below zero: 3 with -5 leaves 0.
            owned.Count = Math.Max(0, owned.Count + count);
            return;
        }
        // Asked while the item is still missing from the bag; after AddInfinitePropBase the answer
        // could be different.
        var isNews = CDManager.Data<StoreInfoTable>().IsMallBoost(propId) && PlayerRuntimeData.IsFristTakeBoost(propId);
        if (PlayerRuntimeData.AddInfinitePropBase(propId) is { } made)
            made.Count = count;
        if (isNews)
            PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_Boost, 1, propId);
    }

    static void HandOver(int propId, int kind)
    {
        switch (kind)
        {
            case heroineSkin:
                // The list is emptied before the call, so a listener that gives another skin does
                // not set off the same listeners again. Emptying it afterwards drops whatever was
                // added during the call.
                var listeners = IsUsingProp_VezSkin;
                IsUsingProp_VezSkin = null;
                listeners?.Invoke();
                IsUsingProp_VezSkin = null;
                break;
            // All three avatar kinds share one list, which is made on first use.
            case avatar or avatar2 or avatar3:
                (PlayerRuntimeData.SaveDataRef!.NewPlayerAvatar ??= []).Add(propId);
                RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_PlayerAvatar);
                break;
            case yachtDecoration:
                FestivalActivityData.Instance.GetNewYachtDeco();
                break;
        }
    }

    static void Open(int propId, int kind)
    {
        switch (kind)
        {
            case mapPass:
                var map = FestivalActivityData.Instance;
                // The index is the distance from the first map pass: 102204 gives 2.
                map.SetActivityPurchaseVip(map.GetActivityRestaurantIdByIndex(Math.Abs(firstMapPass - propId)));
                break;
            // Only the two known tickets open anything: the first passes 0, the second 1. Other
            // ids of this kind do nothing here.
            case signInTicket when propId is firstSignInTicket or secondSignInTicket:
                ChristmasSign.ChristmasSignMgr.BuyChristmasSignTicket(propId == secondSignInTicket ? 1 : 0);
                break;
            case noAds:
                PlayerRuntimeData.SetRemoveAdsTag(true);
                break;
            case pass:
                OpenPass(propId);
                break;
            case yachtSkin when GreenHouseManager.Instance.CheckActivityAct():
                // A player without yacht data gets an empty list, so nothing happens.
                foreach (var item in PlayerRuntimeData.SaveDataRef!.YachtInfo?.ActivatedYachtItems ?? [])
                {
                    if (greenHouseItems.Contains(item.Id))
                        (item.Skins ??= []).Add((int)YachtItemSkinStatus.Unlocked);
                }
                break;
        }
    }

    static void OpenPass(int propId)
    {
        var season = BattlePassActivity.Instance;
        // With a single ticket, any pass id buys it. With two, the id decides, and one that is
        // neither silver nor golden buys nothing.
        if (!season.HasTwoTickets)
            season.BuyBattlePassTicks();
        else if (propId == silverPass)
            season.BuyBattlePassSilver();
        else if (propId == goldenPass)
            season.BuyBattlePassGolden();
    }

    /// <summary>Gold goes to the newest city.</summary>
    public static void AddPropByRewardList(List<int> idList, List<int> countList)
    {
        // The lists are read in pairs, so countList must be at least as long as idList, or the
        // indexing throws.
        for (var i = 0; i < idList.Count; i++)
        {
            // Gold skips AddProp, which sets no upper limit for the city; here a newest city of 18
            // would still send it to 16.
            if (idList[i] == (int)EProp.EP_PropGolds)
                AddCurrentCityGolds(countList[i], Math.Min(16, PlayerRuntimeData.CanSelectWorld()));
            else
                AddProp(idList[i], countList[i], true);
        }
    }

    public static void AddCurrentCityGolds(int count, int city) => PlayerRuntimeData.PlayerGolds(count, true, city, EExpendTargetType.Undefined, 0, 0);

    public static void GetPlayerDiamons(int count)
    {
        PlayerRuntimeData.PlayerDiamons(count, true, EExpendTargetType.Undefined, 0, 0);
        // Diamonds given this way do not pass through AddProp, so the refresh is asked for here.
        ReFreshCurrencyByItemID((int)EProp.EP_PropDiamonds);
    }
}
