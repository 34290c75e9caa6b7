namespace Tobrellan.Game;

/// <summary>Sells the pass of a festival with one restaurant. Each festival states what comes with it.</summary>
public abstract class FestivalVipPanel : ActivityMapVipPanel
{
    protected virtual int Discount => 75;

    /// <summary>A thing that comes with the pass, beside its portrait.</summary>
    protected virtual int Gift => -1;

    protected abstract int[] StepsThatShowRow { get; }

    protected override double Interval => 0.1;

    /// <summary>Tells the player's guild.</summary>
    protected abstract void TellGuild();

    protected override void Fill()
    {
        base.Fill();
        foreach (var title in restaurantTitles)
            title.Text = StreetNames.Of(Festival.GetFestivalID());
    }

    public override void SetProductPrice()
    {
        saleLeftTimeGo?.Shown = false;
        ShowPrice(Discount);
    }

    protected override void BoughtRewardInit()
    {
        Grant(avaterId, Gift);   // what lies in a bubble on the map would go with the festival
        (ActivitySceneManager.instance.Live() as FestivalMapSceneManager)?.MapVipBubble.Live()?.CheckRefresh();
    }

    /// <summary>Begins at the level after the last one that has paid.</summary>
    public override void ShowLastClaimedLevel() =>
        levels.Centre(Enumerable.Range(1, Math.Max(0, passedMaxLevel)).LastOrDefault(static level => Festival.CheckActivityRestaurantVipReceived(level, -1)), false);

    protected override void ReportPurchase() => TellGuild();

    protected override void TellTheMap() { }

    protected override void ShowRowInLesson()
    {
        if (!BeginnerGuideManager.IsTutorialOpening || !StepsThatShowRow.Contains(BeginnerGuideManager.Instance.CurrentID))
            return;
        BeginnerGuideManager.Instance.NextHighLightGo = levels.Object;
        ShowTutorialAni_2();
    }

    /// <summary>A lesson goes on when the panel closes.</summary>
    public virtual void SetCloseAction(Action? cb) => closeAction += cb;
}
