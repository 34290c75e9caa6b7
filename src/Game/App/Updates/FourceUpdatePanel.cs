/*
 * Shows an announcement and picks its buttons by the kind of announcement. Open reads the data and
 * InitUI then writes the texts and sets what the continue button does: a normal note closes, any
 * other opens the store. MustUpdate takes away the close button and the back key.
 */
using Tobrellan.Game.TobrellanApi;

namespace Tobrellan.Game;

/// <summary>A note of the game's makers, or their request to update, which may leave no choice.</summary>
public class FourceUpdatePanel : WinBase
{
    const int TitleText = 200477;
    const int UpdateText = 200365;
    const int ContinueText = 200231;

    public Button? BtnClose;
    public Button? BtnContinue;
    public Label? Message;
    public Label? MessageTitle;

    Announcement? _windowData;

    public bool IsNormal => _windowData?.type == AnnouncementTypes.normal;

    /// <summary>
    /// An update is forced if no highest version is given, or if CheckVersion gives less than zero
    /// for the lowest. A missing config counts as no highest version, so the second test is not
    /// reached with a null config.
    /// </summary>
    bool MustUpdate =>
        _windowData is { type: AnnouncementTypes.update } update
        && (string.IsNullOrEmpty(update.config?.maxClientVersion) || AnnouncementManager.CheckVersion(update.config.minClientVersion) < 0);

    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
        BtnClose?.Click.Add(Close);
    }

    public override void Open()
    {
        base.Open();
        Object.ToFront();
        // Read before InitUI, which depends on it. Without data the dialog can be closed, and its
        // continue button leads to the store.
        _windowData = mParam?.GetParam("windowData") as Announcement;
        InitUI();
        PlayDialogOpenAnimation();
    }

    public void InitUI()
    {
        Write(MessageTitle, LanguageManager.Instance.GetText(TitleText));
        Write(Message, _windowData?.body ?? "");
        Write(BtnContinue.Live()?.Object.GetBelow<Label>(hidden: true), LanguageManager.Instance.GetText(IsNormal ? ContinueText : UpdateText));
        if (BtnClose.Live() is { } close)
            close.Object.Shown = !MustUpdate;
        if (BtnContinue.Live() is not { } go)
            return;
        // InitUI runs at each opening, so the earlier action has to go, or one click could both
        // close the dialog and open the store.
        go.Click.Clear();
        go.Click.Add(IsNormal ? Close : OpenStore);
    }

    public void OpenStore() => Platform.OpenUrl(CommonDefine.Common.StoreUrl);

    /// <summary>A forced update has to be answered.</summary>
    public override void OnBackKey()
    {
        if (!MustUpdate)
            base.OnBackKey();
    }

    public override void Close()
    {
        base.Close();
        PlayDialogReviveAnimation();
    }

    static void Write(Label? label, string text)
    {
        if (label.Live() is { } line)
            line.Text = text;
    }
}
