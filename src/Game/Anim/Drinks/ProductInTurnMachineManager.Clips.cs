namespace Tobrellan.Game;

// Which clips the bottle has.
public partial class ProductInTurnMachineManager
{
    sealed record Clips(int[] Restaurants, string? Start, string? Loop, float Seconds = 0);

    // # is the machine's level. What is missing stays as the scene has it.
    static readonly Clips[] clips =
    [
        new([32, 33, 35, 49, 51, 61, 715, 747, 753], null, "work#"),
        new([54], "idle#", "work#"),
        new([702, 742], null, "work"),
        new([703, 710, 727, 728, 730, 734, 737, 738, 748, 754, 756], "start", "loop"),
        new([705, 743], null, "loop", Seconds: 1),
        new([711, 712, 716], "start3", "loop3"),
        new([726], "start", "work#"),
    ];

    void NameClips(int restaurant)
    {
        var own = Array.Find(clips, row => row.Restaurants.Contains(restaurant));
        if (own is { Seconds: > 0 })
            workTime = own.Seconds;
        var (start, loop) = own is not null ? (own.Start, own.Loop) : Usual(restaurant);
        startAniName = (start ?? startAniName).Replace("#", $"{deviceLevel}");
        loopAniName = (loop ?? loopAniName).Replace("#", $"{deviceLevel}");
    }

    (string? Start, string? Loop) Usual(int restaurant)
    {
        if (ingredientID != -1)
        {
            var drink = PlayerRuntimeData.PlayerIngredientLevel(restaurant, ingredientID);
            return ($"start{drink}_#", $"loop{drink}_#");
        }
        if (restaurant is 733 or 745)
            return (null, "work#");
        return restaurant < 19 ? ("#" + startAniName, "#" + loopAniName) : ("start#", "loop#");
    }
}
