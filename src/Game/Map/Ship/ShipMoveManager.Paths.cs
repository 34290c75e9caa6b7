/*
 * Reads the ship's ways from a JSON file and answers for the current city where the ship starts,
 * which points it passes, how long that takes and where it ends. ReadPaths fills ShipPathDic by
 * city and must run before the lookups find anything. A leg belongs to the restaurant it starts
 * from, and Legs joins those between two restaurants for both the points and the duration.
 */
using System.Globalization;
using System.Text.Json;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The ways over open water, by the restaurants they start from.
public partial class ShipMoveManager
{
    const string PathFile = "art/map/built/ShipPath.json";

    /// <summary>
    /// Clears first, so a missing or unreadable file leaves no ways from an earlier reading, and
    /// the lookups fall back to their answers for an unknown city.
    /// </summary>
    void ReadPaths()
    {
        ShipPathDic.Clear();
        if (Assets.Load<string>(PathFile) is not { } text)
            return;
        try
        {
            // The whole text is parsed before the first city is added, so broken JSON adds none.
            // Default options apply, which match property names by upper and lower case.
            foreach (var city in JsonSerializer.Deserialize<ShipPath>(text)?.ShipPaths ?? [])
            {
                // The first entry of a city wins; a repeated one is logged and dropped.
                if (!ShipPathDic.TryAdd(city.WorldType, city))
                    Log.Error($"{PathFile}: city {city.WorldType} stands there twice");
            }
        }
        catch (JsonException error)
        {
            Log.Error($"{PathFile} cannot be read: {error.Message}");
        }
    }

    public PathItem? GetShipPathItem(int shopType) => ShipPathDic.GetValueOrDefault(CurrentCityID)?.Paths?.Find(leg => leg.ID == shopType);

    /// <summary>
    /// InvalidVector3 means that there is no leg. A leg whose text can't be split into three parts
    /// gives Vector3.Zero instead, so the two cases stay apart.
    /// </summary>
    public Vector3 GetOriginPos(int shopType) =>
        GetShipPathItem(shopType) is { } leg ? ReadVector(leg.OriginPos) : CommonDefine.Common.InvalidVector3;

    public Vector3 GetOriginLocalAngle(int shopType) =>
        GetShipPathItem(shopType) is { } leg ? new Vector3(0, 0, leg.OriginAngleZ) : CommonDefine.Common.InvalidVector3;

    public Vector3 GetShipEndPos() =>
        ShipPathDic.TryGetValue(CurrentCityID, out var city) ? ReadVector(city.LastPos) : CommonDefine.Common.InvalidVector3;

    public Vector3 GetShipEndAngle() =>
        ShipPathDic.TryGetValue(CurrentCityID, out var city) ? new Vector3(0, 0, city.LastAngleZ) : CommonDefine.Common.InvalidVector3;

    /// <summary>
    /// 0 stands for a city without ways.
    /// </summary>
    public int GetStartShopID() => ShipPathDic.GetValueOrDefault(CurrentCityID)?.StartShopID ?? 0;

    /// <summary>The way points of all legs from one restaurant to another.</summary>
    public List<Vector3> GetCombinShipPath(int begin, int end)
    {
        var way = new List<Vector3>();
        // Points are parted by semicolons and their numbers by commas: "1,2,0;3,4,0" adds two
        // points.
        foreach (var leg in Legs(begin, end))
            way.AddRange((leg.Path ?? "").Split(';').Select(ReadVector));
        return way;
    }

    /// <summary>In seconds.</summary>
    public float GetCombinDuration(int begin, int end) => Legs(begin, end).Sum(static leg => Math.Max(0, ReadNumber(leg.OriginNormalizedTime)));

    /// <summary>Where the ship should go: the restaurant behind the highest open level, or the city's first one.</summary>
    public int CheckShopType()
    {
        // On the first move in, the player's levels are not asked: the ship keeps its own
        // restaurant, but never one before the city's start.
        if (isShipFirstMoveIn)
            return Math.Max(ShipShopType, GetStartShopID());
        var highest = PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true);
        // The + 1 turns the table's result into a restaurant number: a 2 from the table means
        // restaurant 3.
        return CDManager.Data<LevelInfoTable>().GetRestaurantFromMainLevel(PlayerRuntimeData.PlayerSelectedWorld, highest) + 1;
    }

    /// <summary>
    /// The end is not included, as its leg would lead onwards: 2 to 5 gives the legs of 2, 3 and 4.
    /// Missing legs are passed over, and there are none when begin is not below end.
    /// </summary>
    IEnumerable<PathItem> Legs(int begin, int end)
    {
        for (var shop = begin; shop < end; shop++)
        {
            if (GetShipPathItem(shop) is { } leg)
                yield return leg;
        }
    }

    /// <summary>
    /// Needs exactly three parts, none of them empty: "1,2" gives zero as a whole, while "1,x,3"
    /// loses only its middle number and becomes (1, 0, 3).
    /// </summary>
    static Vector3 ReadVector(string? text) =>
        text?.Split(',') is [{ Length: > 0 } x, { Length: > 0 } y, { Length: > 0 } z] ? new Vector3(ReadNumber(x), ReadNumber(y), ReadNumber(z)) : Vector3.Zero;

    /// <summary>
    /// The invariant culture makes "1.5" mean the same on devices that write decimals with a comma.
    /// </summary>
    static float ReadNumber(string? text) => float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var number) ? number : 0;
}
