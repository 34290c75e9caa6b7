/*
 * Adds the player's cooking league to the shared contest board. Fill lets the base class build the
 * board, then hides the league list and sets the icon and name of the present league. LeagueBtn
 * opens the list, and its nine cells are drawn anew at each opening, so a league that has changed
 * since Fill shows there.
 */
namespace Tobrellan.Game;

/// <summary>The board of the top event, with the player's cooking league and the way through all nine.</summary>
public sealed class ActivityRankPanel : ContestBoardPanel
{
    public const int contCookingLvTxtBase = 200144;

    const int Leagues = 9;

    // From the template
    public Button LeagueBtn = null!, LeagueExitBtn = null!;
    public Image LeagueIcon = null!;
    public Label LeagueTxt = null!;
    public SceneObject mCookingLevelInfoPanel = null!, mCookingLevelContent = null!;

    readonly TopEventContest contest = new();

    protected override IRankedContest Contest => contest;
    protected override ActivityEventType Kind => ActivityEventType.none;

    /// <summary>
    /// A level outside 1 to 9 is pulled to the nearer end, so 0 shows as league 1 and 12 as league
    /// 9.
    /// </summary>
    static int League => Math.Clamp(PlayerRuntimeData.GetCookingLevel(), 1, Leagues);

    public override void Init()
    {
        base.Init();
        LeagueBtn.Click.Add(onOpenCookingLevelInfo);
        LeagueExitBtn.Click.Add(() => mCookingLevelInfoPanel.Shown = false);
    }

    protected override void Fill()
    {
        base.Fill();
        mCookingLevelInfoPanel.Shown = false;
        LeagueIcon.Sprite = IconOf(League);
        // League 1 has the base id itself, so league 4 reads 200144 - 1 + 4 = 200147.
        LeagueTxt.Text = Text(contCookingLvTxtBase - 1 + League);
    }

    public void onOpenCookingLevelInfo()
    {
        VoiceManager.PlayTouch(true);
        mCookingLevelInfoPanel.Shown = true;
        for (var league = 1; league <= Leagues; league++)
        {
            var cell = mCookingLevelContent.Child($"Leagues{league}")!;
            cell.LocalScale = new(league == League ? 1.2f : 1);
            cell.Child("GlowOrbYellow")!.Shown = league == League;
            cell.Child("Icon")!.Get<Image>()!.Sprite = IconOf(league);
        }
    }

    static Sprite? IconOf(int league) => AssetsManager.LoadSpriteFromSpriteAtlas($"art/contest/league-{league}");
}
