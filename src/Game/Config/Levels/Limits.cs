/*
 * Holds the bans and end conditions of one level, which LevelTable reads for its questions.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>What a level forbids, and when it ends.</summary>
public sealed class Limits
{
    public bool noAwayVistors { get; set; }
    public bool noTrash { get; set; }
    public bool noBurn { get; set; }
    public int timer { get; set; }   // seconds, 0: none
    public int visitors { get; set; }

    /// <summary>
    /// Plain values only, so a change to the clone does not reach the row. Null throws.
    /// </summary>
    public static Limits DeepClone(Limits limits) => new()
    {
        noAwayVistors = limits.noAwayVistors,
        noTrash = limits.noTrash,
        noBurn = limits.noBurn,
        timer = limits.timer,
        visitors = limits.visitors,
    };
}
