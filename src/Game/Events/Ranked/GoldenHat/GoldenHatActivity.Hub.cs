/*
 * Ties the golden hat to the hub, to the start of a level and to the offer that warns before
 * giving up. Entry gathers the hooks as functions that reach for Instance only when they are run,
 * so building the entry needs no activity yet. Remind opens the reminder at a level's start with
 * the means to pause and resume it, and Warn fills in the tries for the other one.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ActivityNotificationManager;
using static Tobrellan.Game.HiddenTopUI.HUDType;

namespace Tobrellan.Game;

// What the rest of the game knows of it.
public partial class GoldenHatActivity
{
    /// <summary>
    /// Owes applies once a record's end has less than 1 left; TakeBoxes then collects the boxes
    /// that were filled but not taken. CountsHere is true without a level as well: the cast then
    /// gives null, which is neither of the two excluded types.
    /// </summary>
    public static readonly HubEntry Entry = new(HubEntries.GoldenHat, static () => Instance.CheckIfCanDisplayOnCityMapUI(), static () => Instance.GetEndtimeRemainTime(), static () => Instance.ActivityUIIconBtnOnClick())
    {
        Contest = static () => Instance,
        Owes = new(204141, static () => Instance.Record is { } record && Instance.GetTimeRemainTime(record.EndTime) < 1, static () => Instance.TakeBoxes()),
        Dot = (RedPoint.ERedPointEventType.ERPET_GoldenHatBtn, ESubjectType.ENET_GoldenHatNotice, static () => Instance.CheckIsNeedNotice()),
        Notice = EventNotice.OfContest(EActivityType.EAT_GoldenHat, "GoldenHat", "GoldenHatNotification", static () => Instance, Board, static hub => hub.GetGoldenHatObj()),
        CountsHere = static () => (LevelType?)GameModeBase.LevelInfo?.levelType is not (LevelType.LT_Challenge or LevelType.LT_StockExchanege),
        BeginLevel = Remind,
        Reminders = [new(6, static () => Instance.CheckNeedOpenDiscontinueRemindPanel(), Warn)],
        Above = ([Gold, Diamond, Power], $"{nameof(GoldenHatIntroducePanel)} {Board}"),
        Reported = ("isGoldenHatOn", static () => Instance.GetActivityStatus() == EventActivityStatus.IsAcitve),
    };

    protected override Owed? Owes => Entry.Owes;

    protected override ESubjectType? DotSubject => ESubjectType.ENET_GoldenHatNotice;

    /// <summary>
    /// Needs a loaded level. The condition next to it in Reminders keeps the tries below four,
    /// which the text lookup relies on.
    /// </summary>
    static void Warn(WaitFinishPanel offer)
    {
        var reminder = offer.Group(ResetRemindType.GoldenHatRemindInfo);
        offer.Remind(ResetRemindType.GoldenHatRemindInfo, reminder, offer.Close);
        var played = Instance.GetPlayerRestaurantPlayedCount(GameModeBase.LevelInfo!.id);
        reminder.Child("RemindTxt")!.Get<Label>()!.Text = Instance.GetGoldenHatFailLevelRemindTxt(played);
        // Both Now places show the present try and Reset the one that follows giving up: with 1
        // try played, the pictures are WinLevel1 twice and WinLevel2.
        foreach (var (name, count) in new[] { ("Now1", played), ("Now2", played), ("Reset", played + 1) })
        {
            if (reminder.Child($"Remind/{name}") is not { } state)
                continue;
            state.GetBelow<Image>(true)!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/ScoreRank/GetScoreAnimPanel/WinLevel{count}.png");
            state.GetBelow<Label>(true)!.Text = Instance.GetPlayerCountTxt(count);
        }
    }

    static void Remind(GameLogicManager level)
    {
        if (Instance.GetActivityStatus() != EventActivityStatus.IsAcitve || BeginnerGuideManager.IsTutorialOpening)
            return;
        var param = new UIParam();
        // GoldenHatLevelBeginRemindPanel reads both actions by these exact strings; with another
        // spelling it would get null, and the level would not stop or go on.
        param.SetParam("PauseAction", () => level.GameLogicPauseClick(true));
        param.SetParam("ContinuewAction", level.PausedContinueClick);
        UIManager.OpenPanel("GoldenHatLevelBeginRemindPanel", param, null, false, true);
    }
}
