/*
 * Plays the last step of the reward: the badge moves, then texts and buttons fade in. ResetLeague
 * clears the stage, and ShowLeague compares the old league with the new one to choose words, badge
 * clip and waiting time. Both leagues must be set before ShowLeague runs.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.GuildTournamentSystem;

// The league, and whether the guild has moved.
public partial class GuildTournamentReward
{
    const int LeagueLesson = 2625;
    const double ChangeSeconds = 1.75;

    // From the template
    public SceneObject leagueTra = null!;
    public Label leagueCurrentTxt = null!, leagueDescribeTxt = null!, leagueEncourageTxt = null!, leagueGuildGiftTxt = null!;
    public Fader leagueCurrentCan = null!, leagueDescribeCan = null!, leagueEncourageCan = null!, leagueButtonCan = null!;
    public SpineAnimCtrl leagueSpineAni = null!;
    public Button leagueContinueBtn = null!, leagueGuildGiftBtn = null!, retreatBtn = null!;

    public int leagueRankGroup;     // that the guild played in
    public int leagueRankCurrent;   // that it will play in

    Fader[] LeagueFaders => [leagueCurrentCan, leagueDescribeCan, leagueEncourageCan, leagueButtonCan];

    void ResetLeague()
    {
        Tweens.Kill(leagueTra);
        leagueTra.LocalScale = Vector3.One;
        leagueTra.Shown = false;
        foreach (var part in LeagueFaders)
        {
            Tweens.Kill(part);
            part.Alpha = 0;
        }
        // Stays off until the last fade in ShowLeague ends, so buttons can't be tapped unseen.
        leagueButtonCan.TakesTaps = false;
    }

    void ShowLeague()
    {
        leagueTra.Shown = true;
        continueTxt.Shown = false;
        // Above 0 after a rise, below 0 after a fall: from league 3 to 4 gives 1.
        var change = leagueRankCurrent.CompareTo(leagueRankGroup);
        var name = TournamentPictures.NameOf(leagueRankCurrent);
        leagueDescribeTxt.Text = string.Format(Words.Of(change > 0 ? 200159 : change < 0 ? 200158 : 200668), name);
        leagueEncourageTxt.Text = Words.Of(change < 0 ? 200980 : 201014);
        leagueGuildGiftTxt.Text = Words.Of(change < 0 ? 200981 : 201015);
        leagueCurrentTxt.Text = name;
        ShowBadge(change);
        // Without a move the text comes at once; otherwise it leaves the badge 1.75 seconds.
        leagueDescribeCan.FadeTo(1, 0.5).Delay(change == 0 ? 0 : ChangeSeconds).OnDone(() =>
        {
            leagueButtonCan.FadeTo(1, 0.5).Delay(0.5);
            leagueEncourageCan.FadeTo(1, 0.5).Delay(0.5);
            leagueCurrentCan.FadeTo(1, 0.5).Delay(0.5).OnDone(() =>
            {
                BeginnerGuideManager.Instance.CheckTutorial(TriggerType.EnterPanel, LeagueLesson);
                leagueButtonCan.TakesTaps = true;
            });
        });
    }

    void ShowBadge(int change)
    {
        if (change == 0)
        {
            Rest();
            return;
        }
        leagueSpineAni.PlaySpineAnim($"{leagueRankGroup}{(change > 0 ? "_up" : "_down")}", Complete: Rest);
        // Stepped only after the clip's name is built: a rise from 3 plays "3_up", then the field
        // is 4 and Rest loops "4_idle".
        leagueRankGroup += Math.Sign(change);

        void Rest() => leagueSpineAni.PlaySpineAnim($"{leagueRankGroup}_idle", isLoop: true);
    }
}
