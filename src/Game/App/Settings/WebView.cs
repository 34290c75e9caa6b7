/*
 * Looks an address up among the settings listed in the table and opens either WebPagePanel with
 * that row's title and words, or the system's browser. Both ways finish in End, at once for the
 * browser and on closing for the panel.
 */
namespace Tobrellan.Game;

/// <summary>Shows the page of an address. The game's own pages come with it; all others go to the system's browser.</summary>
public class WebView : Component
{
    // By the setting that holds the address
    static readonly (string Setting, int Title, int Words)[] pages =
    [
        ("termsPage", 206360, 206380),
        ("frenchTermsPage", 206360, 206380),
        ("privacyPage", 206361, WebPagePanel.PolicyText),
        ("frenchPrivacyPage", 206361, WebPagePanel.PolicyText),
        ("helpPage", 900012, 206382),
        ("videoChannel", 206357, 206383),
        ("comboVideo", 206357, 206383),
        ("facebookPage", 206358, 206384),
        ("newsPage", 206356, 206385),
        ("storePage", 206377, WebPagePanel.ThanksText),
        ("surveyPage", 206377, WebPagePanel.ThanksText),
    ];

    public string Url = "";
    public Action? closeCallback;

    public void OpenWebView(string WebUrl, Action? closeCallback)
    {
        (Url, this.closeCallback) = (WebUrl, closeCallback);
        ShowWebView();
    }

    public void ShowWebView()
    {
        // Without a match Find returns a default tuple, whose Setting is null. If two settings
        // hold the same address, the earlier row wins.
        var page = Array.Find(pages, known => Settings.Text(known.Setting) == Url);
        if (page.Setting is null)
        {
            Platform.OpenUrl(Url.Replace(" ", "%20"));
            End();
            return;
        }
        var param = new UIParam().SetSingParam("Title", page.Title).SetSingParam("Words", page.Words);
        param.SetParam("Closed", End);
        UIManager.OpenPanel("WebPagePanel", param);
    }

    void End()
    {
        // The object goes first, so the callback already runs without this view.
        Object.Live()?.Destroy();
        closeCallback?.Invoke();
    }
}
