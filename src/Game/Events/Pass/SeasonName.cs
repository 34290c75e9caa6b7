/*
 * Writes the translated title of the season into the three layers of the logo each time it is
 * shown, and picks the colour by the season's ThemePart.
 */
namespace Tobrellan.Game;

/// <summary>Writes the season's name into a logo, with outlines in its colour.</summary>
public sealed class SeasonName : Component
{
    /// <summary>
    /// Keyed by ThemePart. The entry "103" must stay: it serves themes without their own, and is
    /// looked up even when the theme has one.
    /// </summary>
    static readonly Dictionary<string, Color> dark = new()
    {
        ["103"] = Color.Parse("#7E2259"),
        ["104"] = Color.Parse("#1C437F"),
        ["105"] = Color.Parse("#5A2F8C"),
        ["106"] = Color.Parse("#7D3A12"),
        ["107"] = Color.Parse("#14606A"),
        ["108"] = Color.Parse("#2C6A30"),
        ["109"] = Color.Parse("#8C2E5A"),
        ["110"] = Color.Parse("#7A2A26"),
        ["111"] = Color.Parse("#2A1F66"),
        ["112"] = Color.Parse("#2E1F52"),
        ["mini"] = Color.Parse("#1D5550"),
    };

    public override void OnShow()
    {
        var pass = BattlePassActivity.Instance;
        var (name, colour) = (LanguageManager.Instance.GetText(pass.TitleText), dark.GetValueOrDefault(pass.ThemePart, dark["103"]));
        foreach (var part in new[] { "Back", "Rim", "Text" })
            Child("Logo/" + part)!.Get<Label>()!.Text = name;
        // Back takes the colour as tint and outline, Text as outline only, and Rim keeps its own.
        Child("Logo/Back")!.Get<Label>()!.Tint = colour;
        Child("Logo/Back")!.Get<Outline>()!.Color = Child("Logo/Text")!.Get<Outline>()!.Color = colour;
    }
}
