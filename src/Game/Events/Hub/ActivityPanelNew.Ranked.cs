namespace Tobrellan.Game;

// The golden hat and the tournament: they run, then their points are counted, then the result waits.
public partial class ActivityPanelNew
{
    const string GoldenHatButton = "GoldenHatBtn";
    const string TournamentButton = "StageClearEventBtn";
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
        var button = CheckRanked(hat, GoldenHatButton, CheckGoldenHatActBtn);
        if (button is null || hat.GetEndtimeRemainTime() < 1)
            return button;
        if (hat.LevelPlayedCount > 0)
            ShowScore(button, hat.GetScoreNum(hat.LevelPlayedCount));
        hat.LevelPlayedCount = 0;
        return button;
    }

    public SceneObject? GetStageClearEventObj()
    {
        var tournament = TournamentActivity.Instance;
        if (CheckRanked(tournament, TournamentButton, CheckTopRankingBtn) is not { } button)
            return null;
        var rank = tournament.GetNowMySelfRank();
        GetActivityIconBtnUIInfos(button).MyRankTxt.Text = rank;
        button.Child("RankImg")!.Shown = rank != "";
        return button;
    }

    void WireRankedButtons()
    {
        Wire(GoldenHatButton, static () => GoldenHatActivity.Instance.ActivityUIIconBtnOnClick());
        Wire(TournamentButton, static () => TournamentActivity.Instance.UITopRankActBtnOnClick());

        void Wire(string name, Action open) => ButtonOf(name).Get<Button>()!.Click.Add(() =>
        {
            VoiceManager.PlayTouch(true);
            open();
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
            AddRemainBtnDic(new IconBtnInfo(button, parts.RemainTimeTxt, (int)(toEnd >= 1 ? toEnd : toResult), again));
            return button;
        }
        RemoveRemainBtnDic(name);
        parts.RemainTimeTxt.Text = LanguageManager.Instance.GetText(ResultText);
        if (ranked.GetShutDowntimeRemainTime() < 1)
            ranked.AskForResults();
        return button;
    }
}
