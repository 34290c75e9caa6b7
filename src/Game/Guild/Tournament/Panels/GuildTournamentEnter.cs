/*
 * Dresses the button with the aim and the counting banner, and turns the light at the aim. Setup
 * reads the manager and keeps the status in shown. OnFrame compares the two about once a second
 * and asks the map's panel to set up again when they differ.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>What the tournament's button in the hub has of its own: the aim, and a banner while the points are counted.</summary>
public partial class GuildTournamentEnter : Component
{
    const int CountingText = 200446;
    const float TurnASecond = 120;   // degrees

    // From the template
    public Image tipsAimImg = null!;
    public SceneObject tipsAimLightTra = null!;
    public Label tipsBannerTxt = null!;

    ActivityStatus shown;
    double nextLook;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    public void Init() => Setup();

    public float Position() => Object.Box!.Offset.Y;

    public void Setup()
    {
        shown = Tournament.ActivityStatus;
        tipsAimImg.Object.Parent!.Shown = Tournament.ActivityAim is not (ActivityAim.None or ActivityAim.Victory);
        // EnterAim is null without an aim or for Victory. The old picture then stays, under the
        // parent hidden above.
        tipsAimImg.Sprite = TournamentPictures.EnterAim ?? tipsAimImg.Sprite;
        tipsBannerTxt.Object.Parent!.Shown = shown == ActivityStatus.Clear;
        tipsBannerTxt.Text = Words.Of(CountingText);
    }

    public override void OnShow() => Setup();

    public override void OnFrame()
    {
        // Taken from the clock, so the frame rate doesn't matter: 120 degrees a second make a full
        // turn in 3 seconds.
        tipsAimLightTra.LocalAngles = tipsAimLightTra.LocalAngles with { Z = (float)(Clock.Now * TurnASecond % 360) };
        if (Clock.Now < nextLook)
            return;
        nextLook = Clock.Now + 1;
        if (Tournament.ActivityStatus != shown)
            ActivityPanelNew.OnMap?.GuildTournamentSetup();
    }
}
