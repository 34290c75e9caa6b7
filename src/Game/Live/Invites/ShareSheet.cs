using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Sharing on the desktop: the text goes to the clipboard, and the sheet says so.</summary>
public class ShareSheet : TopPanel
{
    // From the template
    public Label Words = null!;
    public Button OkBtn = null!;

    protected override bool ClosesOnBackdrop => true;

    /// <summary>The neighbours hear of it too; <paramref name="ended"/> is told what went wrong with that, or an empty text.</summary>
    public static void Share(string subject, string text, Action<string> ended)
    {
        Log.Info($"Shared by the clipboard: {subject}");
        Platform.Clipboard = text;
        if (UIManager.OpenPanel(nameof(ShareSheet)) is ShareSheet sheet)
            sheet.Words.Text = text.Split("https://")[0].Trim();
        SocialClient.Call<SocialShared>("share", new SocialShareRequest(text), (_, error) => ended(error));
    }

    public override void Init()
    {
        base.Init();
        OkBtn.Click.Add(Close);
    }
}
