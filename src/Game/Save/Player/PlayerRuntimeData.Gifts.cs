/*
 * Stores several small features in the save: a gift pack filled by position, use counts of props,
 * the state of two mini-games, and a fixed number of places for invited friends. Each has its own
 * record, reached through a private property or a getter. The mini-game and friends records are
 * created when first asked for, while the gift pack exists only after CreatNewMixGiftPackData.
 * Changes mostly go through Write on the selected record.
 */
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Game.TobrellanApi;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// The pack that the player fills, favourite props, mini-games under way, and invited friends.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// Stands in AvatarItemId from the pack's creation until the draw. It differs from the -1 that
    /// GetMixGiftPackAvatarId gives when there is no pack.
    /// </summary>
    const int AvatarNotDrawn = -2;
    /// <summary>
    /// The threshold is inclusive: 19 uses are too few, 20 are enough.
    /// </summary>
    const int UsesOfAFavourite = 20;
    const int FriendPlaces = 5;

    // Mix gift pack
    static MixGiftPackData? MixGift => Read(save => save.MixGiftData);

    /// <summary>
    /// Replaces the whole pack, so items, frame, avatar and purchase mark of an earlier one are
    /// gone.
    /// </summary>
    public static void CreatNewMixGiftPackData(string startTime, string endTime) => Write(save =>
        save.MixGiftData = new() { StartDate = startTime, EndDate = endTime, AvatarItemId = AvatarNotDrawn, MixGiftPackRewardsItems = [] });

    public static bool CheckMixGiftDateIsInit() => MixGift is not null;
    public static List<MixGiftPackRewardsItem>? GetMixPackRewardsItems() => MixGift?.MixGiftPackRewardsItems;
    public static string GetMixGiftPackStartTime() => MixGift?.StartDate ?? "";
    public static string GetMixGiftPackEndTime() => MixGift?.EndDate ?? "";
    public static void SetMixGiftPackFrameId(int frameId) => Write(_ => MixGift, pack => pack.FrameItemId = frameId);
    public static int GetMixGiftPackFrameId() => MixGift?.FrameItemId ?? -1;
    public static int GetMixGiftPackAvatarId() => MixGift?.AvatarItemId ?? -1;
    public static bool GetMixGiftPackIsPurchase() => MixGift?.IsPurchase == true;
    public static void SetMixGiftPackIsPurchase(bool isPurchase) => Write(_ => MixGift, pack => pack.IsPurchase = isPurchase);

    public static void AddMixGiftPackItems(MixGiftPackRewardsItem newItem)
    {
        // Each position holds one item. A second item for a taken position is ignored, and the
        // first stays.
        if (MixGift is not { } pack || (pack.MixGiftPackRewardsItems ??= []).Exists(item => item.ItemPos == newItem.ItemPos))
            return;
        pack.MixGiftPackRewardsItems.Add(newItem);
        Log.Info($"addItem {newItem.PropId} pos {newItem.ItemPos}");
        Save();
    }

    /// <summary>Draws the pack's avatar once, among those that are no longer sold and that the player lacks.</summary>
    public static void TryInitMixGiftPackAvatar()
    {
        // Matches only while the avatar is undrawn, which keeps a later call from drawing again.
        // An unreadable start date leaves the draw open.
        if (MixGift is not { AvatarItemId: AvatarNotDrawn } pack || DateText.Read(pack.StartDate) is not { } start)
            return;
        // Year times 100 plus month keeps the order across years, as a month never reaches 100. A
        // head whose SellEndTime equals the pack's starting month is not yet eligible, because the
        // comparison is strict.
        var month = (start.Year * 100) + start.Month;
        var heads = CDManager.Data<HeadImageInfoTable>().GetAllNotHaveHeadImages().FindAll(head => head.OutputType is { Count: > 0 } && head.SellEndTime < month);
        // With no candidates the marker stays, so a later call can still draw.
        if (heads.Count > 0)
            Write(_ => pack.AvatarItemId = heads[Rand.Int(0, heads.Count)].itemID);
    }

    // Favourite props
    public static bool CheckPlayerUsedPropsIsInit() => SaveDataRef is { } save && (save.PlayerPropDatas is not null || Write(_ => save.PlayerPropDatas = []));

    public static void SetPlayerUseProp(int propId)
    {
        // The check also creates a missing list, so it has to come before the counting below.
        // Props with these effect types are not counted and cannot become favourites.
        if (!CheckPlayerUsedPropsIsInit() || CDManager.Data<BoosterInfoTable>().GetPropEffectType(propId) is 5 or 9 or 10 or 11 or 12)
            return;
        Write(save => save.PlayerPropDatas, props =>
        {
            // A first use adds the prop with a count of 1, so a prop has one entry at most.
            if (props.Find(known => known.PropId == propId) is { } prop)
                prop.UseCount++;
            else
                props.Add(new(propId, 1));
        });
    }

    /// <summary>
    /// Builds a new list, the most used first: counts of 25, 19 and 20 give 25 and 20. Equal counts
    /// keep their stored order. Null means that there is no save, an empty list that no prop has
    /// reached the threshold.
    /// </summary>
    public static List<PlayerPropData>? GetPlayerLikedProps() => SaveDataRef is not { } save
        ? null
        : [.. (save.PlayerPropDatas ?? []).Where(prop => prop.UseCount >= UsesOfAFavourite).OrderByDescending(prop => prop.UseCount)];

    // The mini-game to come
    static MiniGameData? MiniGame => Read(save => save.MiniGameData ??= new());

    public static void CreatNewMIniGameDataInfo() => Write(save => save.MiniGameData = new() { MIniGameName = "" });
    /// <summary>
    /// Even reading goes through MiniGame, which creates a missing record.
    /// </summary>
    public static int GetMiniGameLevelCount() => MiniGame?.MiniGameLevelCount ?? 0;
    public static void SetMiniGameLevelCount(int levelCount) => Write(_ => MiniGame, game => game.MiniGameLevelCount = levelCount);
    public static string GetMIniGameName() => MiniGame?.MIniGameName ?? "";
    public static void SetMIniGameName(string miniGameName) => Write(_ => MiniGame, game => game.MIniGameName = miniGameName);

    // Finding differences
    static DFinderData? Finder => Read(save => save.DFinderData ??= new());

    public static void CreatNewDFinderDataInfo() => Write(save => save.DFinderData = new() { PlayedDFinderId = [] });
    /// <summary>
    /// Asking creates a missing record through Finder, so this does not tell whether one existed
    /// before the call.
    /// </summary>
    public static bool CheckDFinderDataIsInited() => Finder is not null;
    public static int GetNowFinderId() => Finder?.NowDFinderId ?? -1;
    public static void SetNowFinderId(int finderId) => Write(_ => Finder, finder => finder.NowDFinderId = finderId);
    /// <summary>
    /// Creates a missing list inside the record, so that AddPlayedFinderId adds to the stored list
    /// and not to a temporary one.
    /// </summary>
    public static List<int>? GetPlayedFinderId() => Finder is { } finder ? finder.PlayedDFinderId ??= [] : null;
    public static void AddPlayedFinderId(int finderId) => AddOnce(GetPlayedFinderId(), finderId);

    // Friends who came by the player's invitation
    static List<InvitedFriendData>? Friends => GetInviteFriendsData()?.FriendDatas;

    /// <summary>
    /// Select makes a separate object for each place. One shared object would show the same friend
    /// in all five.
    /// </summary>
    public static void CreatNewInviteFriendsData() =>
        Write(save => save.InvitedFriendsData = new() { FriendDatas = [.. Enumerable.Range(0, FriendPlaces).Select(_ => new InvitedFriendData())] });

    public static bool CheckInviteFriendsDataIsInit() => GetInviteFriendsData() is not null;

    public static InvitedFriendsData? GetInviteFriendsData()
    {
        // The pattern matches a missing record as well as one without a list. Callers therefore
        // get the places ready made whenever a save is loaded.
        if (SaveDataRef is { InvitedFriendsData: not { FriendDatas: not null } })
            CreatNewInviteFriendsData();
        return Read(save => save.InvitedFriendsData);
    }

    /// <summary>
    /// A place is free while its UserId is null, and the first free one is filled. When all are
    /// taken, Find returns null and there is no place to fill.
    /// </summary>
    public static void AddFriendData(InstallReferral remoteData) =>
        Write(_ => Friends?.Find(place => place.UserId is null), place => place.SetData(remoteData));

    /// <summary>
    /// Looks for the friend by id alone; one who has no place yet is not added here.
    /// </summary>
    public static void UpdateFriendData(InstallReferral remoteData) =>
        Write(_ => Friends?.Find(place => place.UserId == remoteData.referralId), place => place.SetData(remoteData));

    /// <summary>
    /// FindAll copes with no match, and marks every place that carries the id.
    /// </summary>
    public static void SetFriendClaimed(string useId) =>
        Write(_ => Friends, places => places.FindAll(place => place.UserId == useId).ForEach(place => place.IsClaimed = true));
}
