/*
 * Listens for four UI messages: Show and Hide slide the pig in and out, Full plays its full state,
 * and Fixed makes a deposit. Fixed saves the new stock at once, while the label still shows
 * stockTemp. The diamonds fly first, then ShowLimitItem brings up the numbers, and CountUp runs
 * the label from stockTemp to the saved stock. StockStatus finally brings every part in line with
 * what is saved.
 */
using Tobrellan.Game.ActivityForPiggyBank;

namespace Tobrellan.Game;

/// <summary>The pig beside the prizes of a win. It takes the deposit, and then lets it fly in.</summary>
public class ActivityForPiggyBankClose : Component
{
    /// <summary>
    /// The method's name completes the message's name, so renaming Show, Hide, Full or Fixed also
    /// renames the message that senders must use.
    /// </summary>
    const string Message = "ActivityForPiggyBankClose_";
    const string statusPopAward = "pop_award", statusIdleAward = "idle_award", statusIdleNormal = "idle_normal";
    const float flyTime = 1.3f, FlightGap = 0.15f;
    const int ClinkSound = 1108;

    /// <summary>
    /// Heights above the start at the points between start and end of a flight.
    /// </summary>
    static readonly float[] arc = [1.5f, 2.3f, 2.8f, 3];

    // From the template
    public SceneObject statusTra = null!, diamondPos = null!, Item = null!;
    public SceneObject limitTrans = null!, stockUndoneTra = null!, stockFinishTra = null!;
    public Label rateTxt = null!, additionTxt = null!, limitText = null!;
    public Rig statusSpi = null!;

    float normalPosX;
    /// <summary>
    /// Read once in OnCreate, before any deposit. A deposit that fills the bank is therefore still
    /// counted up; only a bank that was full from the start skips it.
    /// </summary>
    bool isMax;
    /// <summary>
    /// The number on the label, which lags behind the saved stock until the count is done.
    /// </summary>
    int stockTemp;

    static ActivityForPiggyBankManager Bank => ActivityForPiggyBankManager.Instance;
    static MessageManager Messages => MessageManager.Instance;

    float HiddenX => normalPosX + Object.Box!.Size.X;

    public override void OnCreate()
    {
        // The resting place must be read before the pig is moved, because HiddenX is reckoned from
        // it.
        normalPosX = statusTra.Box!.Offset.X;
        statusTra.Box.Offset = statusTra.Box.Offset with { X = HiddenX };
        Messages.RegisterMessage("UI", Message + nameof(Show), Show);
        Messages.RegisterMessage("UI", Message + nameof(Hide), Hide);
        Messages.RegisterMessage("UI", Message + nameof(Full), Full);
        Messages.RegisterMessage<SceneObject, int>("UI", Message + nameof(Fixed), Fixed);
        // Both labels start at nothing, and ShowLimitItem lets them grow.
        limitTrans.LocalScale = additionTxt.Object.LocalScale = Vector3.Zero;
        isMax = Bank.GetPiggyBankIsFull();
        StockStatus();
        statusSpi.Play(statusIdleNormal);
    }

    public override void OnDestroy()
    {
        Messages.RemoveMessage("UI", Message + nameof(Show), Show);
        Messages.RemoveMessage("UI", Message + nameof(Hide), Hide);
        Messages.RemoveMessage("UI", Message + nameof(Full), Full);
        Messages.RemoveMessage<SceneObject, int>("UI", Message + nameof(Fixed), Fixed);
    }

    public void Show()
    {
        rateTxt.Text = $"x{Bank.GetPiggyBankRate()}";
        statusTra.OffsetXTo(normalPosX, 0.5).Ease(Ease.OutBack).Delay(0.5);
    }

    public void Hide()
    {
        // Show waits half a second before it moves; without this, a quick Hide would be undone by
        // the slide still pending.
        Tweens.Kill(statusTra);
        statusTra.OffsetXTo(HiddenX, 0.5).Ease(Ease.OutBack);
    }

    public void Full()
    {
        statusSpi.Play(statusIdleAward);
        ShowLimitItem();
    }

    public void Fixed(SceneObject anchor, int diamonds)
    {
        additionTxt.Text = $"+{diamonds}";
        // Has to come before the deposit: it adds the diamonds to the present stock itself, and
        // would otherwise count them twice.
        Bank.SetPiggyBankRemoteConfigReached(diamonds);
        Bank.CreatPiggyBankAddition(diamonds);
        var flights = Rand.Int(3, 5);
        for (var i = 0; i < flights; i++)
            Fly(anchor.Position, i);
        // For 4 flights this is 4 * 0.15 + 1.3 = 1.9 seconds. The last one starts at 0.45 and
        // lands at 1.75, so the numbers follow one gap later.
        After((flights * FlightGap) + flyTime, ShowLimitItem);
    }

    public void ShowLimitItem()
    {
        var steps = Tweens.Line(limitTrans).Then(limitTrans.ScaleTo(1, 0.2));
        if (isMax)
            return;
        var added = additionTxt.Object;
        // The added amount grows, rests, then shrinks while it moves to the height of the stock
        // label, as if it went into it; only then does the count begin.
        steps.Then(added.ScaleTo(1, 0.3)).Wait(0.3).Then(added.ScaleTo(0, 0.3)).With(added.OffsetYTo(limitTrans.Box!.Offset.Y, 0.3)).OnDone(CountUp);
    }

    public void StockUpdate(int value)
    {
        // A repeated value gives no new bounce. The bounce before is killed so that two never work
        // on the same scale.
        if (value == stockTemp)
            return;
        (stockTemp, limitText.Text) = (value, $"{value}");
        Tweens.Kill(limitText.Object);
        Tweens.Steps(limitText.Object, done: null, (1.3f, 0.1f), (0.8f, 0.05f), (1, 0.025f));
    }

    public void StockStatus()
    {
        stockTemp = PlayerRuntimeData.GetPiggyBankStock();
        stockFinishTra.Shown = Bank.GetPiggyBankIsFull();
        stockUndoneTra.Shown = !stockFinishTra.Shown;
        limitText.Text = $"{stockTemp}";
        // Tiers beyond the last skin share that skin.
        statusSpi.Skin = $"tier{Math.Min(Bank.TierOf(stockTemp), ActivityForPiggyBankPanel.FullTier)}";
    }

    void CountUp() => limitText.Get<JumpNumberText>()!.ChangeTargetWithAnim(stockTemp, PlayerRuntimeData.GetPiggyBankStock(), StockUpdate, StockStatus);

    void Fly(Vector3 start, int number)
    {
        // Not below the pig, which may still be sliding in.
        var diamond = Item.Copy(Object);
        (diamond.Shown, diamond.Position, diamond.LocalScale) = (true, start, Vector3.Zero);
        // The pig may still be on its way, so the part of the slide that remains is taken off. The
        // diamond then aims at where the pig will rest: 200 steps to go at 0.01 units each move
        // the target 2 units left.
        var end = diamondPos.Position - new Vector3((statusTra.Box!.Offset.X - normalPosX) * UnitsPerStep, 0, 0);
        var delay = number * FlightGap;
        // The four heights divide the way into fifths. From x 0 to 10 the points lie at 2, 4, 6
        // and 8, raised by 1.5, 2.3, 2.8 and 3, and then comes the end itself.
        Vector3[] way = [.. arc.Select((height, i) => start + new Vector3((end.X - start.X) * (i + 1) / (arc.Length + 1), height, 0)), end];
        diamond.ScaleTo(1, 0.4).Ease(Ease.OutBack).Delay(delay + 0.2);
        diamond.FollowPath(way, flyTime).Ease(Ease.InCubic).Delay(delay).OnDone(() => Land(diamond, isFirst: number == 0));
    }

    /// <summary>
    /// World units in one step of the local scale: if one world unit spans 100 local steps, this is
    /// 0.01.
    /// </summary>
    float UnitsPerStep => 1 / (Object.FromWorldPoint(Vector3.UnitX).X - Object.FromWorldPoint(Vector3.Zero).X);

    void Land(SceneObject diamond, bool isFirst)
    {
        diamond.Destroy();
        statusSpi.Play(statusPopAward, times: 1, done: () => statusSpi.Play(statusIdleAward));
        // Every landing replays the pig's reaction, but only the first one clinks.
        if (isFirst)
            VoiceManager.PlaySound(ClinkSound, IsLoop: false);
    }
}
