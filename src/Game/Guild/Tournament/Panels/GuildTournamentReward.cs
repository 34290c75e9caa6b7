/*
 * Runs the reward as a chain of steps, with buttonAct holding what the next tap on the window
 * does. Setup shows the chest, Claim asks the server, Granted pays out, OpenChest and ShowItems
 * present the goods, TakeItems sends them off and ShowLeague ends the chain. While a step runs
 * buttonAct is null, so taps are ignored. Without a rewardList the claim leads straight to the
 * league.
 */
using Tobrellan.Game.GuildGift;
using Action = System.Action;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>
/// The end of a tournament: the guild's chest flies out of the list and opens, then the league tells whether the guild has moved.
/// Each step waits for a tap. The server is asked before the chest opens, and all is granted then.
/// </summary>
public partial class GuildTournamentReward : OverGuildPanel
{
    public const string Messages = "GuildTournamentReward";

    const int PlaceText = 200843;

    // From the template
    public SceneObject chestTra = null!, emptyTra = null!, rewardTra = null!, rewardTitleTra = null!, continueTxt = null!;
    public RewardReveal rewardContentTra = null!;
    public Label rewardDescribeTxt = null!;
    public Fader rewardDescribeCan = null!;
    public SpineAnimCtrl rewardSpineAni = null!;
    public SceneObject particleRaysTra = null!, particleDownTra = null!, particleRibbonTra = null!;
    public Button windowBtn = null!;

    /// <summary>
    /// Run by Continue alone, after the panel has closed.
    /// </summary>
    public Action? callbackAct;
    public int rewardIndex;                       // the guild's rank
    public List<RewardAttribute>? rewardList;     // null: nothing for this player

    Action? buttonAct;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    public override void Init()
    {
        base.Init();
        // Reads buttonAct at the tap, so one listener serves all steps.
        windowBtn.Click.Add(() => buttonAct?.Invoke());
        leagueContinueBtn.Click.Add(Continue);
        leagueGuildGiftBtn.Click.Add(OpenGifts);
        retreatBtn.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        MessageManager.Instance.RemoveMessage(Messages);
        MessageManager.Instance.RegisterMessage<SceneObject>(Messages, "Setup", Setup);
        MessageManager.Instance.RegisterMessage<Action>(Messages, "Callback", action => callbackAct = action);
        PlayOpenAnimation();
    }

    public override void Close()
    {
        base.Close();
        buttonAct = null;
        MessageManager.Instance.RemoveMessage(Messages);
        PlayReviveAnimation();
    }

    /// <summary>Only somebody whom the server has let down may leave before the end.</summary>
    public override void OnBackKey()
    {
        // Refused shows this button, Setup and Granted hide it; while it is hidden the back key
        // does nothing.
        if (retreatBtn.Object.Shown)
            retreatBtn.Press();
    }

    public void Setup(SceneObject point)
    {
        Object.Shown = true;
        ResetLeague();
        foreach (var part in new[] { chestTra, emptyTra, rewardTra, rewardTitleTra, rewardDescribeTxt.Object, retreatBtn.Object, particleRaysTra, particleDownTra, particleRibbonTra })
            part.Shown = false;
        rewardSpineAni.Object.Shown = true;
        // The old league comes from the player's data, the new one from the guild's. ShowLeague
        // compares them.
        leagueRankGroup = PlayerRuntimeData.GetGuildTournamentPlayerLeagueRank();
        leagueRankCurrent = Tournament.DataGuild.GuildLeagueLevel;
        var guilds = Tournament.DataGuild.GuildList;
        // Must come before the search, since the place in the sorted list is the rank.
        GuildTournamentHandle.InfoListSort(guilds);
        // The first guild gets 1. One that isn't in the list gets 0, as FindIndex then returns -1.
        rewardIndex = guilds.FindIndex(static guild => guild.GID == PlayerRuntimeData.GetGuildID()) + 1;
        // Null in two cases: the player's score is below 1, or the rank has no entry in
        // RewardDict.
        rewardList = PlayerRuntimeData.GetGuildTournamentPlayerActivityScore() >= 1 ? Tournament.DataGuild.RewardDict.GetValueOrDefault(rewardIndex) : null;
        ShowChest(point);
    }

    // The chest

    string ChestClip(string kind) => Math.Clamp(rewardIndex, 1, 4) switch { 1 => "lihe0", 2 => "lihe3", 3 => "lihe2", _ => "lihe1" } + kind;

    void ShowChest(SceneObject? point)
    {
        buttonAct = null;
        continueTxt.Shown = chestTra.Shown = true;
        if (rewardList is null)
        {
            emptyTra.Shown = true;
            // Nothing flies here, so the tap counts at once. With a reward, FlyIn sets Claim when
            // the chest has landed.
            buttonAct = Claim;
            return;
        }
        rewardTra.Shown = true;
        // ChestClip holds the rank within 1 to 4, so rank 7 looks like rank 4 and plays
        // "lihe1_daiji".
        rewardSpineAni.PlaySpineAnim(ChestClip("_daiji"), isLoop: true);
        FlyIn(rewardSpineAni.Object, point);
    }

    void FlyIn(SceneObject chest, SceneObject? point)
    {
        Tweens.Kill(chest);
        // Without a living start object the chest begins in the middle.
        chest.LocalPosition = point.Live() is { } start ? chest.Parent!.FromWorldPoint(start.Position) : Vector3.Zero;
        var from = chest.LocalPosition;
        // Half way across and 100 above the start, or at 100 for a start at or below the middle:
        // (200, 300) gives (100, 400), and (200, -50) gives (100, 100).
        var peak = new Vector3(from.X / 2, from.Y > 0 ? from.Y + 100 : 100, 0);
        chest.LocalScale = new Vector3(0.2f);
        chest.ScaleTo(1, 0.6).Ease(Ease.InCubic);
        Tweens.Value(0f, 1f, 0.6, way => chest.LocalPosition = Bow(from, peak, way)).Ease(Ease.InCubic).Owner(chest).OnDone(() =>
        {
            // Only now may the player claim; title and text appear with the landing.
            buttonAct = Claim;
            particleRaysTra.Shown = particleDownTra.Shown = true;
            rewardTitleTra.Shown = rewardDescribeTxt.Object.Shown = true;
            rewardTitleTra.LocalScale = Vector3.Zero;
            rewardTitleTra.ScaleTo(1, 0.2);
            rewardDescribeTxt.Text = string.Format(Words.Of(PlaceText), rewardIndex);
            rewardDescribeCan.Alpha = 0;
            rewardDescribeCan.FadeTo(1, 0.5);
        });
    }

    /// <summary>From a place over the peak to the middle.</summary>
    static Vector3 Bow(Vector3 from, Vector3 peak, float way)
    {
        // Chosen so that the curve meets the peak exactly at half way. From (200, 300) with the
        // peak (100, 400), bend is (100, 650); at 0.5 that makes (50, 75) + (50, 325) = (100,
        // 400). At 1 both terms are 0, the middle.
        var bend = (peak * 2) - (from / 2);
        return (from * (1 - way) * (1 - way)) + (bend * 2 * way * (1 - way));
    }

    // The claim

    void Claim()
    {
        // Cleared while the server is asked, so a second tap sends no second claim.
        buttonAct = null;
        Tournament.ServerPlayerRewardUpload(false,
        [
            new() { Type = DataLoadingParameterType.Success, Key = Messages, Callback = Granted },
            new() { Type = DataLoadingParameterType.Failure, Key = Messages, Callback = Refused },
        ]);
    }

    // The claim is saved: what it brings must be in the bag even if the panel has gone meanwhile.
    void Granted()
    {
        // A null list adds no goods, but the gifts and the save below still follow.
        foreach (var reward in rewardList ?? [])
            PropManager.AddProp(reward.ID, reward.Count, false);
        BeginGifts();
        // Comes after goods and gifts, so that one save holds both.
        PlayerRuntimeData.Save();
        // From here on it is only display, which needs a panel that is still there and open.
        if (this.Live() is null || !IsOpened)
            return;
        // May still be shown from a refused try before this one.
        retreatBtn.Object.Shown = false;
        if (rewardList is null)
        {
            chestTra.Shown = emptyTra.Shown = false;
            ShowLeague();
        }
        else
        {
            OpenChest();
        }
    }

    void Refused()
    {
        // The answer may come after the panel has closed; then no dialog opens either.
        if (this.Live() is null || !IsOpened)
            return;
        UIManager.OpenPanel("NetOffLineDialog");
        retreatBtn.Object.Shown = true;
        // Gives the tap back, so the player can try again or leave by the button shown above.
        buttonAct = Claim;
    }

    /// <summary>
    /// Starts a new gift period: the old data is reset, then the end is set to the server's time
    /// plus the duration.
    /// </summary>
    static void BeginGifts()
    {
        PlayerRuntimeData.ResetGuildGiftData();
        PlayerRuntimeData.SetGuildGiftActivityEndTimestamp(Global.GetServerUTcTimeStamp() + GuildGiftDefine.ActivtyDuration);
    }

    void OpenChest()
    {
        continueTxt.Shown = false;
        rewardSpineAni.PlaySpineAnim(ChestClip("_dakai"), Complete: () => rewardSpineAni.Object.Shown = false);
        // Starts the items a quarter of a second after the clip begins, without waiting for its
        // end.
        After(0.25, nameof(ShowItems));
    }

    void ShowItems()
    {
        particleRaysTra.Shown = false;
        particleRibbonTra.Shown = true;
        // The list can't be null here, as Granted opens the chest only when there is one.
        rewardContentTra.Show(rewardList!.ConvertAll(static reward => new Goods(reward.ID, reward.Count)), () =>
        {
            continueTxt.Shown = true;
            buttonAct = TakeItems;
        });
    }

    void TakeItems()
    {
        buttonAct = null;
        continueTxt.Shown = false;
        rewardTitleTra.ScaleTo(0, 0.5).Delay(0.3).OnDone(() => rewardTitleTra.Shown = false);
        rewardDescribeCan.FadeTo(0, 0.5).Delay(0.3).OnDone(() => rewardDescribeTxt.Object.Shown = false);
        // The league waits for the goods to finish flying, while title and text go by their own
        // tweens within 0.8 seconds.
        rewardContentTra.Fly(() =>
        {
            chestTra.Shown = false;
            ShowLeague();
        });
    }

    // Leaving

    void Continue()
    {
        buttonAct = null;
        leagueTra.ScaleTo(0, 0.3).OnDone(() =>
        {
            Close();
            // Taken out and cleared before the call, so it runs once, and a new one set during the
            // call is kept.
            var callback = callbackAct;
            callbackAct = null;
            callback?.Invoke();
        });
    }

    /// <summary>
    /// Leaves at once for the gifts, without the shrinking and without running callbackAct.
    /// </summary>
    void OpenGifts()
    {
        Close();
        GuildGiftManager.Instance.MainPanelOpen(GuildGiftMode.Purchase);
    }
}
