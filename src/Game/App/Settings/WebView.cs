namespace Tobrellan.Game;

[Pending]
public partial class WebView : Component
{
    public void OpenWebView(string WebUrl, System.Action? closeCallback) => Platform.OpenUrl(WebUrl);
}
