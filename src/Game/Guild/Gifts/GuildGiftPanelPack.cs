namespace Tobrellan.Game.GuildGift;

/// <summary>A pack of the carousel: what the buyer gets, and what the others get.</summary>
public class GuildGiftPanelPack : Component
{
    const int HintText = 200993;

    /// <summary>A place for one thing.</summary>
    public readonly record struct Item(Label itemTxt, Image itemImg);

    // From the template
    public SceneObject Player_Content = null!, Member_Content = null!;
    public Label discountTxt = null!;
    public Button Doubt = null!;
    public UIBubbleHandle doubtBubble = null!;

    public override void OnCreate() => Doubt.Click.Add(() =>
    {
        VoiceManager.PlayTouch(true);
        doubtBubble.Setup(Words.Of(HintText), null);
    });

    public void Refresh(GuildGiftPack player, GuildGiftPack memebr)
    {
        doubtBubble.Clear();
        Fill(Player_Content, player);
        Fill(Member_Content, memebr);
        discountTxt.Text = DiscountText(player.Discount);
    }

    /// <summary>Chinese shops tell the tenths that are left to pay.</summary>
    public static string DiscountText(float discount) => PackSale.DiscountText(discount, gap: "\n").Replace("折", "\n折");

    static void Fill(SceneObject content, GuildGiftPack pack)
    {
        var goods = pack.Contents;
        for (var i = 0; i < content.Count; i++)
        {
            content[i].Shown = i < goods.Count;
            if (!content[i].Shown)
                continue;
            var place = new Item(content[i].Child("Item_Text")!.Get<Label>()!, content[i].Child("Item_Image")!.Get<Image>()!);
            place.itemTxt.Text = $"X{goods[i].Count}";
            place.itemImg.Sprite = PropIcon.ById(goods[i].Id, PropIcon.GoldCity);
        }
    }
}
