namespace Tobrellan.Engine;

/// <summary>Of its shown toggles one is on at a time. One that is chosen while the panel is hidden switches off those that are hidden with it.</summary>
public sealed class ChoiceGroup : Component
{
    internal readonly List<Toggle> Toggles = [], Hidden = [];

    /// <summary>The one that is on may be switched off.</summary>
    public bool AllowNone { get; set; }

    internal bool Needs(Toggle toggle)
    {
        if (AllowNone || !Enabled)
            return false;
        foreach (var other in Toggles)
        {
            if (other != toggle && other.IsOn)
                return false;
        }
        return true;
    }

    internal void SwitchOthersOff(Toggle chosen)
    {
        if (!Enabled)
            return;
        var others = chosen.IsActive ? Toggles : Hidden;
        for (var i = others.Count - 1; i >= 0; i--)
        {
            if (i < others.Count && others[i] != chosen)
                others[i].IsOn = false;
        }
    }
}
