namespace Tobrellan.Game.GuildSystem;

/// <summary>What both kinds of letters have: a sign that turns while more are fetched, the letter itself, and two answers.</summary>
public class GuildLetter : Component
{
    const int Fetching = -2;

    // From the template
    public SceneObject Load = null!, Window = null!;
    public Button Accept_Button = null!, Refuse_Button = null!;

    /// <summary>False for rows that are no letters.</summary>
    public bool Show(int id)
    {
        GuildManager.Instance.PanelGeneralAnimation_Load(Load, id == Fetching);
        return Window.Shown = id >= 0;
    }

    public void Offer(Action accept, Action refuse)
    {
        Answer(Accept_Button, accept);
        Answer(Refuse_Button, refuse);
    }

    static void Answer(Button button, Action answer) => button.Click.Add(() =>
    {
        VoiceManager.PlayTouch(true);
        answer();
    });
}
