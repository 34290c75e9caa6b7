/*
 * Plays one round through the guild's panel, from the moment its button was tapped until the panel
 * is closed again. Visit settles the name and the place in a guild first, then goes through the
 * pages. Press waits until a control can be hit before it taps, and throws a TimeoutException when
 * that takes too long. Answer repeats Press while a page offers something, up to a limit. The
 * object has to outlive a restart of the game, since it remembers the last visit for IsDue.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.GuildSystem;
using Tobrellan.Game.GuildTournamentSystem;

namespace Tobrellan.Dev;

/// <summary>A player who looks into his guild every hour: he finds one, signs in and answers what the others ask, by taps alone.</summary>
/// <param name="founds">A guild of his own, if he can pay for it.</param>
sealed class Guildmate(bool founds)
{
    const string Name = "Mia", GuildName = "Salty Spoons";
    const int GuildFunc = 13, JoinText = 200492;
    const int MostAnswers = 4;   // on each page
    const double Patience = 25;   // seconds for anything

    static readonly TimeSpan pause = TimeSpan.FromHours(1);

    Headless run = null!;
    /// <summary>
    /// Device time, which goes on over a restart, and not Clock.Now. Its default lies so far back
    /// that the pause does not hold up the first visit.
    /// </summary>
    DateTime lastVisit;
    int visits, answers, signed;

    static GuildManager Guild => GuildManager.Instance;
    static GuildPlayerStatus Status => Guild.DataGuild.PlayerStatus;
    /// <summary>
    /// Looked up anew at each use; the "!" holds while the panel exists, so use it after Until has
    /// seen it ready.
    /// </summary>
    static GuildMainPanel Panel => UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel)!;

    /// <summary>
    /// The panel may be open and still be moving, or the busy panel may be up; taps wait for both
    /// to end.
    /// </summary>
    static bool IsReady => UIManager.GetExistencePanelByName<GuildMainPanel>(Common.GuildMainPanel).Live() is { IsOpened: true, IsAnimationing: false } && !UIManager.CheckPanelOpeningByName(Common.BusyPanel) && UiInput.Enabled;
    static bool IsAskedForName => UIManager.CheckPanelOpeningByName(Common.ModifyNameDialog);

    public bool IsDue => Clock.DeviceUtc - lastVisit > pause && Guild.GetAllowGuildSystemStart()
        && UnOpenFuncManager.IsUnlock(GuildFunc, PlayerRuntimeData.CanSelectWorld(), PlayerRuntimeData.PlayerPassedMaxLevel(1)) == EUnOpenState.Normal;

    public override string ToString() => $"{Status} of a guild, {visits} visits, signed in {signed} times, {answers} answers";

    /// <summary>Its button has been tapped.</summary>
    public void Visit(Headless game)
    {
        (run, lastVisit) = (game, Clock.DeviceUtc);
        visits++;
        Until(static () => IsReady || IsAskedForName, "the guild's panel");
        if (IsAskedForName)
            GiveName();
        // Status is read again at each step, so a player who has just founded a guild counts as
        // Leader further down and reads applications in the same visit.
        if (Status == GuildPlayerStatus.Free)
            FindGuild();
        SignIn();
        Chat();
        if (Status == GuildPlayerStatus.Leader)
            ReadApplications();
        if (GuildTournamentManager.Instance.ActivityStatus == ActivityStatus.Reward)
            TakeCup();
        Press(Panel.CloseBtn!);
        Until(static () => !UIManager.CheckPanelOpeningByName(Common.GuildMainPanel) && UiInput.Enabled, "the way out");
    }

    void GiveName()
    {
        var dialog = UIManager.GetExistencePanelByName<ModifyNameDialog>(Common.ModifyNameDialog)!;
        Until(() => !dialog.IsAnimationing, "the question for the name");
        run.Seconds(0.5);
        run.Type(Name);
        Press(dialog.EnterBtn);
        Until(static () => IsReady, "the guild's panel");
    }

    void FindGuild()
    {
        if (founds && PlayerRuntimeData.PlayerDiamons() >= GuildDefine.GuildCreatDiamondSpend)
        {
            Press(Panel.creatTge);
            Press(Panel.creatItem.attributeItem.inputNameIpt);
            run.Type(GuildName);
            Press(Panel.creatItem.buttonCreatBtn);
        }
        else
        {
            Press(Panel.joinTge);
            Until(static () => OpenGuild() is not null, "an open guild");
            Press(OpenGuild()!.buttonJoinBtn);
        }
        // The "or" belongs to the pattern and binds before "&&", so a leader too has to wait for
        // IsReady.
        Until(static () => Status is GuildPlayerStatus.Leader or GuildPlayerStatus.Member && IsReady, "a place in a guild");
    }

    static GuildJoinInfo? OpenGuild() =>
        Rows<GuildJoinInfo>(Panel.joinItem).Find(static row => row.buttonJoinBtn.Usable && row.buttonJoinTxt.Text == LanguageManager.Instance.GetText(JoinText) && Traveller.CanBeHit(row.buttonJoinBtn.Object));

    void SignIn()
    {
        Press(Panel.guildSignTge);
        run.Seconds(2);
        var free = Panel.guildSignPage.signs[0];
        // A place that is already marked is not counted again; the boxes are looked at either way.
        if (!free.Signed.Shown)
        {
            Press(free.SignBtn);
            Until(() => free.Signed.Shown, "a place in the pot");
            signed++;
            run.Seconds(3);
        }
        Answer(() => Rows<GuildSignBox>(Panel.guildSignPage).Find(static box => box.Ready.Shown && CanPress(box.BoxBtn))?.BoxBtn);
    }

    void Chat()
    {
        var page = Panel.chatPage;
        Press(Panel.chatTge);
        run.Seconds(2);
        // Requests come first; a notice is claimed when none of them can be pressed. Both share
        // the four answers, so five requests leave the notices for another visit.
        Answer(() => Rows<GuildChatPageRequest>(page).Find(static row => CanPress(row.requestBtn) && row.chatAttribute?.ContentType != GuildChatAttributeContentType.User_Help_Request_Self)?.requestBtn
            ?? Rows<GuildChatPageNotice>(page).Find(static row => CanPress(row.claimBtn))?.claimBtn);
        if (CanPress(page.buttonRequestBtn) && page.buttonRequestBtnImg.Shown)
            Press(page.buttonRequestBtn);
        if (PlayerRuntimeData.PlayerEnergy() >= Common.GetPlayerMaxEnergy())
            return;
        Press(page.collectionTge);
        run.Seconds(1);
        Answer(() => Rows<GuildChatPageCollection>(page).Find(static row => CanPress(row.claimBtn))?.claimBtn);
    }

    void ReadApplications()
    {
        Press(Panel.messageTge);
        run.Seconds(2);
        Answer(() => Rows<GuildMessagePageApplication>(Panel.messagePage).Find(static row => CanPress(row.Letter.Accept_Button))?.Letter.Accept_Button);
    }

    // The places of the guilds come one after another, each for a tap.
    void TakeCup()
    {
        Press(Panel.tournamentTge);
        // No exception here: after 25 seconds the loop gives up and the visit goes on, with one
        // answer counted either way.
        for (var end = Clock.Now + Patience; GuildTournamentManager.Instance.ActivityStatus == ActivityStatus.Reward && Clock.Now < end; run.Seconds(1))
            run.Tap(Screen.Size / 2);
        answers++;
    }

    /// <summary>
    /// The button is asked for anew after each press, since the rows may change. It ends at null or
    /// after four presses, so a button that stays pressable cannot hold the visit up.
    /// </summary>
    void Answer(Func<Button?> next)
    {
        for (var left = MostAnswers; left > 0 && next() is { } button; left--, answers++)
        {
            Press(button);
            run.Seconds(1.5);
        }
    }

    static List<T> Rows<T>(Component page) where T : Component
    {
        var rows = new List<T>();
        page.Object.AllBelow(rows);
        return rows;
    }

    static bool CanPress(Button? button) => button is { Usable: true } && button.Object.ShownInTree && Traveller.CanBeHit(button.Object);

    // What a gift shows lies above all and goes with a tap.
    void Press(Component thing)
    {
        // Looks every half second. With input off it just waits; with input on but the target out
        // of reach, it taps elsewhere to clear what may lie above.
        for (var end = Clock.Now + Patience; !UiInput.Enabled || !Traveller.CanBeHit(thing.Object); run.Seconds(0.5))
        {
            if (Clock.Now > end)
                throw new TimeoutException($"In the guild {thing.Object.Name} cannot be clicked: {Traveller.Look()}");
            if (UiInput.Enabled)
                run.Tap(Screen.Width / 2, 60);
        }
        run.Tap(Headless.PlaceOf(thing.Object));
        run.Seconds(0.6);
    }

    void Until(Func<bool> test, string what) => run.Until(test, Patience, what);
}
