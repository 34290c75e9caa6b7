namespace Tobrellan.Game.ConfigureTable;

/// <summary>A step of a tutorial.</summary>
public sealed class TutorialInfo
{
    public int id { get; set; }
    public int nextId { get; set; }
    public int groupId { get; set; }
    public int flag { get; set; }   // -1: switched off
    public int reuse { get; set; }   // a ClearType
    public int trigger { get; set; }   // a TriggerType
    public int triggerParameter { get; set; }
    public int finishCondition { get; set; }   // a FinishCondition
    public int finishParameter { get; set; }
    public bool pause { get; set; }
    public int mask { get; set; }   // a MaskType
    public int canSkip { get; set; }
    public int delayTime { get; set; }   // tenths of a second
    public int rollback { get; set; }   // a RollBack
    public Action? action { get; set; }
}
