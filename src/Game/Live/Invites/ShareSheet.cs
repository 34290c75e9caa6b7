using Tobrellan.Services;

namespace Tobrellan.Game;

/// <summary>Sharing on the desktop: the text goes to the clipboard, a picture into a file, and the sheet says so.</summary>
public class ShareSheet : TopPanel
{
    const int TextCopied = 205509, PictureSaved = 205511;

    // From the template
    public Label Words = null!, Where = null!;
    public SceneObject Letter = null!, Photo = null!;
    public Button OkBtn = null!;

    protected override bool ClosesOnBackdrop => true;

    /// <summary>The neighbours hear of it too; <paramref name="ended"/> is told what went wrong with that, or an empty text.</summary>
    public static void Share(string subject, string text, Action<string> ended) => Share(subject, text, null, "", ended);

    /// <summary>The same with a picture, which lies in a file already.</summary>
    public static void Share(string subject, string text, Sprite? picture, string file, Action<string> ended)
    {
        Log.Info($"Shared by the clipboard: {subject}");
        Platform.Clipboard = text;
        if (UIManager.OpenPanel(nameof(ShareSheet)) is ShareSheet sheet)
            sheet.Show(text.Split("https://")[0].Trim(), picture, file);
        SocialClient.Call<SocialShared>("share", new SocialShareRequest(text), (_, error) => ended(error));
    }

    public override void Init()
    {
        base.Init();
        OkBtn.Click.Add(Close);
    }

    void Show(string words, Sprite? picture, string file)
    {
        Words.Text = words;
        Where.Text = picture is null ? LanguageManager.Instance.GetText(TextCopied) : string.Format(LanguageManager.Instance.GetText(PictureSaved), file);
        Letter.Shown = picture is null;
        Photo.Shown = picture is not null;
        Photo.Child("Picture")!.Get<Image>()!.Sprite = picture;
    }
}
