namespace Tobrellan.Game.ConfigureTable;

public sealed class CompleteCondition
{
    public int type { get; set; }   // an EAchievementEventType
    public int condition { get; set; }
    public int num { get; set; }
}

public sealed class AchievementRewards
{
    public int itemId { get; set; }   // a reward package
    public string title { get; set; } = "";
}

/// <summary>An achievement; its name is text id x 10.</summary>
public sealed class AchievementInfo
{
    public int id { get; set; }
    public int cityId { get; set; }   // 0: every city
    public int region { get; set; }   // 0: anywhere
    public int num { get; set; }
    public int tips { get; set; }
    public int flag { get; set; }   // 1: on
    public string name { get; set; } = "";
    public int tabGroup { get; set; }
    public int lvl { get; set; }   // tier within the group
    public int groupNumber { get; set; }
    public string desText { get; set; } = "";
    public int desTextId { get; set; }   // {0} is the number of the first condition
    public List<int> needQuest { get; set; } = [];
    public List<CompleteCondition> completeCondition { get; set; } = [];
    public int point { get; set; }
    public AchievementRewards? achievementRewards { get; set; }
    public List<int> activationLabel { get; set; } = [];
}
