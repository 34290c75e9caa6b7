/*
 * Runs a chest that waits for its level, pays its gift on a tap and then stays open. Init takes
 * the status from the festival's record, and OnClick moves it from PreClick through Opening to
 * Received. The gift is booked before the animation starts, so the animation and the rewards panel
 * merely show what the player already has.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A chest beside a festival's path. Passing its level opens it.</summary>
public class ActivityMapGiftBox : Component
{
    public enum GiftBoxStatus
    {
        Idle = 1,
        PreClick = 2,
        Opening = 3,
        Received = 4,
    }

    // From the template
    public int LimitLevel;
    public Button giftBtn = null!;
    public SpineAnimCtrl spineAnim = null!;

    public int treasureID;
    public GiftBoxStatus status;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    public int GetLevel() => LimitLevel;

    public virtual void Init()
    {
        // The order matters: a level not passed gives Idle whatever the reward mark says, and
        // PreClick is left for a passed level with its gift still waiting.
        status = !Festival.GetActivityLevelIsPassed(LimitLevel, -1) ? GiftBoxStatus.Idle
            : Festival.GetTerminalRewardIsReceived(LimitLevel, -1) ? GiftBoxStatus.Received
            : GiftBoxStatus.PreClick;
        PlayGiftBoxAnimByStatus(null);
        // Clearing first keeps a second Init from adding OnClick twice.
        giftBtn.Click.Clear();
        // A level without info gets treasure 0.
        treasureID = CDManager.Data<LevelInfoTable>().GetLevelInfo(PlayerRuntimeData.PlayerSelectedWorld, LimitLevel, 0)?.treasureId ?? 0;
        giftBtn.Click.Add(OnClick);
    }

    public void PlayGiftBoxAnimByStatus(Action? callback)
    {
        var (clip, loops) = status switch
        {
            GiftBoxStatus.PreClick => ("preClick", true),
            GiftBoxStatus.Opening => ("open", false),
            GiftBoxStatus.Received => ("received", true),
            _ => ("idle", true),
        };
        spineAnim.PlaySpineAnim(clip, loops, Complete: callback);
    }

    protected Dictionary<int, int> Gift()
    {
        var gift = new Dictionary<int, int>();
        // Entries for the same item are added up, and a treasure without items gives an empty
        // gift.
        foreach (var item in CDManager.Data<DailyBonusInfoTable>().GetBonusItemsByTreasureID(treasureID) ?? [])
            gift[item.itemId] = gift.GetValueOrDefault(item.itemId) + item.param;
        return gift;
    }

    public virtual void OnClick()
    {
        // Opening is refused as well, so a second tap during the animation pays nothing.
        if (status != GiftBoxStatus.PreClick)
            return;
        var gift = Gift();
        // The mark is set before the items are added, and both are done before anything is shown.
        Festival.SetTerminalRewardIsReceived(LimitLevel, -1);
        foreach (var (item, count) in gift)
            PropManager.AddProp(item, count, false);
        status = GiftBoxStatus.Opening;
        PlayGiftBoxAnimByStatus(() =>
        {
            // Both lists come from the same dictionary, so each id and its count share an index.
            var param = new UIParam().SetSingParam("ids", gift.Keys.ToList()).SetSingParam("counts", gift.Values.ToList());
            param.SetParam("callback", () =>
            {
                status = GiftBoxStatus.Received;
                // The panel may be closed after the chest is gone, hence the test with Live.
                this.Live()?.PlayGiftBoxAnimByStatus(null);
            });
            UIManager.OpenPanel("RewardsPanel", param);
        });
    }
}
