namespace Tobrellan.Game;

/// <summary>A line of the developer's panels: words, and a field or a tick.</summary>
public class DebugRow : Component
{
    public Label Words = null!;
    public InputField Input = null!;
    public Toggle Tick = null!;

    public bool IsFilled => Input.Text.Trim() != "" || Tick.IsOn;

    public static DebugRow Make(SceneObject template, SceneObject page, string name, string words, bool takesText)
    {
        var row = template.Copy(page).Get<DebugRow>()!;
        row.Object.Name = name;
        row.Object.Shown = true;
        row.Words.Text = words;
        row.Input.Object.Shown = takesText;
        row.Tick.Object.Shown = !takesText;
        return row;
    }
}
