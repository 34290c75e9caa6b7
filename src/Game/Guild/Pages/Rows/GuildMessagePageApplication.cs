/*
 * Shows one request to join as a letter with two answers. OnCreate hands the answers over once,
 * and they act on whichever request Refresh bound last.
 */
namespace Tobrellan.Game.GuildSystem;

/// <summary>A player who wants to come into the guild.</summary>
public class GuildMessagePageApplication : GuildPlayerRow
{
    public GuildLetter Letter = null!;   // from the template

    GuildMessageApplicationAttribute? application;

    public override void OnCreate() =>
        Letter.Offer(() => Answer(GuildManager.Instance.DataMessageApplication.MessageAccept), () => Answer(GuildManager.Instance.DataMessageApplication.MessageRefuse));

    public void Refresh(GuildMessageApplicationAttribute value)
    {
        // A false from Show unbinds the row: no player is drawn, and Answer does nothing.
        application = Letter.Show(value.MID) ? value : null;
        if (application is not null)
            ShowPlayer(value);
    }

    void Answer(Action<GuildMessageApplicationAttribute>? answer)
    {
        if (application is not null)
            answer?.Invoke(application);
    }
}
