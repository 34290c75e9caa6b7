/*
 * Refreshes the hub's two ranked buttons from their activity managers. Both go through
 * CheckRanked, which picks the phase from the seconds left, shows or hides the button and hands
 * its countdown to the panel's shared list. A countdown that runs out calls the same check again,
 * and that moves the button on to its next phase.
 */
namespace Tobrellan.Game;

// The golden hat and the tournament: they run, then their points are counted, then the result waits.
public partial class ActivityPanelNew
{
    const int CountingText = 200446;
    const int ResultText = 200462;

    public static ActBtnUIInfo GetActivityIconBtnUIInfos(SceneObject btnTrans) => new(
        btnTrans.Child("ClearImg")!,
        btnTrans.Child("ClearImg/ClearingText")!.Get<Label>()!,
        btnTrans.Child("SpAnim/CountDownText")!.Get<Label>()!,
        btnTrans.Child("MyRankTxt")!.Get<Label>()!);

    public void CheckGoldenHatActBtn() => GetGoldenHatObj();
    public void CheckTopRankingBtn() => GetStageClearEventObj();

    public SceneObject? GetGoldenHatObj()
    {
        var hat = GoldenHatActivity.Instance;
        var button = CheckRanked(hat, HubEntries.GoldenHat, CheckGoldenHatActBtn);
        if (button is null || hat.GetEndtimeRemainTime() < 1)
            return button;
        if (hat.LevelPlayedCount > 0)
            ShowScore(button, hat.GetScoreNum(hat.LevelPlayedCount));
        // Showing the count uses it up, so the next refresh adds nothing to the button. Once the
        // event has ended, the early return above leaves the count as it is.
        hat.LevelPlayedCount = 0;
        return button;
    }

    public SceneObject? GetStageClearEventObj()
    {
        var tournament = TournamentActivity.Instance;
        if (CheckRanked(tournament, HubEntries.Tournament, CheckTopRankingBtn) is not { } button)
            return null;
        var rank = tournament.GetNowMySelfRank();
        GetActivityIconBtnUIInfos(button).MyRankTxt.Text = rank;
        button.Child("RankImg")!.Shown = rank != "";
        return button;
    }

    void WireRankedButtons()
    {
        // Called once, from Init: a second call would give each button a second handler.
        // HubEntries.All does not hold these entries.
        foreach (var entry in HubEntries.Ranked)
            ButtonOf(entry.Button).Get<Button>()!.Click.Add(() =>
            {
                VoiceManager.PlayTouch(true);
                entry.Open();
            });
    }

    SceneObject? CheckRanked<T>(EventActivityBaseManager<T> ranked, string name, Action again) where T : class, new()
    {
        if (!ranked.CheckIfCanDisplayOnCityMapUI())
        {
            Hide(name);
            return null;
        }
        var button = ButtonOf(name);
        var parts = GetActivityIconBtnUIInfos(button);
        var (toEnd, toResult) = (ranked.GetEndtimeRemainTime(), ranked.GetResulttimeRemainTime());
        button.Shown = true;
        parts.ClearTrans.Shown = toEnd < 1 && toResult >= 1;
        parts.ClearTxt.Text = LanguageManager.Instance.GetText(CountingText);
        if (toEnd >= 1 || toResult >= 1)
        {
            // With toEnd 0 and toResult 600, ClearImg shows and 600 seconds run towards the
            // result. The time handed over is at least 1, so Add writes it and does not call the
            // check again at once.
            AddRemainBtnDic(new IconBtnInfo(button, parts.RemainTimeTxt, (int)(toEnd >= 1 ? toEnd : toResult), again));
            return button;
        }
        // Left in the list, a countdown that is over would call the check again at each tick.
        RemoveRemainBtnDic(name);
        parts.RemainTimeTxt.Text = LanguageManager.Instance.GetText(ResultText);
        if (ranked.GetShutDowntimeRemainTime() < 1)
            ranked.AskForResults();
        return button;
    }
}
