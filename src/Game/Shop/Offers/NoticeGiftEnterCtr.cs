namespace Tobrellan.Game;

/// <summary>Writes the special offer's worth on its button in the hub.</summary>
public class NoticeGiftEnterCtr : Component
{
    // From the template
    public Label TextDiscount = null!;

    int gear = int.MinValue;

    public override void OnFrame()
    {
        if (gear == PlayerRuntimeData.GetNotictGiftPackGear())
            return;
        gear = PlayerRuntimeData.GetNotictGiftPackGear();
        TextDiscount.Text = NoticeGiftPackItem.GetDiscountText();
    }
}
