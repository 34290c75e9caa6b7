/*
 * Writes one to three lines into the component's own Label: at creation the app's version alone,
 * later whatever a caller passes.
 */
namespace Tobrellan.Game;

/// <summary>The line of the title screen that tells the game's version.</summary>
public class VersionTextGetVersion : Component
{
    public override void OnCreate() => UpdateVersionText(Platform.AppVersion, "", "");

    public void UpdateVersionText(string version, string? configureHash, string? buildNumber)
    {
        if (Get<Label>() is not { } label)
            return;
        var text = "v:" + version;
        // Null and empty parts leave no line: a hash "ab" without a build number gives the version
        // and "c:ab".
        if (!string.IsNullOrEmpty(configureHash))
            text += "\nc:" + configureHash;
        if (!string.IsNullOrEmpty(buildNumber))
            text += "\nb:" + buildNumber;
        label.Text = text;
    }
}
