namespace Tobrellan.Game;

/// <summary>Gift boxes come in four papers and chests in three woods; all of them move alike.</summary>
public sealed class GiftBoxLook : Component
{
    public const string Chest = "baoxiang";

    static readonly string[] papers = ["gift-tomato", "gift-sea", "gift-leaf", "gift-plum"];
    static readonly string[] woods = ["chest-wood", "chest-sea", "chest-plum"];

    // From the template
    public Image Closed = null!;
    public Image Opened = null!;
    public Image Lid = null!;

    /// <summary>Whatever kind it is told to be.</summary>
    public bool IsAlwaysChest;

    public void Wear(string kind, int number)
    {
        var isChest = IsAlwaysChest || kind == Chest;
        var looks = isChest ? woods : papers;
        var look = "art/ui/" + looks[Math.Abs(number) % looks.Length];
        Paint(Closed, look);
        Paint(Opened, look + "-open");
        Lid.Enabled = !isChest;   // that of a chest stays on its hinges
        if (Lid.Enabled)
            Paint(Lid, look + "-lid");
    }

    static void Paint(Image image, string picture)
    {
        image.Sprite = Assets.Load<Sprite>(picture);
        image.NativeSize();
    }
}
