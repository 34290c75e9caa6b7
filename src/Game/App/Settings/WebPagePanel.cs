namespace Tobrellan.Game;

/// <summary>One of the game's own pages: terms, policy, help.</summary>
public class WebPagePanel : TopPanel
{
    public const int PolicyText = 206381, ThanksText = 206386;

    public Label Title = null!, Words = null!;
    public ScrollBox Reading = null!;
    public SceneObject Picture = null!;   // below the few words of thanks

    Action? closed;

    /// <summary>Pages may name the folder with the player's files.</summary>
    public static string Page(int text) => Game.Words.Of(text, TextTags.Escape(Files.Data));

    protected override void Fill()
    {
        closed = mParam?.GetParam("Closed") as Action;
        Title.Text = Game.Words.Of(mParam?.GetParam("Title") as int? ?? 206361);
        var page = mParam?.GetParam("Words") as int? ?? PolicyText;
        Words.Text = Page(page);
        Picture.Shown = page == ThanksText;
        Reading.StopMoving();
        Reading.Content.Offset = Vector2.Zero;
    }

    public override void Close()
    {
        base.Close();
        var call = closed;
        closed = null;
        call?.Invoke();
    }
}
