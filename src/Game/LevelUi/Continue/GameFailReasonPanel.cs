/*
 * Shows why a level failed, then runs the callback given to SetCheckResult. That method turns the
 * check result into a FailReason, and SetTargetHighLight rings the object concerned, lets the
 * heroine explain a reason not yet told and sets the timer for Close. With nothing to show, Close
 * runs at once, so the callback follows either way. Open must come before SetCheckResult because
 * it hides the rings and the heroine, and the targets and AbandonPos must be filled in by then.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Points at what went wrong; then the continue offer comes.</summary>
public partial class GameFailReasonPanel : WinBase
{
    const float AboveCustomer = 4.2f;
    const float ShortLook = 2, LongLook = 3, WaveSeconds = 0.9f;

    static readonly Vector2 margin = new(70, 50), usual = new(300, 300), aroundGuest = new(440, 520), downToFace = new(0, -130);
    static readonly Vector2 clock = new(150, 20);   // stands left of the seconds

    public SceneObject? HubTarget;   // the goal's number
    public SceneObject? TimeLimitTarget;
    public SceneObject? IngredientTarget;   // burnt last
    public SceneObject? CustomerTarget;   // walked off last
    public Vector3 AbandonPos;   // where the rule against waste is shown
    public Action? CloseCb;
    /// <summary>
    /// Init copies these into showedFailReasons, which decides what is shown. A reason outside that
    /// list, such as DishLack, goes straight to the callback.
    /// </summary>
    public FailReason[] _showedFailReasons = [FailReason.Abandon, FailReason.Burned, FailReason.TimeOver, FailReason.Angry, FailReason.GoldLack];
    public List<FailReason> showedFailReasons = [];

    // From the template
    public SceneObject Ring = null!;
    public SceneObject BinRing = null!;
    public VezAnimCtrl Heroine = null!;
    public Fader Bubble = null!;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Bottom"));
        showedFailReasons = [.. _showedFailReasons];
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
        Object.ToFront();
        Ring.Shown = BinRing.Shown = Heroine.Object.Shown = Bubble.Object.Shown = false;
    }

    public override void Close()
    {
        base.Close();
        CancelAll();
        Object.Shown = false;
        // The callback is taken out and cleared before it runs, so a second Close can't repeat it,
        // and one that it sets for a new showing is kept.
        var next = CloseCb;
        CloseCb = null;
        next?.Invoke();
    }

    public void SetCheckResult(ECheckResult result, Action completeCb)
    {
        // This must be set first, since Close may run within this same call.
        CloseCb = completeCb;
        // The highlight is tried last because it changes the screen and marks the reason as shown.
        if (ReasonOf(result) is { } reason && showedFailReasons.Contains(reason) && SetTargetHighLight(reason))
            return;
        Close();
    }

    /// <summary>
    /// Running out of customers has no fixed reason; MissedGoal finds which demand was left open.
    /// Results not listed give null, which closes the panel.
    /// </summary>
    static FailReason? ReasonOf(ECheckResult result) => result switch
    {
        ECheckResult.ECR_TimeOverFail => FailReason.TimeOver,
        ECheckResult.ECR_Abandon => FailReason.Abandon,
        ECheckResult.ECR_Burned => FailReason.Burned,
        ECheckResult.ECR_LastCustomer => FailReason.Angry,
        ECheckResult.ECR_CustomerOverFail => MissedGoal(),
        _ => null,
    };

    /// <summary>
    /// The first unmet demand wins: with 180 of 200 gold and 3 of 5 dishes the reason is GoldLack.
    /// A demand of 0 can't be missed by a count that isn't negative. Missed combo gold is reported
    /// as CustomerOver, which has no text of its own.
    /// </summary>
    static FailReason? MissedGoal() => true switch
    {
        _ when PlayerLevelData.GetGameSceneTotalGolds() < GameModeBase.DemandGold => FailReason.GoldLack,
        _ when PlayerLevelData.CurProductCount < GameModeBase.DemandProduct => FailReason.DishLack,
        _ when PlayerLevelData.CurGoodCount < GameModeBase.DemandGood => FailReason.GoodLack,
        _ when PlayerLevelData.CurFurintCount < GameModeBase.DemandFuritCount => FailReason.FruitLack,
        _ when PlayerLevelData.GetGameSceneComboGolds() < GameModeBase.DemandComboGolds => FailReason.CustomerOver,
        _ when PlayerLevelData.CurRainbowHeartCount < GameModeBase.DemandRainbowHeart => FailReason.RainbowHeartLack,
        _ => null,
    };

    /// <summary>Where the ring goes, what the heroine says, and the rule that was broken.</summary>
    (SceneObject? Target, int Text, int Amount, string Rule) LookOf(FailReason reason) => reason switch
    {
        FailReason.Angry => (CustomerTarget, 300022, 0, LevelIcons.NoLostGuest),
        FailReason.Abandon => (null, 300020, 0, LevelIcons.NoTrash),
        FailReason.Burned => (IngredientTarget, 300021, 0, LevelIcons.NoBurn),
        FailReason.TimeOver => (TimeLimitTarget, 300023, 0, ""),
        FailReason.GoldLack => (HubTarget, 300019, GameModeBase.DemandGold, ""),
        FailReason.GoodLack => (HubTarget, 300025, GameModeBase.DemandGood, ""),
        FailReason.DishLack => (HubTarget, 300024, GameModeBase.DemandProduct, ""),
        FailReason.TipLack => (HubTarget, 300041, 0, ""),
        FailReason.FruitLack => (HubTarget, 300039, 0, ""),
        FailReason.DrinkLack => (HubTarget, 300040, 0, ""),
        FailReason.RainbowHeartLack => (HubTarget, 300120, GameModeBase.DemandRainbowHeart, ""),
        _ => (HubTarget, 0, 0, ""),
    };

    /// <summary>False when there is nothing to point at, or the player knows it already.</summary>
    bool SetTargetHighLight(FailReason reason)
    {
        var isKnown = PlayerRuntimeData.GetFailReasonShowed((int)reason);
        // The pattern's "or" belongs to the reason alone, so isKnown applies to all three. A known
        // Abandon, Burned or Angry passes on and is ringed again, without the speech.
        if (isKnown && reason is FailReason.TimeOver or FailReason.GoldLack or FailReason.CustomerOver)
            return false;
        var (target, text, amount, rule) = LookOf(reason);
        // Abandon has no target and uses AbandonPos; any other reason needs a target that still
        // exists.
        if (reason != FailReason.Abandon && target.Live() is null)
            return false;
        // The rings come before Explain, which reads their position to choose the heroine's side.
        PlaceRings(reason, target);
        // Text 0 means that the reason has no words, so only the ring is shown.
        var isTold = !isKnown && text != 0;
        if (isTold)
            Explain(string.Format(LanguageManager.Instance.GetText(text), amount));
        // The flag is set after isKnown was read; set earlier, it would silence the first
        // explanation.
        PlayerRuntimeData.SetFailReasonShowed((int)reason, true);
        ShowRule(rule);
        After(isTold ? LongLook : ShortLook, Close);
        return true;
    }

    /// <summary>For food thrown away the ring is on the bin, and the rule stands by itself.</summary>
    void PlaceRings(FailReason reason, SceneObject? target)
    {
        var isAbandoned = reason == FailReason.Abandon;
        Ring.Position = isAbandoned ? AbandonPos : target!.Position + (reason == FailReason.Angry ? new Vector3(0, AboveCustomer, 0) : default);
        Ring.Child("CircleImg1")!.Shown = isAbandoned;
        var round = Ring.Child("Ring")!;
        round.Shown = !isAbandoned;
        // A lost guest gets a fixed size. A label wider than 1 gets its own size plus the margin,
        // so 120 by 40 becomes 190 by 90; anything else gets 300 by 300.
        round.Box!.Size = reason == FailReason.Angry ? aroundGuest : target.Live()?.Box is { Size.X: > 1 } seen && target!.Get<Label>() is not null ? seen.Size + margin : usual;
        round.Box.Offset = reason == FailReason.Angry ? downToFace : default;
        // The ring grows to take in the clock: 190 by 90 becomes 340 by 110, and the shift of -75
        // puts the extra width on the left, with the right edge unmoved.
        if (reason == FailReason.TimeOver)
            (round.Box.Size, round.Box.Offset) = (round.Box.Size + clock, new(-clock.X / 2, 0));
        Ring.Shown = true;
        if (isAbandoned && World.First<TrashBinContrl>()?.Object is { } bin)
            (BinRing.Position, BinRing.Shown) = (bin.Position, true);
    }

    void Explain(string words)
    {
        var (place, text) = (Heroine.Object.Parent!, Bubble.Child("DialogBGImg/DialogTxt")!);
        text.Get<Label>()!.Text = words;
        // She keeps clear of what she speaks about.
        var side = new Vector3((BinRing.Shown ? BinRing : Ring).Position.X > 0 ? -1 : 1, 1, 1);
        // A ring at x = 3 gives -1 and mirrors both the heroine's holder and the text; at 0 or
        // further left both keep 1.
        place.Parent!.LocalScale = text.LocalScale = side;
        Heroine.Object.Shown = Bubble.Object.Shown = true;
        Heroine.SetFlipX(true);
        Heroine.PlayVezAnim("xinshouyindao_chuxian2", false);
        // The starting place and the clear bubble are set before the tweens: she slides in for 0.3
        // seconds, and only then does the bubble fade in.
        place.LocalPosition = new(1000, 0, 0);
        Bubble.Alpha = 0;
        place.MoveLocalTo(Vector3.Zero, 0.3).OnDone(() => Bubble.FadeTo(1, 0.5));
        // The entrance clip gives way to the normal one after 0.9 seconds, well before the panel
        // closes at 3.
        After(WaveSeconds, PlayGirlNormalAnim);
    }

    public void PlayGirlNormalAnim() => Heroine.PlayVezAnim("xinshouyindao2", true);

    void ShowRule(string rule)
    {
        var icon = Ring.Child("LimitImg")!;
        // The panel is reused, so an icon left from an earlier rule must be hidden when this
        // reason has none.
        icon.Shown = rule != "";
        if (rule == "")
            return;
        var image = icon.Get<Image>()!;
        // Tweens left from an earlier showing would go on changing the scale and tint that are
        // reset below, so they are stopped first.
        Tweens.Kill(icon);
        Tweens.Kill(image);
        (image.Sprite, image.Tint) = (LevelIcons.Load(rule), Color.White);
        icon.LocalScale = new(1.3f);
        // The icon stands still for a second, then grows from 1.3 to 2.5 while it fades out.
        icon.ScaleTo(2.5f, 2).Delay(1);
        image.FadeTo(0, 2.5).Delay(1);
    }
}
