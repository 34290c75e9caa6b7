/*
 * Draws the pass's last box and hands out its contents. Refresh brings bar, buttons, caption and
 * animation in line with the state that BattlePassActivity holds. The claim button and the box
 * itself both lead to RewardBtnOnClick, which claims a full box and otherwise shows the contents
 * in the screen's tip. Init must run before any tap, since the claim and the tip both need the
 * screen.
 */
namespace Tobrellan.Game;

/// <summary>The last box. Behind the last stage it fills with points, again and again.</summary>
public sealed class BattlePassBoxItem : Component
{
    const int ContentsText = 200565, LaterText = 201013, LockedText = 200581;
    const string Closed = "idle_shangsuo", Opening = "idle_jiesuo", Ready = "idle_jiesuohou", Resting = "idle_lingquhou";

    // From the template
    public ClipPlayer BoxSpa = null!;
    public Button ClaimBtn = null!, BuyBtn = null!, BoxBtn = null!;
    public Label FinalRewardDes = null!;
    public Slider Points = null!;
    public Label PointsText = null!;

    PassScreen screen = null!;

    static BattlePassActivity Pass => BattlePassActivity.Instance;
    static int Last => Pass.GetSeasonRewardInfoMaxLevel();

    public bool CanClaim => Pass.IsLastBoxFull;

    /// <summary>
    /// Meant to run once for a box: the handlers are added without clearing, so a second call would
    /// make one tap act twice.
    /// </summary>
    public void Init(PassScreen screen)
    {
        this.screen = screen;
        ClaimBtn.Click.Add(RewardBtnOnClick);
        BoxBtn.Click.Add(RewardBtnOnClick);
        BuyBtn.Click.Add(() => screen.ShowTicket(Pass.BestTrack));
    }

    public void Refresh()
    {
        CheckClaimBtnState();
        SetBoxSpaAnim();
        var (score, full) = (Pass.GetBattlePassFinalBoxScore(), Pass.FinalBoxMaxScore);
        // The cast keeps the fraction: 30 of 40 gives 0.75, where whole numbers would give 0.
        Points.Value = score / (float)full;
        PointsText.Text = $"{score} / {full}";
    }

    public void CheckClaimBtnState()
    {
        var isOwned = Pass.Owns(Pass.BestTrack);
        ClaimBtn.Object.Shown = CanClaim;
        BuyBtn.Object.Shown = !isOwned;
        // With the ticket owned, the caption stands wherever the claim button does not.
        FinalRewardDes.Object.Shown = isOwned && !CanClaim;
        ReFreshFinalBoxDes();
    }

    public void ReFreshFinalBoxDes() => FinalRewardDes.Text = LanguageManager.Instance.GetText(
        !Pass.CheckBattlePassFinalBoxState() ? LockedText : Pass.IsMiniPass() ? 201275 : 201011);

    /// <summary>
    /// The missing ticket is checked first, so the box looks closed then, whatever its score.
    /// </summary>
    public void SetBoxSpaAnim() => Play(!Pass.Owns(Pass.BestTrack) ? Closed : CanClaim ? Ready : Resting);

    /// <summary>The ticket was bought.</summary>
    public void Unlock() => BoxSpa.Play(Opening, 1, Refresh);

    public void RewardBtnOnClick()
    {
        if (CanClaim)
            Claim();
        else
            ShowContents();
    }

    public void ShowContents()
    {
        if (Pass.GetFinalRewardList() is { } contents)
            screen.Tip.Tell(BoxBtn.Object, LanguageManager.Instance.GetText(Pass.IsTaken(Last, Pass.BestTrack) ? LaterText : ContentsText), contents);
    }

    // It is recorded with the grant: a game that ends here must not give it all again.
    void Claim()
    {
        // Nothing taken, null or empty, ends here before anything is granted, saved or shown.
        if (Pass.TakeLastBox() is not { Count: > 0 } taken)
            return;
        // Ranges are drawn once, so the player gets the same amounts that the panel shows.
        var (ids, counts) = PassPrize.DrawAll(taken);
        PropManager.AddPropByRewardList(ids, counts);
        PlayerRuntimeData.Save();
        // Comes after the taking, so that the bar and the buttons are drawn from the emptied box.
        screen.RestFinalBoxSlider();
        UIManager.OpenPanel("RewardsPanel", new UIParam().SetSingParam("ids", ids).SetSingParam("counts", counts).SetSingParam("showBox", true).SetSingParam("giftIdx", 1)
            .SetSingParam("giftBoxAnimObjName", Pass.GetBattlePassGiftBoxAnimPath()).SetSingParam("callback", (Action)(() => screen.ItemGetRewardCB(ids))));
    }

    void Play(string clip)
    {
        // A clip that is already running goes on; a refresh would otherwise throw it back to its
        // start.
        if (BoxSpa.Current != clip || !BoxSpa.Playing)
            BoxSpa.Play(clip);
    }
}
