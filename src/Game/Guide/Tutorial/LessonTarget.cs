using SkiaSharp;

namespace Tobrellan.Game;

/// <summary>What the targets of lessons name, and where that is on the screen.</summary>
public static class LessonTarget
{
    /// <summary>What the lesson's trigger was about.</summary>
    public const string Given = "it";

    /// <summary>Names that are neither rows of a kitchen nor paths.</summary>
    public static readonly string[] Words = [Given, "guest", "order", "patience", "special", "special-order", "goal", "limit", "rules", "combo", "level"];

    // Beside the menu, the events and the offers, with room for the rim of the light
    static readonly SKRect wellInView = new(570, 330, Screen.Width - 420, Screen.Height - 330);

    /// <summary>Null while it is not shown.</summary>
    public static SceneObject? Find(string path, SceneObject? given)
    {
        var parts = path.Split('/', 2);
        var (word, number) = parts[0].Split('#') is [var name, var digits] && int.TryParse(digits, out var place) ? (name, place) : (parts[0], 0);
        var found = Words.Contains(word) ? Named(word, number, given) : (GameLogicManager.InScene as Kitchen)?.Target(parts[0]);
        var target = found is null ? World.Find(path) : parts.Length == 1 ? found : found.Child(parts[1]);
        return target.Live() is { ShownInTree: true } ? target : null;
    }

    static SceneObject? Named(string word, int number, SceneObject? given) => word switch
    {
        "guest" => Guest(number, given)?.Object,
        "order" => Guest(number, given)?.MenuBGImg,
        "patience" => Guest(number, given)?.SatisfactionBg,
        "special" => Special()?.Object,
        "special-order" => Special()?.MenuBGImg,
        "goal" => Bar("GoalTray/Lit"),
        "limit" => Bar("RemainBG/Tray/Lit"),
        "rules" => Bar("Limit"),
        "combo" => Bar("BG/Lit") ?? Bar("rightbg/Lit"),
        "level" => MainSceneManager.instance.Live()?.GetLevelBtn(number > 0 ? number : PlayerRuntimeData.PlayerCanSelectedMaxLevel(-1, true)),
        _ => given,
    };

    static List<Customer> Seated => GameLogicManager.InScene?.CusManager.CurOnSeatCustomer.FindAll(guest => guest.IsShowMenuOver) ?? [];

    // Without a number: the guest that the trigger was about, else the first.
    static Customer? Guest(int number, SceneObject? given) => (number == 0 ? given?.Get<Customer>() : null) ?? Seated.ElementAtOrDefault(Math.Max(0, number - 1));

    static Customer? Special() => Seated.Find(guest => guest.IsSpecialCustomer);

    static SceneObject? Bar(string part) => World.Find("TargetLodingBG/" + part) ?? World.Find("TargetLodingBG2/" + part);

    public static bool IsOnMap(SceneObject target) => World.Tagged("MapCanvas") is { } map && target.IsBelow(map);

    public static bool IsWellInView(SceneObject target) => wellInView.Contains(ScreenArea.Of(target));
}
