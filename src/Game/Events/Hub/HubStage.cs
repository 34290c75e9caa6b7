/*
 * Plays the hub with made-up run times and checks which buttons show. Play swaps the hub's entries
 * for pretended ones, refreshes the panel, sets the ranked buttons by hand, scrolls, and then
 * moves time on by two hours to see what has ended. The map step has to come first, since Hub
 * relies on an open panel.
 */
namespace Tobrellan.Game;

/// <summary>Every event and offer runs at once, and one after the other runs out.</summary>
public sealed class HubStage : Stage
{
    static ActivityPanelNew Hub => ActivityPanelNew.OnMap!;

    protected override void Play()
    {
        Step("come to the map", () => PlayerStand.EnterMap(Run, Language, 25));
        // The hours left grow as 1, 1.5, 3, 5.5 and so on, so the wait of two hours outlasts only
        // the first two.
        Step("let everything run", () =>
        {
            // The event map and its shop are the first to end.
            foreach (var (index, entry) in Hub.Entries.Values.OrderByDescending(static entry => entry.Button is HubEntries.FestivalMap or HubEntries.YachtDecoShop).ToArray().Index())
                Pretend(entry, TimeSpan.FromHours(1 + index * index / 2.0));
            Hub.RefreshInfo();
            // Comes after RefreshInfo, which asks the real managers and could hide these buttons
            // again.
            PretendRanked("GoldenHatBtn", rank: "", isCounting: true);
            PretendRanked("StageClearEventBtn", rank: "8", isCounting: false);
            Hub.ShowScore(Hub.ButtonOf(HubEntries.BattlePass), 12);
            Seconds(1.2);
        });
        Expect("buttons that show", () => Hub.Entries.Keys.All(name => Hub.ButtonOf(name).Shown), true);
        for (var page = 0; page < 3; page++)
        {
            Step("scroll on", () =>
            {
                Hub.LeftPanel.ScrollOn();
                Hub.RightPanel.ScrollOn();
                Seconds(2);
            });
        }
        Step("wait two hours", () =>
        {
            Run.Travel(TimeSpan.FromHours(2));
            // Longer than the hub's beat of one second, so OnFrame gets to check the times.
            Seconds(1.1);
        });
        Expect("the event map shows", () => Hub.ButtonOf(HubEntries.FestivalMap).Shown, false);
        Expect("the last call of its shop shows", () => Hub.ButtonOf(HubEntries.YachtDecoShop).Child("RemainTxt2")!.ShownInTree, true);
    }

    static void PretendRanked(string name, string rank, bool isCounting)
    {
        var button = Hub.ButtonOf(name);
        var parts = ActivityPanelNew.GetActivityIconBtnUIInfos(button);
        (button.Shown, button.Child("RankImg")!.Shown, parts.ClearTrans.Shown) = (true, rank != "", isCounting);
        (parts.MyRankTxt.Text, parts.ClearTxt.Text) = (rank, LanguageManager.Instance.GetText(200446));
        // These 2.5 hours outlast the wait, and without a callback the end does not ask the real
        // manager.
        Hub.AddRemainBtnDic(new IconBtnInfo(button, parts.RemainTimeTxt, seconds: 9000, over: null));
    }

    static void Pretend(HubEntry entry, TimeSpan left)
    {
        var end = Global.GetServerTimeUtc() + left;
        // The end is a fixed moment, so the time left shrinks as the clock moves on. An entry
        // without SecondsLeft stays without one and cannot run out.
        Hub.Entries[entry.Button] = entry with { Runs = () => true, SecondsLeft = entry.SecondsLeft is null ? null : () => HubEntries.Until(end), Open = () => { } };
    }
}
