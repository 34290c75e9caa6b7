/*
 * Gathers the records of timed events, one small group of classes for each event, which TableItem
 * keeps in nullable members. They hold data only; starting, scoring and ending an event is up to
 * the callers. Dates are texts, except in JackpotPlayerData, which counts seconds. Some lists
 * start empty and others start as null, so look at the initialiser before adding to one.
 * InflectionPoint differs from the rest in that one of its objects has a meaning by identity.
 */
using System.Text.Json.Serialization;

namespace Tobrellan.Game.DremloFile;

// Events with an end. Most of these records are replaced whole when the next one starts.
public sealed partial class DmSaveData
{
    /// <summary>
    /// TableItem has two members of this type, RunningTopData and PreviousTopData, so the values of
    /// one event can be kept while the next one runs.
    /// </summary>
    public sealed class TopActivityData
    {
        public int id { get; set; }
        public int status { get; set; }   // an ETopEventStatus
        public int progress { get; set; }
        public int rank { get; set; }
        public int actype { get; set; }
        public List<FailureRecord>? activityData { get; set; } = [];
    }

    public sealed class FailureRecord
    {
        public int level { get; set; }
        public int count { get; set; }   // begun and not yet won

        public FailureRecord() { }

        public FailureRecord(int lv, int ct) => (level, count) = (lv, ct);
    }

    public sealed class JackpotPlayerData
    {
        /// <summary>
        /// Despite the name these are not DateTime.Ticks, which count 10,000,000 to the second.
        /// Divide ticks by that before comparing; one day is 86400 here.
        /// </summary>
        public double EndTimeTicks { get; set; }   // seconds since year 1
        public int LuckyWheelSate { get; set; }
        public int HavenRollTimes { get; set; }
        public int SequenWinTimes { get; set; }
    }

    /// <summary>
    /// FillMembers asks the runtime type for its public properties, so those inherited from
    /// ActivityBase are checked for gaps as well.
    /// </summary>
    public sealed class DuvedeDevivData : ActivityBase
    {
        public int EventId { get; set; }
        public string? StartTime { get; set; }
        public string? EndTime { get; set; }
        public string? LastAutoOpenDate { get; set; }
        public bool AnimState { get; set; }   // progress is still to be shown
        public int TotalScore { get; set; }
        public int ScoreBeforeOpen { get; set; }
        public List<int>? ReceivedList { get; set; } = [];
    }

    public sealed class ExplorerChestsData
    {
        /// <summary>
        /// A city without an entry has no key, so look it up with TryGetValue. A null dictionary in
        /// a file stays null.
        /// </summary>
        public Dictionary<int, ExplorerChestData>? Data { get; set; } = [];   // by city
    }

    public sealed class ExplorerChestData
    {
        public bool TicksState { get; set; }
        public List<int>? ClaimedList { get; set; } = [];
    }

    public sealed class LocalActivityData
    {
        public List<LocalActivityDataNode> LocalActs { get; set; } = [];
    }

    public sealed class LocalActivityDataNode
    {
        public int Id { get; set; }
        public string? EndDate { get; set; } = "";
        public int progress { get; set; }
        public int reward { get; set; }
        public string? NextUsableDateTime { get; set; }

        public LocalActivityDataNode() { }

        /// <summary>
        /// Has no parameter for NextUsableDateTime, which stays null until the caller sets it.
        /// </summary>
        public LocalActivityDataNode(int inId, string inEndData, int inProg, int inReward) =>
            (Id, EndDate, progress, reward) = (inId, inEndData, inProg, inReward);
    }

    public sealed class ActivitysData
    {
        public Dictionary<string, ActivityItem> Data { get; set; } = [];   // by event name
    }

    public sealed class ActivityItem
    {
        public int ActEventID { get; set; }
        public string? ActEndTime { get; set; }
    }

    public sealed class ChristmasSignData
    {
        /// <summary>
        /// The three lists start as null and grow independently, so a day needs a null test and a
        /// range test in each list it is looked up in.
        /// </summary>
        public List<bool>? ChristmasSignIsGetReward1 { get; set; }   // by day
        public List<bool>? ChristmasSignIsGetReward2 { get; set; }
        public List<bool>? ChristmasSignIsBuy { get; set; }
        public string? ChristmasSignStartDate { get; set; }
        public string? ChristmasActivityStartDate { get; set; }
        public string? ChristmasActivityEndDate { get; set; }
    }

    public sealed class GreenHouseData
    {
        public string? ActivityStartDate { get; set; }
        public string? ActivityEndDate { get; set; }
        public int ScoreBeforeOpen { get; set; }
        public int TotalScore { get; set; }
        public List<int>? TreasureChestIds { get; set; }
        /// <summary>
        /// An enum cannot be null: a file without this member gives the mode whose number is 0.
        /// </summary>
        public ActiveMode ActiveMode { get; set; }
    }

    public sealed class StockExchangeData
    {
        public string? StartDate { get; set; }
        public string? EndDate { get; set; }
        public int RegionID { get; set; }
        /// <summary>
        /// Only for real points. An InflectionPoint.zero saved in a list is read back as a new
        /// object and is no longer known as "no point".
        /// </summary>
        public List<InflectionPoint>? WaitDrawInflectionPointList { get; set; }
        public List<InflectionPoint>? ExistingInflectionPointList { get; set; }
        public int NowScore { get; set; }
        public ActiveMode ActiveMode { get; set; }
        public bool ActivityEnd { get; set; }
    }

    /// <summary>A corner of the chart of shares.</summary>
    public sealed class InflectionPoint
    {
        /// <summary>Stands for "no point"; known by being this very object.</summary>
        public static readonly InflectionPoint zero = new(0, 0);

        /// <summary>
        /// The setters also work on the shared zero object, where a change would be seen by all who
        /// use it. Clone a point before changing it if it may be zero.
        /// </summary>
        public int x { get; set; }
        public int y { get; set; }
        public bool isUp { get; set; }
        public int PointScore { get; set; }

        [JsonConstructor]
        public InflectionPoint() { }

        public InflectionPoint(int x, int y) => (this.x, this.y) = (x, y);

        /// <summary>
        /// Puts the point on the diagonal: 5 gives x 5 and y 5, with isUp false and PointScore 0.
        /// </summary>
        public InflectionPoint(int both) => x = y = both;

        /// <summary>
        /// A shallow copy is complete here, since the instance members are all value types. A clone
        /// of zero is a different object and so counts as a real point at 0, 0.
        /// </summary>
        public InflectionPoint Clone() => (InflectionPoint)MemberwiseClone();
    }

    public sealed class Anniversary2ndData
    {
        public string? ActivityStartDate { get; set; }
        public string? ActivityEndDate { get; set; }
        /// <summary>
        /// Null until a dictionary is assigned, so test it before looking up a piece.
        /// </summary>
        public Dictionary<int, Anniversary2nd.PuzzleState>? PuzzleState { get; set; }   // by piece
        public List<int>? TreasureChestId { get; set; }
        public int VectorCount { get; set; }   // wins towards the turntable
        public int InvalidLevelCount { get; set; }   // wins without a piece
        public string? LastTimeAddPuzzleData { get; set; }
        public bool hasBeenPlayedEnding { get; set; }
    }

    public sealed class MiniGameData
    {
        public int MiniGameLevelCount { get; set; }
        public string? MIniGameName { get; set; }
    }

    public sealed class DFinderData
    {
        public List<int>? PlayedDFinderId { get; set; }
        public int NowDFinderId { get; set; }
    }
}
