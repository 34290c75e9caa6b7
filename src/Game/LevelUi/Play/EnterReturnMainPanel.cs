/*
 * Asks the player to confirm leaving a level, and books the loss if the answer is yes. Open shows
 * what is at stake; the continue and close buttons and the panel's own button just close it again.
 * EnterBtn leads to OnEnterBtnClick, which ends the level, books the loss, asks for the jump to
 * the city and calls what the opener left in QuitToCityCB. PauseBgPanel may call OnEnterBtnClick
 * without opening the panel, so that method must not depend on anything Open does.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Asks before a level is left, and tells what that costs.</summary>
public partial class EnterReturnMainPanel : WinBase
{
    const int HeartAndEarnings = 204013, Earnings = 204017, Events = 204018;

    // From the template
    public SceneObject Heart = null!, Endless = null!;
    public Label Words = null!;

    public Button? EnterBtn;
    public Button? ContinueBtn;
    public Action? QuitToCityCB;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Top"));
        EnterBtn = Child("BG/EnterBtn")?.Get<Button>();
        ContinueBtn = Child("BG/ContinueBtn")?.Get<Button>();
        EnterBtn?.Click.Add(OnEnterBtnClick);
        ContinueBtn?.Click.Add(OnCloseBtnClick);
        CloseBtn?.Click.Add(OnCloseBtnClick);
        Get<Button>()?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        TellCosts();
        PlayOpenAnimation();
        LevelDress.PutOn(Child("BG/TitleImg"), mBaseBg, Child("BG/UpperImg"));
    }

    void TellCosts()
    {
        (Heart.Shown, Endless.Shown) = (!PropManager.IsUseSuperHeart, PropManager.IsUseSuperHeart);
        Words.Text = Text(PropManager.IsUseSuperHeart ? Earnings : HeartAndEarnings);
        // Events with something to lose go on a second line, parted by commas; line breaks inside
        // a title become spaces to keep them together.
        if (HubEntries.AtStake is { Count: > 0 } events)
            Words.Text += $"\n{string.Format(Text(Events), string.Join(", ", events.Select(static title => Text(title).Replace('\n', ' '))))}";
    }

    static string Text(int id) => LanguageManager.Instance.GetText(id);

    public override void Close()
    {
        base.Close();
        PlayReviveAnimation();
    }

    public void SetQuitToCityAction(Action? cb) => QuitToCityCB = cb;
    public void FillInfo() { }

    public void OnCloseBtnClick()
    {
        if (Touches.All.Count > 1)
            return;
        VoiceManager.PlayTouch(true);
        Close();
    }

    public void OnEnterBtnClick()
    {
        // Once the jump has begun a further press is dropped, as it would book the same loss
        // again.
        if (Touches.All.Count > 1 || Global.IsJumpingScene)
            return;
        VoiceManager.PlayTouch(true);
        // The status changes first, so the bar above the level stops counting while the loss is
        // booked.
        GameInstance.SwitchStatus(EGameStatus.EGSFinish);
        BookLoss();
        Global.JumpToLastSelectCity(false);
        PropManager.Init();
        // The callback is taken out before it is called, so it runs once and cannot fire for a
        // later level.
        var leave = QuitToCityCB;
        QuitToCityCB = null;
        leave?.Invoke();
        if (GameModeBase.LevelInfo is { levelType: (int)LevelType.LT_Normal })
            Global.IsPauseClickReturenMainCity = true;
        Global.Instance.Live()?.TryUploadSave();
        EventStateManager.Instance.RefreshActivitySeverData();
    }

    static void BookLoss()
    {
        PlayerRuntimeData.LastPassedMaxLevel(PlayerRuntimeData.PlayerSelectedLevel);
        CDManager.ExtraHandle<ComboInfoTable>().GameIsDoneRefreshComboTime();
        // Counts losses in a row at combo gold levels: 2 becomes 3 there, and a loss at any other
        // goal sets it back to 0.
        Global.comboContinuousFailCount = GameModeBase.LevelGoal == GoalType.ForComboGolds ? Global.comboContinuousFailCount + 1 : 0;
        PlayerRuntimeData.IsPlayReduceEnergy = true;
        // A heart is taken on this path from a full stock alone: with a maximum of 5, a player
        // with 5 loses one here and a player with 4 does not.
        if (PlayerRuntimeData.PlayerEnergy() == CommonDefine.Common.GetPlayerMaxEnergy())
            PlayerRuntimeData.PlayerEnergy(-1, false);
        // An entry takes part if it has a LeaveLevel action and says that this level counts for
        // it.
        foreach (var entry in HubEntries.Everything)
            if (entry.LeaveLevel is { } leave && entry.CountsHere())
                leave();
        var level = GameModeBase.LevelInfo;
        // The last failed level is kept for normal levels outside activity worlds; others leave
        // the earlier value as it was.
        if (level is { levelType: (int)LevelType.LT_Normal } && !CommonDefine.Common.CheckIsActivityWorld(PlayerRuntimeData.PlayerSelectedWorld))
        {
            WatchAdsGetGoldActivity.Instance.SetFailedCount(false);
            PlayerRuntimeData.SetPlayerLastFailedLevel(level.id);
        }
        PlayerRuntimeData.IsHeartOnUse = false;
    }
}
