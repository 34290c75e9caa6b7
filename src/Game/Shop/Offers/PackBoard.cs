/*
 * Draws a pack's contents, price, saving and time on a template that may lack some of the parts.
 * ShowContents rebuilds the rows from copies of Reward, ShowPrice asks for the store's price and
 * passes the former one on to ShowSaving, and ShowTime feeds the clock. These calls do not depend
 * on one another, so an owner makes those that it needs. Buying is left to the owner, which
 * listens to BuyBtn.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>What a pack holds and costs.</summary>
public sealed class PackBoard : Component
{
    const int Diamonds = (int)EProp.EP_PropDiamonds, Gold = (int)EProp.EP_PropGolds;
    const float RowPitch = 206, PopSeconds = 0.4f, PopDelay = 0.2f, PopGap = 0.07f;

    // From the template
    public SceneObject RewardContent = null!, Reward = null!;
    public Button BuyBtn = null!;
    public Label NowPrice = null!;

    // As far as it shows them. Without a place of their own, diamonds get a row.
    public Label? DiamondTxt, DisCountText, NormalTxt;
    public SceneObject? DiamondNode, DisCount, Normal, LeftTime;
    public Countdown? TimeText;

    public List<SceneObject> Rows { get; } = [];

    public void ShowContents(List<Goods> contents)
    {
        ClearRows();
        var diamonds = contents.Where(static goods => goods.Id == Diamonds).Sum(static goods => goods.Count);
        DiamondTxt?.Text = $"{diamonds}";
        DiamondNode?.Shown = diamonds > 0;
        // Diamonds become a row only if there is no DiamondTxt; otherwise they would appear twice.
        var listed = contents.FindAll(goods => goods.Id != Diamonds || DiamondTxt is null);
        foreach (var (index, goods) in listed.Index())
            AddRow(goods, index, listed.Count);
        // Shrinks the rows to the width of the box but never enlarges them: six rows need 1236, so
        // a box of 618 gives a scale of 0.5. Counting at least one row avoids a division by zero.
        RewardContent.LocalScale = Vector3.One * Math.Min(1, RewardContent.Box!.Size.X / (Math.Max(1, listed.Count) * RowPitch));
    }

    public void ClearRows()
    {
        // Only the copies are in Rows, so the Reward template survives for the next filling.
        Rows.ForEach(static row => row.Destroy());
        Rows.Clear();
    }

    /// <summary>False when the store does not know the product.</summary>
    public bool ShowPrice(string product, int discount)
    {
        PurchaseManager.GetProductPriceAndText(product, out var text, out var price);
        NowPrice.Text = text ?? "…";
        // A product without a price text, or a discount of 0 or less, passes null and so hides the
        // former price and the seal.
        ShowSaving(text is null || discount <= 0 ? null : PackSale.PriceBefore(price, discount), PackSale.DiscountText(discount, gap: "\n"));
        return text is not null;
    }

    /// <summary>Without a former price, neither it nor the seal shows.</summary>
    public void ShowSaving(string? formerPrice, string seal)
    {
        Normal?.Shown = formerPrice is not null;
        DisCount?.Shown = formerPrice is not null;
        NormalTxt?.Text = formerPrice ?? "";
        DisCountText?.Text = seal;
    }

    /// <summary>Null hides the clock.</summary>
    public void ShowTime(Func<double>? secondsLeft, Func<int, string>? write = null)
    {
        LeftTime?.Shown = secondsLeft is not null;
        if (secondsLeft is not null)
            TimeText?.Ask(secondsLeft, write ?? Common.GetActivityRemainTimeTxt);
    }

    void AddRow(Goods goods, int index, int count)
    {
        var row = Reward.Copy(RewardContent);
        row.Name = $"Reward_{index + 1}";
        row.Shown = true;
        // Centres the rows around 0: three stand at -206, 0 and 206, two at -103 and 103.
        row.Box!.Offset = new((index - ((count - 1) / 2f)) * RowPitch, 0);
        row.Child("Icon")!.Get<Image>()!.Sprite = LevelIcons.Prop(goods.Id);
        row.Child("NumTxt")!.Get<Label>()!.Text = goods.Id is Diamonds or Gold ? $"{goods.Count}" : $"x{goods.Count}";
        row.LocalScale = Vector3.Zero;
        // The rows pop up one after another from a scale of zero; the third starts after 0.2 + 2 ×
        // 0.07 = 0.34 seconds.
        row.ScaleTo(1, PopSeconds).Ease(Ease.OutBack).Delay(PopDelay + (PopGap * index));
        Rows.Add(row);
    }
}
