/*
 * Turns booster ids, fruit kinds and fixed names into sprites from one icon folder. Names are
 * relative paths without an extension, and Load adds the folder and ".png". An empty name stands
 * for "no picture" and ends as a null sprite.
 */
namespace Tobrellan.Game;

/// <summary>The pictures of goals, rules and boosters, by their folder and name.</summary>
public static class LevelIcons
{
    public const string Time = "Remain/remain_time";
    public const string Customers = "Remain/remain_customer";
    public const string NoTrash = "LimitIcon/bunengrengdiao";
    public const string NoBurn = "LimitIcon/bunengzuohu";
    public const string NoLostGuest = "LimitIcon/bunengshiquguke";

    const string Folder = "Assets/Common/Textures/PropIcons/Icons/";

    /// <summary>
    /// Kinds are not continuous: 8 is followed by 30, and a kind between them, such as 9, gets the
    /// empty name from Fruit.
    /// </summary>
    static readonly Dictionary<int, string> fruits = new()
    {
        [1] = "mihoutao",
        [2] = "pingguo",
        [3] = "caomei",
        [4] = "yingtao",
        [5] = "juzi",
        [6] = "ningmeng",
        [7] = "shiliu",
        [8] = "putao",
        [30] = "qishui",
        [31] = "guojiu",
        [32] = "guozhi",
        [33] = "jiweijiu",
    };

    /// <summary>Empty for a kind that has no picture.</summary>
    public static string Fruit(string folder, int kind) => fruits.TryGetValue(kind, out var fruit) ? $"{folder}/target_{fruit}" : "";

    /// <summary>
    /// "Target/target_good" gives "target_good". Without a slash LastIndexOf is -1, so the cut
    /// starts at 0 and keeps the whole name.
    /// </summary>
    public static string NameOf(string picture) => picture[(picture.LastIndexOf('/') + 1)..];

    public static Sprite? Load(string picture) => picture == "" ? null : AssetsManager.LoadSpriteFromSpriteAtlas($"{Folder}{picture}.png");
    public static Sprite? Prop(int id) => Load($"Prop/Normal/prop_{id}");
    public static Sprite? BigProp(int id) => Load($"Prop/BigProp/prop_big_{id}");
}
