/*
 * Binds one slot of the unlock dialog to its button, price, lid and reward, and switches them
 * between covered and uncovered. The children are looked up by name during construction, so a slot
 * must contain them. The dialog calls Cover when it lays the table, ShowCost at each refresh, and
 * Uncover once a reward is given.
 */
namespace Tobrellan.Game;

/// <summary>One covered dish, with the button that lifts its lid.</summary>
public sealed class RewardDishItem(SceneObject slot)
{
    public readonly SceneObject self = slot;
    public readonly Button DoBtn = slot.Child("DoBtn")!.Get<Button>()!;
    public readonly Image costImg = slot.Child("DoBtn/content/Image")!.Get<Image>()!;
    public readonly Label costTxt = slot.Child("DoBtn/content/txt")!.Get<Label>()!;
    public readonly SceneObject rewardTrans = slot.Child("rewardItem")!;
    public readonly Image rewardImg = slot.Child("rewardItem/img")!.Get<Image>()!;
    public readonly Label rewardTxt = slot.Child("rewardItem/txt")!.Get<Label>()!;
    public readonly SceneObject underTrans = slot.Child("under")!;
    public readonly SceneObject upperTrans = slot.Child("upper")!;
    bool isReceived;

    public bool IsReceived
    {
        get => isReceived;
        // Storing the flag also greys or frees the button, so the two change together here.
        set => SetDoBtnGray(isReceived = value);
    }

    /// <summary>A grey button takes no taps.</summary>
    public void SetDoBtnGray(bool gray)
    {
        DoBtn.Usable = !gray;
        costTxt.Get<BtnTxtAddShadowOutline>()?.SetNewBtnColor(gray ? BtnColorType.Grey : BtnColorType.Green);
    }

    public void ShowCost(Sprite? icon, string words)
    {
        costImg.Object.Shown = icon is not null;
        costImg.Sprite = icon;
        // Must follow the new sprite, from which the size is taken.
        costImg.NativeSize();
        costTxt.Text = words;
    }

    public void Cover()
    {
        IsReceived = false;
        (underTrans.Shown, upperTrans.Shown, rewardTrans.Shown) = (true, true, false);
    }

    /// <summary>
    /// Only the lid goes; the plate under it stays shown.
    /// </summary>
    public void Uncover(AdvertisingData.RewardInfo reward)
    {
        rewardTxt.Text = $"{reward.itemCount}";
        rewardImg.Sprite = MapTemplates.PropIcon($"prop_{reward.itemID}");
        (upperTrans.Shown, rewardTrans.Shown) = (false, true);
    }
}
