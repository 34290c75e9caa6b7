/*
 * Plays the level's small visual effects: combo labels, the gold they send off, a drink icon and
 * the bounce of tapped objects. ComboAnimationHandle gets a label from GetNewCombo, fills in the
 * gold won since the last one, puts it in place and hands it to StartComboAnim, which animates it
 * and has FadeCombo destroy it. ShowFullCombo does the same for a full combo announced by
 * ComboInfoTable.IsMaxCombo, with a detour for the guide. LastComboGolds carries over from label
 * to label, so the gold shown is a difference.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Combo labels, flying gold, and the squash of whatever is tapped.
public partial class GameLogicManager
{
    const int fullCombo = ComboInfoTable.MaxUnInterruptedComboCount;

    /// <summary>
    /// Factors of the normal scale, run in order at 0.05 seconds each. The last pair must stay at
    /// 1, or a tap would leave the object deformed.
    /// </summary>
    static readonly (float Width, float Height)[] squash = [(1.07f, 0.93f), (0.95f, 1.05f), (1.02f, 0.98f), (1, 1)];

    public static Tween? ComboTutorialTweener;
    public int LastComboGolds;

    public void ComboAnimationHandle(SceneObject TTrans)
    {
        // In front of the guest: over the bubble it would hide what is still wanted.
        var place = TTrans.GetAbove<Customer>()?.Object.Position ?? TTrans.Position - new Vector3(0, 0.5f, 0);
        if (ComboInfoTable.CurCombo is >= ComboInfoTable.MinUnInterruptedComboCount and <= fullCombo)
        {
            if (GetNewCombo(TTrans.Parent!.Position, ComboInfoTable.CurCombo) is not { } label)
                return;
            if (PlayerLevelData.CurComboGolds > LastComboGolds)
                ShowComboGold(label);
            // This label already shows the full combo; a flag left standing would bring up
            // ShowFullCombo on a later call.
            if (ComboInfoTable.CurCombo == fullCombo)
                ComboInfoTable.IsMaxCombo = false;
            // Parent and place come before StartComboAnim, which reads the local position to find
            // where the rise ends.
            label.SetParent(TTrans.Parent, keepWorld: true);
            label.Position = place;
            StartComboAnim(label, 0.2f);
            PlayComboGoldFlyAnim(label);
        }
        else if (ComboInfoTable.IsMaxCombo)
        {
            ComboInfoTable.IsMaxCombo = false;
            if (GetNewCombo(TTrans.Parent!.Position, fullCombo) is { } label)
                ShowFullCombo(label, TTrans, place);
        }
    }

    void ShowFullCombo(SceneObject label, SceneObject icon, Vector3 place)
    {
        var scale = label.Child("correctScale")!;
        Show(scale, "NormalPs", true);
        Show(scale, "MagicBuffBlue", false);
        ShowComboGold(label);
        if (scale.Child("ComboGolds") is { } gold)
            gold.LocalPosition = gold.LocalPosition with { Y = -65 };
        label.Position = place;
        label.SetParent(icon.Parent, keepWorld: true);

        var guide = BeginnerGuideManager.Instance;
        guide.CheckTutorial(TriggerType.FirstMaxCombo, null, scale, () => StartComboAnim(label, 0), null);
        // While this guide step is open the label hangs free at full size, and its animation is
        // left to the callback given to CheckTutorial. Starting it here as well would fade the
        // label during the step.
        if (BeginnerGuideManager.IsTutorialOpening && guide.CurrentID == 2145)
        {
            label.SetParent(null, keepWorld: true);
            label.LocalScale = Vector3.One;
        }
        else
        {
            StartComboAnim(label, 0.2f);
        }
        PlayComboGoldFlyAnim(label);
    }

    static void Show(SceneObject parent, string child, bool shown)
    {
        if (parent.Child(child) is { } found)
            found.Shown = shown;
    }

    void ShowComboGold(SceneObject label)
    {
        if (label.Child("correctScale/ComboGolds") is not { } gold)
            return;
        gold.Shown = true;
        // With 12 golds now and 7 at the last label, this reads +5.
        if (gold.Child("comboGoldsNumTxt")?.Get<Label>() is { } number)
            number.Text = "+" + (PlayerLevelData.CurComboGolds - LastComboGolds);
        if (gold.Child("Image")?.Get<Image>() is { } icon)
            icon.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/RoomTarget/{GameModeBase.LevelInfo?.cityId}.png");
        LastComboGolds = PlayerLevelData.CurComboGolds;
    }

    public SceneObject? GetNewCombo(Vector3 tmpPos, int curCombo)
    {
        if (AssetsManager.LoadInstance("Assets/Common/Prefab/Customers/combo.prefab") is not { } label)
            return null;
        label.Position = curCombo == fullCombo ? tmpPos : tmpPos + Vector3.UnitY;
        var scale = label.Child("correctScale")!;
        var frozen = PropManager.IsUseFreezeCombo;
        Show(scale, frozen ? "FreezePs" : "NormalPs", true);
        if (scale.Get<Image>() is { } picture)
        {
            // Combo 3 under a freeze gives combo_03_Freeze.png.
            picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/Combo/Textures/combo_0{curCombo}{(frozen ? "_Freeze" : "")}.png");
            picture.NativeSize();
        }
        return label;
    }

    public void StartComboAnim(SceneObject TmpCombo, float delay)
    {
        if (TmpCombo == null)
            return;
        var end = TmpCombo.LocalPosition + Vector3.UnitY;
        if (delay != 0)
            TmpCombo.LocalScale = Vector3.Zero;
        // With a delay of 0.2 a label that has a Fader lasts 2.5 seconds: 0.2 waiting, 0.3
        // growing, 1.2 rising while it shakes, and 0.8 fading.
        TmpCombo.ScaleTo(1, 0.3).Ease(Ease.InBack).Delay(delay).OnDone(() =>
        {
            TmpCombo.ShakeScale(0.2f, 1.2, swings: 5);
            ComboTutorialTweener = TmpCombo.MoveLocalTo(end, 1.2).Ease(Ease.OutCubic).OnDone(() => FadeCombo(TmpCombo));
        });
    }

    static void FadeCombo(SceneObject label)
    {
        if (label.Child("correctScale")?.Get<Fader>() is { } all)
            all.FadeTo(0, 0.8).OnDone(label.Destroy);
        else
            label.Destroy();
    }

    public void PlayComboGoldFlyAnim(SceneObject from)
    {
        if (GameModeBase.LevelGoal != GoalType.ForComboGolds)
            return;
        DemandFlight.Start(DemondType.Gold, from.Position, passed: from, resetScale: true);
    }

    public void DrinkAnimationHandle(SceneObject TTrans)
    {
        var drink = new SceneObject("tmpDrink") { Position = TTrans.Position };
        var picture = drink.Add<SceneSprite>();
        picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas("UI/Combo/fruit1");
        picture.Layer = "DmUILayer";
        picture.Order = 30;
        drink.MoveTo(drink.Position + Vector3.UnitY, 2);
        // Half a second of waiting and 1.5 of fading end together with the 2-second rise, so the
        // icon is gone just as it stops.
        picture.FadeTo(0, 1.5).Delay(0.5).OnDone(drink.Destroy);
    }

    public void PlayTapAnimation(SceneObject? Trans) => PlayElasticAnimation(Trans);

    /// <summary>Squashes and stretches what was tapped. While it still bounces, nothing new begins.</summary>
    public void PlayElasticAnimation(SceneObject? Trans)
    {
        // A scale read in mid-bounce would be taken for the normal one, and the object would keep
        // that deformation.
        if (Trans == null || Tweens.IsOn(Trans))
            return;
        var normal = Trans.LocalScale;
        var line = Tweens.Line(Trans);
        foreach (var (width, height) in squash)
            line.Then(Trans.ScaleTo(new Vector3(normal.X * width, normal.Y * height, normal.Z), 0.05));
    }
}
