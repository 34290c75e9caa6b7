/*
 * Rings the thing that lost the level, for two or three seconds, and then hands control on. The
 * caller fills in the targets and AbandonPos, and calls SetCheckResult after Open, since Open
 * hides the rings, the heroine and the bubble. SetCheckResult turns the result into a reason,
 * LookOf gives the target and the words, and SetTargetHighLight shows them and sets the timer for
 * Close. When there is nothing to show, Close comes at once; either way CloseCb is what continues
 * the game. What the player has already been shown is kept in PlayerRuntimeData.
 */
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Points at what went wrong; then the continue offer comes.</summary>
public partial class GameFailReasonPanel : WinBase
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/LimitIcon/";
    /// <summary>
    /// Added to the customer's Y, so the ring sits above the target's own position.
    /// </summary>
    const float AboveCustomer = 4.2f;
    const float ShortLook = 2, LongLook = 3;

    /// <summary>
    /// A target of 200 by 100 gets a ring of 270 by 150. The fixed size serves targets without a
    /// box or with a width of 1 or less.
    /// </summary>
    static readonly Vector2 margin = new(70, 50), usual = new(240, 240);

    public SceneObject? HubTarget;   // the goal's number
    public SceneObject? TimeLimitTarget;
    public SceneObject? IngredientTarget;   // burnt last
    public SceneObject? CustomerTarget;   // walked off last
    public Vector3 AbandonPos;   // the bin
    public Action? CloseCb;
    /// <summary>
    /// The reasons that get a ring. Init copies them into showedFailReasons, the list that is
    /// really asked, so changes made here after Init have no effect. DishLack, for example, is
    /// found by MissedGoal but is not listed, and so closes the panel straight away.
    /// </summary>
    public FailReason[] _showedFailReasons = [FailReason.Abandon, FailReason.Burned, FailReason.TimeOver, FailReason.Angry, FailReason.GoldLack];
    public List<FailReason> showedFailReasons = [];

    SceneObject? ring, binRing, heroine, heroinePlace, bubble;

    public override void Init()
    {
        base.Init();
        Object.SetParent(World.Tagged("UICanvas")?.Child("Bottom"));
        ring = Child("Circle1");
        binRing = Child("Circle2");
        heroinePlace = Child("TopPos/GirlPos");
        heroine = heroinePlace?.Child("GirlAnim");
        bubble = Child("TopPos/BubbleDialog");
        showedFailReasons = [.. _showedFailReasons];
    }

    public override void Open()
    {
        base.Open();
        Object.Shown = true;
        Show(ring, false);
        Show(binRing, false);
        Show(heroine, false);
        Show(bubble, false);
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
        // Taken out and cleared before the call, so a second Close does not run it again, and the
        // callback may set a new one.
        var next = CloseCb;
        CloseCb = null;
        next?.Invoke();
    }

    public void SetCheckResult(ECheckResult result, Action completeCb)
    {
        CloseCb = completeCb;
        // The highlight comes last in the condition because it already changes the screen; it must
        // not run for a reason that is not listed.
        if (ReasonOf(result) is { } reason && showedFailReasons.Contains(reason) && SetTargetHighLight(reason))
            return;
        Close();
    }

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
    /// The order decides when several goals are missed: with 80 of 100 gold and 3 of 5 dishes, gold
    /// alone is reported. Null means that these goals are met, and the panel closes without a ring.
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
        FailReason.Angry => (CustomerTarget, 300022, 0, "bunengshiquguke"),
        FailReason.Abandon => (null, 300020, 0, "bunengrengdiao"),
        FailReason.Burned => (IngredientTarget, 300021, 0, "bunengzuohu"),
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
        // Read before the flag is set further down, or the first showing would already count as
        // known.
        var isKnown = PlayerRuntimeData.GetFailReasonShowed((int)reason);
        // These three are pointed at once and then skipped; the other reasons keep their ring and
        // lose the words.
        if (ring is null || (isKnown && reason is FailReason.TimeOver or FailReason.GoldLack or FailReason.CustomerOver))
            return false;
        var (target, text, amount, rule) = LookOf(reason);
        // A thrown-away dish has no object to point at, just the position in AbandonPos; the rest
        // need a target that still exists.
        if (reason != FailReason.Abandon && target.Live() is null)
            return false;
        ring.Position = reason == FailReason.Abandon ? AbandonPos : target!.Position + (reason == FailReason.Angry ? new Vector3(0, AboveCustomer, 0) : default);
        if (ring.Child("Ring")?.Box is { } round)
            round.Size = target.Live()?.Box is { } seen && seen.Size.X > 1 ? seen.Size + margin : usual;
        Show(ring.Child("CircleImg1"), reason == FailReason.Abandon);
        Show(ring, true);
        if (reason == FailReason.Abandon)
            RingBin();
        // CustomerOver has no text of its own in LookOf, so it gets the ring without the heroine.
        var isTold = !isKnown && text != 0;
        // Texts without a placeholder ignore the amount, so the zeros from LookOf do no harm
        // there.
        if (isTold)
            Explain(string.Format(LanguageManager.Instance.GetText(text), amount));
        PlayerRuntimeData.SetFailReasonShowed((int)reason, true);
        ShowRule(rule);
        // Three seconds when there is something to read, two for the ring alone. Close then runs
        // the callback.
        After(isTold ? LongLook : ShortLook, Close);
        return true;
    }

    void RingBin()
    {
        // The bin is looked up by its path in the scene; without it the second ring stays hidden,
        // as Open left it.
        if (binRing is null || World.Find("WorkTable_top_canvas/Container/apparatus_trash") is not { } bin)
            return;
        binRing.Position = bin.Position;
        binRing.Shown = true;
    }

    void Explain(string words)
    {
        if (heroine is null || heroinePlace is null || bubble is null)
            return;
        if (bubble.GetBelow<Label>(true) is { } text)
            text.Text = words;
        Show(heroine, true);
        Show(bubble, true);
        // Her entrance hands over to PlayGirlNormalAnim when it ends.
        heroine.Get<Rig>()?.Play("xinshouyindao_chuxian2", 1, PlayGirlNormalAnim);
        heroinePlace.LocalPosition = new(1000, 0, 0);
        if (bubble.Get<Fader>() is not { } fader)
            return;
        // The bubble stays transparent until she has slid in, then fades in: 0.3 and 0.5 seconds,
        // so it is fully there 0.8 seconds into the three.
        fader.Alpha = 0;
        heroinePlace.MoveLocalTo(Vector3.Zero, 0.3).OnDone(() => fader.FadeTo(1, 0.5));
    }

    public void PlayGirlNormalAnim() => heroine?.Get<Rig>()?.Play("xinshouyindao2", 0);

    void ShowRule(string rule)
    {
        if (ring?.Child("LimitImg") is not { } icon || icon.Get<Image>() is not { } image)
            return;
        // Reasons without a rule also come through here, so that a picture from an earlier reason
        // does not stay.
        icon.Shown = rule != "";
        if (rule == "")
            return;
        image.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}{rule}.png");
        // Alpha and scale are set anew because the tweens below leave them changed. The picture
        // then stands still for a second before it grows and fades.
        image.Alpha = 1;
        icon.LocalScale = Vector3.One * 1.3f;
        icon.ScaleTo(2.5f, 2).Delay(1);
        image.FadeTo(0, 2.5).Delay(1);
    }

    static void Show(SceneObject? part, bool on)
    {
        if (part is not null)
            part.Shown = on;
    }
}
