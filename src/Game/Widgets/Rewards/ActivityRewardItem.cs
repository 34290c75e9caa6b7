namespace Tobrellan.Game;

/// <summary>An icon with a plus and its amount.</summary>
public partial class ActivityRewardItem : Component
{
    // From the template
    public Image RewardItemImg = null!;
    public Label RewardCountTxt = null!;

    public int ID;
    public int Count;

    public void FillInfo(int ID, int Count) => (this.ID, this.Count) = (ID, Count);

    public override void OnFirstFrame()
    {
        RewardCountTxt.Text = $"+{Count}";
        RewardItemImg.Sprite = PropIcon.ById(ID, PropIcon.GoldCity);
        RewardItemImg.NativeSize();
    }
}
