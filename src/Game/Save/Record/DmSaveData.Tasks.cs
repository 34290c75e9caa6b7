namespace Tobrellan.Game.DremloFile;

// Tutorials, tasks, achievements and props.
public sealed partial class DmSaveData
{
    public sealed class BeginnerGuide
    {
        public List<BeginnerGuideNode> BGNodes { get; set; } = [];   // one for each group
    }

    public sealed class BeginnerGuideNode
    {
        public int ID { get; set; }   // the step reached
        public int GroupId { get; set; }
        public int Status { get; set; }   // 1: the group is finished
    }

    /// <summary>Today's tasks, as lists side by side.</summary>
    public sealed class DailyTaskInfo
    {
        public List<int> Ids { get; set; } = [];
        public List<int> Prog { get; set; } = [];
        public List<int> targetProg { get; set; } = [];
        public int RefreshedNum { get; set; }
    }

    /// <summary>The yacht tasks under way.</summary>
    public sealed class TaskInfo
    {
        public List<TaskInfoNode> TaskInfoNodes { get; set; } = [];
    }

    public sealed class TaskInfoNode
    {
        public int ID { get; set; }
        public int Status { get; set; }
        public int LaucherCode { get; set; }
        public List<int> TargetProgress { get; set; } = [];
    }

    public sealed class AchievementSaveData
    {
        public List<AchievementSaveDataNode> ASDNode { get; set; } = [];
    }

    public sealed class AchievementSaveDataNode
    {
        public int Id { get; set; }
        public int Status { get; set; }   // an EAchievementRuntimeStatus
        public List<SubCondition>? Condition { get; set; }   // only while it runs
    }

    public sealed class SubCondition
    {
        public int Count { get; set; }
        public int Status { get; set; }   // 1: met

        public SubCondition() { }

        public SubCondition(int InCount, int InStatus) => (Count, Status) = (InCount, InStatus);
    }

    /// <summary>The festival's tasks, as lists side by side.</summary>
    public sealed class ActivityTaskInfo
    {
        public int festivalID { get; set; }
        public string? startTime { get; set; }
        public string? endTime { get; set; }
        public bool finalRewardReceived { get; set; }
        public List<int> ids { get; set; } = [];
        public List<int> prog { get; set; } = [];
        public List<int> completeCount { get; set; } = [];
    }

    public sealed class DailyReward
    {
        public List<int> IDs { get; set; } = [];   // by day of the week of rewards; 0: not yet taken
    }

    public sealed class FuncOpenInfo
    {
        public List<OpenFuncData> funcOpenNodes { get; set; } = [];
    }

    public sealed class OpenFuncData
    {
        public int id { get; set; }
        public int unOpenState { get; set; }
    }

    public sealed class PropInfo
    {
        public List<PropInfoNode> PropInfoNodes { get; set; } = [];   // one for each prop
    }

    public sealed class PropInfoNode
    {
        public int ID { get; set; }
        public int Count { get; set; }
        public int First { get; set; }   // 1: carries a "new" mark
        public double endTime { get; set; }   // of unlimited use
    }

    public sealed class PlayerPropData
    {
        public int PropId { get; set; }
        public int UseCount { get; set; }

        public PlayerPropData() { }

        public PlayerPropData(int propId, int useCount) => (PropId, UseCount) = (propId, useCount);
    }
}
