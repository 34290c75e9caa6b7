/*
 * Flies a pooled icon to a goal on the screen. FillInfo stores the order and starts PlayAnimation,
 * which hangs the icon on the target and lets it pulse; Fly then moves it, and Arrive tells the
 * caller, plays sparks and has everything recycled a second later. With doubled gold a coin and a
 * badge come first, the guide may hold the flight back, and X2ChangeGold sends a copy after it.
 * Each stage is started by the end of the one before.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A coin, like or dish on its way to the level's goal. While gold counts double, a second one follows it.</summary>
public class LevelDemandFlyItem : Component
{
    const string Trails = "Assets/GameSceneCommon/Prefab/TailAndStar_";
    const string Coin = "Assets/Common/Prefab/Customers/GoldCoin.prefab";

    public DemondType Type;
    public SceneObject? TargetTransform;
    public Image Img = null!;   // from the template
    public Image Badge = null!;
    public float DurationTime;
    public float DelayTime;
    public Action? endCallback;
    public SceneObject? parentTra;   // where it was paid
    public SceneObject? Item;        // the coin that shows the doubling
    public SceneObject? flyPsGo;
    public SceneObject? hudPs;
    public List<Particles> particleSystems = [];

    /// <summary>
    /// A fifth of the delay. Without doubling, growing and three pulses take four beats, and the
    /// move starts 0.2 seconds later: a delay of 1 gives beats of 0.2 and a start at 0.8 + 0.2 = 1
    /// second.
    /// </summary>
    float Beat => DelayTime / 5;

    static bool IsDoubled => PropManager.IsUseDoubleGolds && GameModeBase.LevelInfo is { goals.gold: > 0 };

    public void FillInfo(DemondType type, Sprite? flySpr, SceneObject? targetTrans, float duration, float delay, Action? endCb, SceneObject? parent, bool RestScale)
    {
        (Type, TargetTransform, DurationTime, DelayTime, endCallback, parentTra) = (type, targetTrans, duration, delay, endCb, parent);
        Img.Sprite = flySpr;
        PlayAnimation(RestScale);
    }

    public void PlayAnimation(bool RestScale)
    {
        // Must come before the flight, because Fly aims at local zero, which means the target only
        // while the item hangs below it.
        HangOnTarget();
        Object.Shown = true;
        ShowTrail();
        if (RestScale)
            Object.LocalScale = Vector3.One;
        if (IsDoubled)
            ShowDoubling();
        else
            Object.ScaleTo(1.2f, Beat).OnDone(PulseAndFly);
    }

    void HangOnTarget()
    {
        if (TargetTransform.Live() is { } target)
            Object.SetParent(target, keepWorld: true);
    }

    void ShowTrail()
    {
        var colour = Type switch
        {
            DemondType.Gold or DemondType.Tips or DemondType.Dombo => "Yellow",
            DemondType.Fruit => "",
            _ => "White",
        };
        // Loaded once, then kept with the item when it is recycled. Without such an asset the item
        // flies with no trail.
        if (flyPsGo == null && AssetsManager.CheckAssetExist($"{Trails}{colour}.prefab"))
            flyPsGo = AssetsManager.LoadInstance($"{Trails}{colour}.prefab", Object);
        if (flyPsGo.Live() is { } trail)
            trail.Shown = true;
    }

    void PulseAndFly() => Tweens.Steps(Object, () => Fly(Img, Arrive), (0.85f, Beat), (1.2f, Beat), (0.9f, Beat));

    void Fly(Image icon, Action arrived)
    {
        icon.Object.ScaleTo(1, Beat);
        // Ends together with the move: with a duration of 0.6, the fade runs from 0.7 to 0.8
        // seconds and the move from 0.2 to 0.8.
        icon.FadeTo(0, 0.1).Delay(DurationTime + 0.1);
        icon.Object.MoveLocalTo(Vector3.Zero, DurationTime).Delay(0.2).OnDone(arrived);
    }

    void Arrive()
    {
        endCallback?.Invoke();
        Item.Live()?.Destroy();
        Sparkle();
        // Leaves the sparks a second to play before they and this item go back to the pool.
        After(1, nameof(RecyleHudPs));
    }

    void Sparkle()
    {
        if (TargetTransform.Live()?.Child("HudPs") is not { } sparks)
            return;
        hudPs = PoolTools.GetObj(sparks);
        hudPs.SetParent(TargetTransform);
        (hudPs.LocalPosition, hudPs.LocalScale) = (Vector3.Zero, Vector3.One);
        particleSystems.Clear();
        hudPs.AllBelow(particleSystems);
        foreach (var effect in particleSystems)
            effect.Play();
    }

    public void RecyleHudPs()
    {
        if (hudPs.Live() is { } sparks)
            PoolTools.RecycleObj(sparks);
        hudPs = null;
        // A trail left on would draw a line from here to the next payment.
        if (flyPsGo.Live() is { } trail)
            trail.Shown = false;
        // The next user of this pooled object gets it as it is left here, so the fades of Fly and
        // X2ChangeGold are undone.
        Badge.Object.Shown = false;
        Badge.Tint = Color.White;
        Badge.Alpha = Img.Alpha = 1;
        PoolTools.RecycleObj(Object);
    }

    // Double gold

    void ShowDoubling()
    {
        Badge.Object.Shown = true;
        Object.LocalScale = Vector3.Zero;
        if ((Item = AssetsManager.LoadInstance(Coin, Object.Parent)) is { } coin)
            coin.Position = (parentTra.Live() ?? Object).Position;
        Object.ScaleTo(1.2f, Beat).Delay(0.35).OnDone(WaitForTutorial);
    }

    void WaitForTutorial()
    {
        var guide = BeginnerGuideManager.Instance;
        // If the guide is highlighting this very object, the flight is left to the callback given
        // here; otherwise FlyTwice is called directly below.
        guide.CheckTutorial(TriggerType.OrganicFoodActive, null, Object, FlyTwice);
        if (guide.IsOptTutorialOpen(TriggerType.OrganicFoodActive) && guide.CurHighLightGo == Object)
            HangOnTarget();
        else
            FlyTwice();
    }

    void FlyTwice()
    {
        PulseAndFly();
        Run(X2ChangeGold(Badge.Object));
    }

    public IEnumerator<Wait> X2ChangeGold(SceneObject x2Trans)
    {
        yield return Wait.Seconds(0.25);
        var twin = Object.Copy(Object.Parent).Get<LevelDemandFlyItem>()!;
        twin.Badge.Object.Shown = false;
        // The copy is destroyed, not recycled, and doesn't pass through Arrive, so endCallback
        // runs once for both coins.
        twin.Object.ScaleTo(1, Beat).Delay(0.2).OnDone(() => Fly(twin.Img, twin.Object.Destroy));
        yield return Wait.Seconds(0.15);
        Badge.FadeTo(0, 0.17);
    }
}
