/*
 * Shows a countdown to the end of the active tournament and a button to its page in the guild
 * panel. Filling the panel saves the server's time as that of the last notice. The countdown
 * starts after the opening animation and closes the panel when it is over.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GuildSystem;

namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>Reminds the player of the running tournament, once a day.</summary>
public class GuildTournamentNotify : TopPanel
{
    // From the template
    public Countdown timerTxt = null!;
    public Button playBtn = null!;

    static GuildTournamentManager Tournament => GuildTournamentManager.Instance;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        playBtn.Click.Add(Play);
        timerTxt.Over.Add(Close);
    }

    protected override void Fill() => PlayerRuntimeData.SetGuildTournamentActivityNotifyTimestamp(Global.GetServerUTcTimeStamp());

    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        // The panel may have closed during the animation.
        if (IsOpened)
            timerTxt.Ask(() => Tournament.SecondsLeftIn(ActivityStatus.Active), Common.GetActivityRemainTimeTxt);
    }

    public override void Close()
    {
        // The button and the countdown both lead here, so a second call must do nothing.
        if (!IsOpened)
            return;
        timerTxt.Stop();
        base.Close();
    }

    void Play()
    {
        Close();
        VoiceManager.PlayTouch(true);
        GuildManager.Instance.MainPanelOpen(GuildPanelMark.Tournament);
    }
}
