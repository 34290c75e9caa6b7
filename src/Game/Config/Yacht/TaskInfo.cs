namespace Tobrellan.Game.ConfigureTable;

/// <summary>A step of a task, paid with stars.</summary>
public sealed class Target
{
    public int stars { get; set; }
    public int rewards { get; set; }   // diamonds
    public int type { get; set; }   // an ETaskActionType
    public int param { get; set; }   // an item or a room of the yacht
}

/// <summary>A task of the yacht.</summary>
public sealed class TaskInfo
{
    public int id { get; set; }   // thousands tell the room
    public int taskQueue { get; set; }   // an ETaskType
    public List<int> nextTaskIds { get; set; } = [];
    public List<int> preTaskIds { get; set; } = [];
    public List<int> conversationContent { get; set; } = [];   // texts
    public int textId { get; set; }
    public List<Target> targets { get; set; } = [];
}
