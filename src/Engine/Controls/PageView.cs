namespace Tobrellan.Engine;

/// <summary>Shows a page that came with the game as text. There is no browser in here: web addresses go to the system's.</summary>
public sealed class PageView : Component
{
    /// <summary>Takes the text; it may lie in a <see cref="ScrollBox"/>.</summary>
    public Label Text = null!;

    /// <summary>
    /// Opens "pages/terms.html", written in content as "pages/terms.txt" with the tags of labels, or an address on the web.
    /// True when there is something to read here.
    /// </summary>
    public bool Open(string address)
    {
        if (address.StartsWith("http", StringComparison.OrdinalIgnoreCase))
        {
            Platform.OpenUrl(address);
            return false;
        }
        if (Assets.Load<string>(Path.ChangeExtension(address, ".txt")) is not { } page)
            return false;

        Text.Text = page;
        return true;
    }
}
