namespace Tobrellan.Game.ConfigureTable;

/// <summary>What a step of a tutorial shows.</summary>
public sealed class Action
{
    public int type { get; set; }   // a TriggerAction
    public Dialogue? dialogue { get; set; }
    public int textId { get; set; }
    public CircleClick? circleClick { get; set; }
}
