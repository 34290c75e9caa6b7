namespace Tobrellan.Game;

/// <summary>The words on a tab: brown on the open one, white with a line on the others.</summary>
public class TabLook : Component
{
    static readonly Color open = Color.Parse("#5A3A2E");

    public Label? Label;

    Toggle? toggle;

    public override void OnCreate()
    {
        toggle = Get<Toggle>();
        toggle?.Changed.Add(Show);
    }

    public override void OnShow() => Show(toggle is { IsOn: true });

    void Show(bool isOn)
    {
        if (Label.Live() is not { } label)
            return;
        label.Tint = isOn ? open : Color.White;
        if (label.Get<Outline>() is { } line)
            line.Enabled = !isOn;
    }
}
