/*
 * Dresses one item of the hall and plays its movements. Two numbers carry its state: selectSkinID
 * is the look on the screen, usingSkinID the one saved. ChangeSkin alters the first, SaveSkin
 * settles the second and stores it, and RestSkin goes back to the second. The movements are tweens
 * on the item itself, and StandStill ends them and brings it back to normalPos.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>An item of the festival hall, in its everyday look or in a festival's decoration.</summary>
public sealed class ActivityYachtItem : Component
{
    const int SpriteLook = 1;
    /// <summary>
    /// How far below the item's middle the camera looks: a Middle.Y of 1 puts ViewPoint 0.5 under
    /// the foot.
    /// </summary>
    const float AboveSheet = 1.5f;
    const double Beat = 0.2, SparkleSeconds = 3;

    public int id;
    public SceneSprite sprRender = null!;
    public int selectSkinID = ActivityYachtData.EverydaySkin;   // on the screen
    public bool isPlayingAnimation;
    public Vector3 normalPos;

    /// <summary>The middle of its picture, from its foot.</summary>
    public Vector2 Middle;

    /// <summary>Floor, walls and rug glow, but stay where they are.</summary>
    public bool IsBuiltIn;

    SceneObject? decoration;   // of a look that is a template

    public int usingSkinID { get; private set; } = ActivityYachtData.EverydaySkin;

    /// <summary>Where the camera looks, so that the sheet does not hide the item.</summary>
    public Vector3 ViewPoint => Object.Position + new Vector3(Middle.X, Middle.Y - AboveSheet, 0);

    public void Initialize()
    {
        // Taken before the item's own tweens run, since StandStill brings it back to this place.
        normalPos = Object.LocalPosition;
        usingSkinID = ActivityYachtData.GetItemUseSkinIndexByID(id);
        ChangeSkin(usingSkinID, true);
    }

    // Looks

    public string? GetSkinPath(int skinID, out int decoType) =>
        CDManager.Data<ActivityYachtDecoInfoTable>().GetActivityYachtDecoDecorationPath(id, skinID, out decoType);

    public void ChangeSkin(int skinID, bool skipChangeState)
    {
        // A skin without a path leaves the look and selectSkinID as they are, so SaveSkin() stores
        // what is really seen; the glow below still comes if asked for.
        if (GetSkinPath(skinID, out var kind) is { Length: > 0 } name)
        {
            // The old template goes before the field is overwritten, or it would stay in the hall
            // with nothing to remove it.
            decoration.Live()?.Destroy();
            sprRender.Sprite = kind == SpriteLook ? AssetsManager.LoadSpriteFromSpriteAtlas($"{ActivityYachtSkinsPath}{name}.png") : null;
            decoration = kind == SpriteLook ? null : AssetsManager.LoadInstance($"{ActivityYachtPrefabPath}{name}.prefab", Object);
            decoration?.LocalPosition = Vector3.Zero;
            selectSkinID = skinID;
            // Needs the new selectSkinID, by which it finds the lights.
            ShowLights();
        }
        if (!skipChangeState)
            ChangeState(true);
    }

    void ShowLights()
    {
        var hall = YachtPlan.Shipped.Hall;
        var look = Array.Find(hall.Items, item => item.Id == id)?.Skins.FirstOrDefault(skin => skin.Skin == selectSkinID);
        Get<YachtItemLife>()?.Wear(look, hall.Scale);
    }

    public void PreviewEventDecotation(int skinID) => ChangeSkin(skinID, true);

    public void ResetPreviewEventDecotation() => ChangeSkin(usingSkinID, true);

    public void RestSkin()
    {
        StopHighLight();
        ChangeSkin(usingSkinID, true);
    }

    public void ReFreshItem()
    {
        usingSkinID = ActivityYachtData.GetItemUseSkinIndexByID(id);
        ChangeSkin(usingSkinID, true);
        DoShake();
    }

    public void SaveSkin()
    {
        // The growth from trying the look on may still run; ending it lets the effect of saving
        // start from full size.
        StandStill();
        SaveSkin(selectSkinID);
    }

    public void SaveSkin(int skinID)
    {
        usingSkinID = skinID;
        ActivityYachtData.SaveSkinID(id, usingSkinID);
        StopHighLight();
        ShowChangeEffect();
    }

    // Being chosen

    public void ChangeState(bool isSelected)
    {
        if (!isSelected)
        {
            RestSkin();
        }
        else if (!isPlayingAnimation)
        {
            // The glow starts over, so that two do not run on one sprite. While the item is still
            // moving, for three beats or 0.6 seconds, a new look comes without glow or growth.
            Stop(nameof(ItemHighLight));
            Run(ItemHighLight(ItemGlow.Seconds), nameof(ItemHighLight));
            DoShake();
        }
    }

    public IEnumerator<Wait> ItemHighLight(float duration) => ItemGlow.On(sprRender, duration);

    public void StopHighLight()
    {
        Stop(nameof(ItemHighLight));
        ResetItemHighLight();
    }

    public void ResetItemHighLight() => sprRender.Effect = null;

    /// <summary>It grows out of the floor.</summary>
    public void DoShake()
    {
        if (IsBuiltIn)
            return;
        StandStill();
        // Flat and one unit under its place; it rises in 0.2 seconds while the first beat gives it
        // height.
        Object.LocalScale = new Vector3(1, 0, 1);
        Object.LocalPosition = normalPos - Vector3.UnitY;
        Object.MoveLocalYTo(normalPos.Y, Beat);
        ShowChangeEffect();
    }

    public void ShowChangeEffect()
    {
        if (IsBuiltIn)
            return;
        isPlayingAnimation = true;
        Tweens.Line(Object)
            .Then(Object.ScaleTo(new Vector3(1.04f, 0.96f, 1), Beat))
            .Then(Object.ScaleTo(new Vector3(0.96f, 1.02f, 1), Beat))
            .Then(Object.ScaleTo(1, Beat))
            .OnDone(() => isPlayingAnimation = false);
    }

    public void Sparkle()
    {
        if (AssetsManager.LoadInstance("hall/stars", Object) is not { } stars)
            return;
        stars.LocalPosition = new Vector3(Middle, 0);
        After(SparkleSeconds, stars.Destroy);
    }

    /// <summary>
    /// The order counts: normalPos is a local position, so the item must be back under its own
    /// parent before it is written. The flag is cleared by hand, and does not wait for OnDone of
    /// the tweens killed here.
    /// </summary>
    void StandStill()
    {
        ActivityHomeManager.instance.Live()?.roomManager.replaceHandle.OnAnimationEnd();   // a swing has it under another parent
        Tweens.Kill(Object);
        (Object.LocalScale, Object.LocalPosition, isPlayingAnimation) = (Vector3.One, normalPos, false);
    }
}
