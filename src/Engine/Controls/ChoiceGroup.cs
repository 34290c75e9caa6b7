namespace Tobrellan.Engine;

/// <summary>Of its shown toggles one is on at a time.</summary>
public sealed class ChoiceGroup : Component
{
    internal readonly List<Toggle> Toggles = [];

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
        for (var i = Toggles.Count - 1; i >= 0; i--)
        {
            if (i < Toggles.Count && Toggles[i] != chosen)
                Toggles[i].IsOn = false;
        }
    }
}
