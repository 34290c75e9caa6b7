using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>What the host lends the game. This one serves headless runs: nothing leaves the process.</summary>
public class Device
{
    /// <summary>Language and country, such as "de-AT" or "zh-Hant-TW".</summary>
    public virtual string Locale { get; set; } = "en-US";

    public virtual string Clipboard { get; set; } = "";

    /// <summary>The address that was shown last.</summary>
    public string Shown { get; private set; } = "";

    /// <summary>Shows an address in the system's browser or mail program.</summary>
    public virtual bool Show(string address)
    {
        Shown = address;
        return true;
    }

    /// <summary>
    /// A text field has the player's attention: the host sends typed text, and an input method shows its list at
    /// this screen point, the lower left corner of the text. Null when nobody types.
    /// </summary>
    public virtual void TypeAt(Vector2? place) { }
}
