namespace Tobrellan.Game;

/// <summary>Runs through the boosters; the tap takes the one shown.</summary>
public partial class MaxCombo5But : Component
{
    public delegate void OnClickEvent(string PropsName);
}
