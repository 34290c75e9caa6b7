/*
 * Animates one league's entry in the introduction. The constructor finds the parts by name and
 * fills in the league's name and picture. Hide lowers the window and makes it clear, and Rise
 * moves it back from there, so Hide has to come first.
 */
namespace Tobrellan.Game.GuildTournamentSystem;

/// <summary>A league in the introduction.</summary>
public sealed class GuildTournamentIntroduceItem
{
    const double Seconds = 0.3, Gap = 0.1;

    public readonly int league;   // from 1
    readonly SceneObject window, currentTra;
    readonly Fader itemCsg;
    readonly UIEffectGroup itemUeg;

    public GuildTournamentIntroduceItem(SceneObject entry, int league)
    {
        this.league = league;
        (window, currentTra) = (UIHelper.GetChild(entry, "Window")!, UIHelper.GetChild(entry, "Current")!);
        (itemCsg, itemUeg) = (entry.Get<Fader>()!, entry.Get<UIEffectGroup>()!);
        UIHelper.GetChild<Label>(entry, "League_Text")!.Text = TournamentPictures.NameOf(league);
        UIHelper.GetChild<Image>(entry, "League_Image")!.Sprite = TournamentPictures.Introduction(league);
    }

    public void Hide(float drop)
    {
        Tweens.Kill(window);
        Tweens.Kill(itemCsg);
        itemCsg.Alpha = 0;
        window.LocalPosition = new Vector3(0, -drop, 0);
        currentTra.Shown = false;
    }

    /// <summary>One league after the other.</summary>
    public void Rise(bool isCurrent)
    {
        // Mode 0 is the guild's own league, 1 any other.
        itemUeg.Refresh(isCurrent ? 0 : 1);
        // League 1 starts at once, league 4 after 0.3 seconds.
        var delay = (league - 1) * Gap;
        window.MoveLocalTo(Vector3.Zero, Seconds).Delay(delay);
        // The mark of the current league waits until the entry is fully visible.
        itemCsg.FadeTo(1, Seconds).Delay(delay).OnDone(() => currentTra.Shown = isCurrent);
    }
}
