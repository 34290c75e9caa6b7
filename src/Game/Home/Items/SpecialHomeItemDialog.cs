namespace Tobrellan.Game;

/// <summary>What an item shows in its window.</summary>
public class SpecialHomeItemDialog : Component
{
    public bool IsRunning;

    /// <summary>The item is used. False while the last use still runs.</summary>
    public virtual bool Active(int HomeItemID) => !IsRunning;
}
