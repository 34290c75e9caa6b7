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
    public int lessonId { get; set; }   // the first step of its chain
    public int region { get; set; }   // the only restaurant that it is for; 0: any

    // Of a first step
    public int knownAfter { get; set; }   // a level: whoever won it before there were lessons needs not hear this one
    public string panel { get; set; } = "";   // where the lesson leads: whoever has found it alone needs no showing
    public bool throwsAway { get; set; }
    public List<List<int>> guests { get; set; } = [];   // who come at once, with the numbers of their dishes
    public List<int> replaces { get; set; } = [];   // lessons that say nothing more than this one

    /// <summary>Whether the trigger's parameter is the id of a level.</summary>
    public bool NamesLevel() => (TriggerType)trigger is TriggerType.EnterGameScene or TriggerType.SelectLevelPanle or TriggerType.LevelUsable
        or TriggerType.FindKey or TriggerType.FirstComboAnim or TriggerType.FirstBeginYacht or TriggerType.KeyFlyLandmark;
}
