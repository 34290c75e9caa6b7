/*
 * Turns a plain clip name such as "work" into the one used for the region, device and food at
 * hand. FixAnimationName searches the table from the top and fills levels and the food's number
 * into the pattern of the row it finds. Narrow rows therefore have to stand above wider ones, and
 * the two that are open to all regions, devices and foods have to stay last.
 */
namespace Tobrellan.Game;

// Names of clips: "work" of a machine at level 3 with food at level 2 is "work2_3" for most.
public partial class SimpleProductManager
{
    /// <summary>
    /// Opens a region, device or food column to all values.
    /// </summary>
    const int Any = -1;

    // {n}: the plain name, {d}, {f}: levels of device and food, {d2}, {f2}: of the second ones, {i}: number of the food.
    // The first row that fits counts.
    static readonly (int Region, int Device, int Food, string Only, string Name)[] names =
    [
        (25, 8, Any, "", "{n}{d}"), (26, 11, Any, "", "{n}{d}"), (26, 12, Any, "", "{n}{d}"), (26, 13, Any, "", "{n}{d}"),
        (26, Any, 8, "", "{n}{d}"), (29, Any, 8, "", "{n}{d}"), (43, 4, Any, "", "{n}{d}"), (720, Any, 8, "", "{n}{d}"),
        (31, Any, 14, "", "{n}{f}_{d}"),
        (702, 1, Any, "", "{n}{i}_{d}"), (742, 1, Any, "", "{n}{i}_{d}"),
        (702, Any, 12, "work", "caomei_{n}{d}"), (742, Any, 12, "work", "caomei_{n}{d}"), (702, Any, 12, "", "caomei_{n}"), (742, Any, 12, "", "caomei_{n}"),
        (702, Any, 13, "work", "coffe_{n}{d}"), (742, Any, 13, "work", "coffe_{n}{d}"), (702, Any, 13, "", "coffe_{n}"), (742, Any, 13, "", "coffe_{n}"),
        (22, 1, Any, "idle", "idle"), (23, 5, Any, "idle", "idle"), (716, 5, Any, "idle", "idle"), (705, 2, Any, "idle", "idle"), (743, 2, Any, "idle", "idle"),
        (709, 1, Any, "idle", "idle"), (749, 1, Any, "idle", "idle"),
        (22, 1, Any, "", "{n}{d}"), (23, 5, Any, "", "{n}{d}"), (716, 5, Any, "", "{n}{d}"), (705, 2, Any, "", "{n}{d}"), (743, 2, Any, "", "{n}{d}"),
        (709, 1, Any, "", "{n}{d}"), (749, 1, Any, "", "{n}{d}"),
        (22, Any, 5, "", "{n}{f}"), (709, Any, 5, "", "{n}3"), (749, Any, 5, "", "{n}3"),
        (20, Any, 10, "", "{n}{f}_{f2}"), (712, Any, 10, "", "{n}3_3"),
        (16, Any, 1, "", "{n}{d}"), (20, 1, Any, "", "{n}{d}"), (22, 2, Any, "", "{n}{d}"), (709, 2, Any, "", "{n}{d}"), (749, 2, Any, "", "{n}{d}"),
        (24, 10, Any, "", "{n}{d}"), (24, 7, Any, "", "{n}{d}"),
        (712, 1, Any, "", "{n}3"), (16, Any, 12, "", "{n}{d2}_{d}"), (19, 10, Any, "", "{n}{i-8}_{d}"),
        (735, Any, 8, "done", "done"), (735, Any, 8, "idle", "idle"), (735, Any, 8, "work", "work{d}"),
        (15, Any, 6, "idle", "idle{f}_{d}"), (18, Any, 6, "idle", "idle{f}_{d}"), (20, Any, 8, "idle", "idle{f}_{d}"),
        (27, Any, 10, "idle", "idle{f}_{d}"), (27, Any, 15, "idle", "idle{f}_{d}"), (712, Any, 8, "idle", "idle3_{d}"),
        (18, 7, Any, "idle", "idle{d}"), (18, 16, Any, "idle", "idle{d}"), (24, 1, Any, "idle", "idle{d}"),
        (712, Any, 8, "work", "work3_{d}"), (711, 10, Any, "work", "work3_{d}"),
        (Any, Any, Any, "idle", "idle{f}"),
        (Any, Any, Any, "", "{n}{f}_{d}"),
    ];

    /// <summary>
    /// In region 22, device 1 at level 3 turns "idle" into "idle" and "work" into "work3". Its idle
    /// row stands above its general one, which would otherwise give "idle3".
    /// </summary>
    public string FixAnimationName(string normalStr)
    {
        var region = PlayerRuntimeData.LevelRegion;
        // The last row fits everything, so a row is always found. Where several fit, the upper one
        // wins: in region 702, food 12 on device 1 at level 2 gives "work12_2", but on another
        // device "caomei_work2".
        var row = Array.Find(names, row =>
            (row.Region == Any || row.Region == region)
            && (row.Device == Any || row.Device == deviceID)
            && (row.Food == Any || row.Food == ingredientID)
            && (row.Only == "" || row.Only == normalStr));
        // The braces keep {d} apart from {d2}, so the order of these replacements does not matter.
        // The second levels are -1 where no second device or food is set. In region 19, food 9 on
        // device 10 at level 2 makes {i-8} 1, hence "work1_2".
        return row.Name
            .Replace("{n}", normalStr)
            .Replace("{d}", deviceLv.ToString()).Replace("{d2}", deviceLv2.ToString())
            .Replace("{f}", ingredientLevel.ToString()).Replace("{f2}", ingredientLevel2.ToString())
            .Replace("{i}", ingredientID.ToString()).Replace("{i-8}", (ingredientID - 8).ToString());
    }
}
