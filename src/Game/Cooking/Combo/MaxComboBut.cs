namespace Tobrellan.Game;

/// <summary>A button that appears after a full combo.</summary>
public partial class MaxComboBut : Component
{
    public delegate void OnClickEvent();
}
