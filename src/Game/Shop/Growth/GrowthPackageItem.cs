/*
 * Draws one day's tile from the data manager's entry, which it looks up afresh each time because
 * the dictionary is rebuilt after a claim. RefreshToday sets the still state, and SignIn plays the
 * tick's animation on top of it.
 */
namespace Tobrellan.Game;

/// <summary>One day of the growth package.</summary>
public class GrowthPackageItem : Component
{
    const int DayText = 200752;

    // From the template
    public SceneObject ItemRedBg = null!, ItemYellowBg = null!, GreyMask = null!;
    public Image ReceivedImage = null!;
    public Label DiamondAmountText = null!, DailyText = null!;

    int day;

    GPDailyReward Reward => GrowthPackageDataMgr.Instance.DailyRewardsDic.GetValueOrDefault(day);

    public void FillInfo(int rewardId, int day, int today)
    {
        // This is the key Reward looks up, so it must be set before the amount is read below.
        this.day = rewardId;
        DailyText.Text = Words.Of(DayText, day);
        DiamondAmountText.Text = $"x {Reward.amount}";
        RefreshToday(today);
    }

    public void RefreshToday(int today)
    {
        Tweens.Kill(ReceivedImage);
        (ItemRedBg.Shown, ItemYellowBg.Shown) = (day != today, day == today);
        GreyMask.Shown = Reward.isReceived || day < today;
        (ReceivedImage.Object.Shown, ReceivedImage.Fill) = (Reward.isReceived, 1);
    }

    public void SignIn(int today)
    {
        // Refreshing first stops an old tween and sets the fill to 1; the animation then starts it
        // again from 0.
        RefreshToday(today);
        if (day == today)
            ReceiveAnimation();
    }

    public void ReceiveAnimation()
    {
        ReceivedImage.Fill = 0;
        ReceivedImage.FillTo(1, 0.3).Delay(0.3);
    }
}
