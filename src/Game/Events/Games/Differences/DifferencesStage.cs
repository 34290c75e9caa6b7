/*
 * Plays a whole game by script: it enters the map, opens the invitation, makes one wrong click,
 * takes a hint, finds all differences and taps the win screen away. Each step starts from the
 * screen the one before has left, so their order matters, and the waits give animations time to
 * end. At the end no game type may be set and the panel must be closed.
 */
namespace Tobrellan.Game;

/// <summary>A game of differences from its invitation to its prize, with a wrong click and a hint on the way.</summary>
public sealed class DifferencesStage : Stage
{
    static DfinderPanel Panel => World.First<DfinderPanel>()!;

    protected override void Play()
    {
        Step("be invited", () =>
        {
            PlayerStand.EnterMap(Run, Language, 25);
            MiniGameManager.Instance.MiniGameType = MiniGameType.D_Finder;
            UIManager.CheckOpenLevelPanel(25, isAutoOpen: false);
            Seconds(2.5);
        });
        Step("play", () =>
        {
            Tap("DFinderPreviewPanel/BG/BtnPlay");
            Seconds(3);
        });
        Step("click beside all differences", () =>
        {
            Run.Tap(Headless.PlaceOf(Panel.FinderLeftRoot) - new Vector2(0, 396));
            Seconds(0.3);
        });
        Step("take a hint", () =>
        {
            Seconds(1);
            Tap("DFinderPanel/BG/PromptBtn");
            Seconds(1);
        });
        Step("find the first three", () => Find(3));
        Step("find the others", () =>
        {
            // Take stops at the end of the list, so this means all that are left.
            Find(int.MaxValue);
            Seconds(1);
        });
        Step("win", () => Seconds(5));
        Step("take the prize", () =>
        {
            Tap("WinScreen/Dark");
            Seconds(4);
        });
        Expect("no game is due", () => (MiniGameManager.Instance.MiniGameType, UIManager.CheckPanelOpeningByName("DFinderPanel")), (MiniGameType.None, false));
    }

    void Find(int count) => Find(Run, count);

    /// <summary>On either side in turn.</summary>
    public static void Find(Headless run, int count)
    {
        var items = new List<DFinderItem>();
        World.All(items);
        foreach (var index in Enumerable.Range(0, items[0].FindAeras.Count).Except(DFinderManager.Instance.AeraList).Take(count).ToArray())
        {
            // Touches are locked while a find is shown, and a tap made then would be lost.
            run.Until(() => UiInput.Enabled, 5, "the last find");
            // Even indices are tapped in the first picture and odd ones in the second, so two
            // items must exist.
            run.Tap(Headless.PlaceOf(items[index % 2].FindAeras[index].Object));
            run.Seconds(1);
        }
    }
}
