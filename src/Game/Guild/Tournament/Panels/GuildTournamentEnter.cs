using Tobrellan.Game.DmNetwork;
using Tobrellan.Game.GuildSystem;
using static Tobrellan.Game.ActivityNotificationManager;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>What the tournament's button in the hub has of its own: the aim, and a banner while the points are counted.</summary>
public class GuildTournamentEnter : Component
{
    const int CountingText = 200446;
    const float TurnASecond = 120;   // degrees

    // From the template
    public Image tipsAimImg = null!;
    public SceneObject tipsAimLightTra = null!;
    public Label tipsBannerTxt = null!;

    public static readonly EventNotice Notice = new(EActivityType.EAT_GuildTournament, "GuildTournament", "GuildTournamentNotification",
        static () => Tournament.ActivityStatus == ActivityStatus.Active,
        static () => (PlayerRuntimeData.GetGuildTournamentActivityID(), EventNotice.Number(PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp())),
        static () => PlayerRuntimeData.GetGuildTournamentActivityEndTimestamp() - Global.GetServerUTcTimeStamp(), static hub => hub.GetGuildTournamentObj());

    ActivityStatus shown;
    double nextLook;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    public static bool IsDue => Tournament.ActivityStatus >= ActivityStatus.Active;

    /// <summary>0 while a result is to be seen.</summary>
    public static double SecondsLeft => Tournament.ActivityStatus is ActivityStatus.Active or ActivityStatus.Clear ? Tournament.SecondsLeft : 0;

    public static int TakeScore()
    {
        var score = Tournament.DataPlayer.PlayerScore;
        Tournament.DataPlayer.PlayerScore = 0;
        return score;
    }

    public static Sprite? AimPicture() => TournamentPictures.Aim;

    public void Init() => Setup();

    public float Position() => Object.Box!.Offset.Y;

    public void Setup()
    {
        shown = Tournament.ActivityStatus;
        tipsAimImg.Object.Parent!.Shown = Tournament.ActivityAim is not (ActivityAim.None or ActivityAim.Victory);
        tipsAimImg.Sprite = TournamentPictures.EnterAim ?? tipsAimImg.Sprite;
        tipsBannerTxt.Object.Parent!.Shown = shown == ActivityStatus.Clear;
        tipsBannerTxt.Text = Words.Of(CountingText);
    }

    public override void OnShow() => Setup();

    public override void OnFrame()
    {
        tipsAimLightTra.LocalAngles = tipsAimLightTra.LocalAngles with { Z = (float)(Clock.Now * TurnASecond % 360) };
        if (Clock.Now < nextLook)
            return;
        nextLook = Clock.Now + 1;
        if (Tournament.ActivityStatus != shown)
            ActivityPanelNew.OnMap?.GuildTournamentSetup();
    }

    // What opens by itself on the map

    public static void QueueNotice()
    {
        if (Tournament.ActivityStatus != ActivityStatus.Active || PlayerRuntimeData.GetGuildTournamentActivityNotifyStatus())
            return;
        // On the first day the list of new events tells of it.
        if (ActivityNotificationManager.Instance.ActivityNoticeDic.ContainsKey("GuildTournament"))
            PlayerRuntimeData.SetGuildTournamentActivityNotifyTimestamp(Global.GetServerUTcTimeStamp());
        else
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData("GuildTournamentNotify", null, null, -1);
    }

    public static void QueueResult()
    {
        if (Tournament.ActivityStatus == ActivityStatus.Reward && CheckNetwork.Check() && UserLogin.Instance.IsPlayFabLoggedIn)
            MultiPanelCtrl.Instance.AddOneControlledAutoOpenData("GuildMainPanel", new UIParam().SetSingParam("Mark", GuildPanelMark.Tournament), null, -1);
    }
}
