using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.ELocalActType;

namespace Tobrellan.Game;

public delegate void CloseDelegate();

/// <summary>A bar that grows with the wins of the day, and a gift after two, five and ten of them.</summary>
public sealed class DayActivityPanel : Component
{
    const int Goal = 10;
    const float GrowSpeed = 0.05f;   // of the bar, a second
    const double AfterGiftSeconds = 1;

    static readonly ELocalDayActReward[] tiers = [ELocalDayActReward.ELDAR_Easy, ELocalDayActReward.ELDAR_Mid, ELocalDayActReward.ELDAR_Diff];

    // From the template
    public Slider mDayActBg = null!;
    public Label Wins = null!;
    public List<Button> Gifts = [];       // for two, five and ten wins
    public List<SceneObject> Taken = [];

    CloseDelegate? callbackClose;
    float shown, aim;
    int wins;

    static LocalActivityManager Activities => PlayerRuntimeData.sLocalActMag;

    /// <summary>Midnight has passed since it was filled.</summary>
    public bool IsOfYesterday => Activities.GetProgress(ELAT_DayAct) < wins;

    public void Init()
    {
        foreach (var (gift, tier) in Gifts.Zip(tiers))
            gift.Click.Add(() => PlayUnlockRoomAnimation((int)tier));
    }

    public void Setup(CloseDelegate listenClose)
    {
        callbackClose ??= listenClose;
        wins = Activities.GetProgress(ELAT_DayAct);
        aim = wins / (float)Goal;
        shown = Activities.Advance ? (wins - 1) / (float)Goal : aim;
        Activities.mIsDayPointAdvance = false;
        Show();
        ShowGifts();
    }

    /// <summary>The last win comes in while the player looks on.</summary>
    public override void OnFrame()
    {
        if (shown >= aim)
            return;
        shown = Math.Min(aim, shown + (GrowSpeed * (float)Clock.Delta));
        Show();
    }

    /// <summary>Grants a gift and tells what was in it. Empty for one that is taken, or still to be won.</summary>
    public static List<Goods> ClaimDayReward(ELocalDayActReward actRewardType)
    {
        if (Activities.GetProgress(ELAT_DayAct) < (int)actRewardType || !Activities.ClaimDayActReward(actRewardType))
            return [];
        var packages = CDManager.Data<ActivityInfoTable>().getRewardPackage(Activities.GetActivityIDFromType(ELAT_DayAct));
        if (packages is not { Count: > 2 })
            return [];
        var gift = PackSale.ContentsOf(packages[Array.IndexOf(tiers, actRewardType)]);
        PackSale.Grant(gift);
        return gift;
    }

    public void PlayUnlockRoomAnimation(int num)
    {
        VoiceManager.PlayTouch(true);
        var gift = ClaimDayReward((ELocalDayActReward)num);
        ShowGifts();
        if (gift.Count > 0)
            Gift.Show(gift, Gifts[Array.IndexOf(tiers, (ELocalDayActReward)num)].Object, look: Array.IndexOf(tiers, (ELocalDayActReward)num), CloseWhenDone);
    }

    // Nothing is left for today.
    void CloseWhenDone()
    {
        if (Taken.TrueForAll(static tick => tick.Shown))
            After(AfterGiftSeconds, onClose);
    }

    public void onClose() => callbackClose?.Invoke();

    void Show()
    {
        mDayActBg.Value = shown;
        Wins.Text = $"{Activities.GetProgress(ELAT_DayAct)}/{Goal}";
    }

    void ShowGifts()
    {
        var taken = Activities.GetIncentive(ELAT_DayAct);
        foreach (var (place, tier) in tiers.Index())
        {
            var isTaken = taken != -1 && (taken & LocalActivityManager.BitOf(tier)) != 0;
            var isReady = Activities.IsDayGiftReady(tier);
            Taken[place].Shown = isTaken;
            Gifts[place].Usable = isReady;
            Gifts[place].Get<Image>()!.Alpha = isTaken ? 0.5f : 1;
            Tweens.Kill(Gifts[place].Object);
            Gifts[place].Object.LocalScale = Vector3.One;
            if (isReady)
                Gifts[place].Object.ScaleTo(1.1f, 0.5).Loops(0, backAndForth: true);
        }
    }
}
