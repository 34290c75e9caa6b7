/*
 * Ties a scene object to a device or an ingredient, shows the picture or clip of the player's
 * level, and announces it with an effect when it is new. OnFirstFrame reads the level, sets the
 * look and, if IsNew agrees, starts the announcement, which runs through Announce to ShowNew. A
 * tap ends it through StopNewDeviceAnim, and IsPlayingNewDeviceAnim is the flag they share. Shop,
 * table id and level are looked up once and then kept.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Marks a device or an ingredient, and shows it as the player's level has it.</summary>
public partial class DmDevice : Component
{
    public enum Type
    {
        Device = 0,
        Ingredient = 1,
    }

    const float unlockShow = 2.7f;   // seconds
    const string unlockEffect = "Assets/Common/Prefab/Restaurant/DeviceCommon/NewDeviceAnim.prefab";

    // From the scene
    public Type My_Type;
    public int DeviceGameID;
    public int IngredientGameID;
    public bool IsJustCtrlSpr;   // only the picture: it is never shown as new
    public List<Sprite> DeviceSprites = [];   // by level
    public List<Sprite> CustomerSprites = [];   // in order bubbles
    public SceneObject? DB;
    public List<Vector3> DBOffSet = [];
    public bool ISMenu;
    public List<SceneObject> HightLightList = [];
    public DmProductDBAnimHandle? AnimHandle;
    public float effectScale = 0.5f;
    public bool HideImgOnWork;

    public int ShopType;
    public SceneSprite? spriteRenderer;
    /// <summary>
    /// Below 1 means not read yet. Once GetItemLevel has a level it keeps it, so a later upgrade
    /// does not show here.
    /// </summary>
    public int itemLevel = -1;
    public bool IsPlayingNewDeviceAnim;
    public DmTouch.TouchResponser? touchResp;
    public int _tableId;

    bool IsIngredient => My_Type == Type.Ingredient;

    /// <summary>
    /// 0 means not set; the first use then stores the current region.
    /// </summary>
    int Shop => ShopType != 0 ? ShopType : ShopType = PlayerRuntimeData.LevelRegion;

    public int TableID => _tableId != 0 ? _tableId : _tableId = IsIngredient
        ? CDManager.Data<IngredientInfoTable>().MakeIngredientTableID(Shop, IngredientGameID)
        : CDManager.Data<MachineInfoTable>().GetPlayerCurrentDeviceTableIDFormGameID(Shop, DeviceGameID);

    public int GetItemLevel() => itemLevel >= 1 ? itemLevel : itemLevel = IsIngredient
        ? PlayerRuntimeData.PlayerIngredientLevel(Shop, IngredientGameID)
        : PlayerRuntimeData.PlayerDeviceLevel(Shop, DeviceGameID);

    public override void OnFirstFrame()
    {
        ShopType = PlayerRuntimeData.LevelRegion;
        spriteRenderer = Get<SceneSprite>();
        var level = GetItemLevel();
        // Clips go before pictures: with an AnimHandle the sprite is left alone.
        if (AnimHandle.Live() is { } clips)
            clips.PlayDrangonAnimation("idle" + level, 0);
        else if (level >= 1 && DeviceSprites.Count >= level)
            changeSpriteState(!ISMenu || CustomerSprites.Count == 0);
        // A piece inside an ingredient group is not announced.
        if (Object.Parent?.Name.StartsWith("IngredientGroup", StringComparison.Ordinal) != true && IsNew())
            AnnounceNew();
    }

    // Its picture
    public void ShowDevImg() => SetPicture(true);
    public void HideDevImg() => SetPicture(false);

    void SetPicture(bool on)
    {
        if ((spriteRenderer ??= Get<SceneSprite>()) is { } picture)
            picture.Enabled = on;
    }

    public void changeSpriteState(bool isNormal)
    {
        var pictures = isNormal ? DeviceSprites : CustomerSprites;
        var level = GetItemLevel();
        // Level 3 shows pictures[2]. When the list has no picture for the level, the old one
        // stays.
        if (level >= 1 && level <= pictures.Count && (spriteRenderer ??= Get<SceneSprite>()) is { } picture)
            picture.Sprite = pictures[level - 1];
    }

    /// <summary>The marks of the no-burn booster: one for each place in use.</summary>
    public void ShowNonStickPanEffect()
    {
        // Level 2 with 3 marks shows the first two and hides the third.
        for (var i = 0; i < HightLightList.Count; i++)
            HightLightList[i].Shown = i < GetItemLevel();
    }

    // Its own clip
    public void InitLevelDB()
    {
        if (DB is not { } clip)
            return;
        clip.Shown = true;
        if (GetItemLevel() is >= 1 and var level && level <= DBOffSet.Count)
            clip.LocalPosition = DBOffSet[level - 1];
        if (clip.Get<Rig>() is { } rig)
            rig.Order = -3;
        // Play followed by Stop picks the clip of this level without letting it run;
        // PlayDeviceDBAni starts it later.
        clip.Get<IPlaysClips>()?.Play("jiaomianhu" + GetItemLevel());
        clip.Get<IPlaysClips>()?.Stop();
    }

    public void PlayDeviceDBAni(float time)
    {
        if (DB?.Get<IPlaysClips>() is not { } player)
            return;
        // Drops the stop still pending from an earlier call, so the clip runs for the full new
        // time.
        Cancel("StopDeviceDBAni");
        After(time, "StopDeviceDBAni");
        if (!player.Playing)
            player.Play();
    }

    public void StopDeviceDBAni() => DB?.Get<IPlaysClips>()?.Stop();

    // New in this level

    public bool CheckNeedShowUnlock() => PlayerRuntimeData.LevelInfo is { levelType: 0 or 2 };

    bool IsNew()
    {
        if (IsJustCtrlSpr || !CheckNeedShowUnlock() || PlayerRuntimeData.LevelInfo is not { } level)
            return false;
        var usableFrom = IsIngredient ? CDManager.Data<IngredientInfoTable>().GetUsableLevel(TableID) : CDManager.Data<MachineInfoTable>().GetDeviceMinUsaleLevel(TableID);
        var reached = CommonDefine.Common.CheckIsActivityRegion(ShopType)
            ? FestivalActivityData.Instance.GetActivityRestaurantLastEnteredMaxLevel(ShopType)
            : PlayerRuntimeData.LastPassedMaxLevelByWorld(level.cityId, ShopType);
        // New only on the very level that unlocks it, before that level has been passed. If it is
        // usable from 5, the player has reached 4 and plays 5, it is announced; once 5 is passed,
        // a replay is not. The first sublevel of a shop is left out.
        return reached < usableFrom && usableFrom == PlayerRuntimeData.PlayerSelectedLevel && !CommonDefine.Common.IsFirstSubLevelInShop(level.id);
    }

    void AnnounceNew()
    {
        IsPlayingNewDeviceAnim = true;
        touchResp = Get<DmTouch.TouchResponser>();
        touchResp?.GameTouchHandle.Add(StopNewDeviceAnim);
        Run(Announce());
    }

    IEnumerator<Wait> Announce()
    {
        yield return Wait.Seconds(0.5f);
        // An open tutorial goes first, and the effect waits until it ends.
        if (BeginnerGuideManager.IsTutorialOpening)
            BeginnerGuideManager.Instance.AddToTutorialEndCb(ShowNew);
        else
            ShowNew();
    }

    void ShowNew()
    {
        // Checked again because time has passed since the start: a tap may have cleared the flag
        // or the object may be gone. A device that hangs directly on another device shows nothing
        // itself.
        if (this == null || !IsPlayingNewDeviceAnim || Outline() is not var (middle, side) || Object.Parent?.Get<DmDevice>() is not null)
            return;
        if (AssetsManager.LoadInstance(unlockEffect, Object) is { } effect)
        {
            effect.LocalPosition = new(middle + CDManager.Data<NewIngredientInfoTable>().GetDisplacement(TableID), 0);
            // Larger pictures get a larger effect: with effectScale 0.5, a side of 200 pixels
            // gives 0.5 and a side of 800 gives 1.
            effect.Get<NewDeviceAnimHandle>()?.StartNewDeviceAnim(Object, effectScale + ((side - 200) / 1200), unlockShow);
        }
        // Every step is measured from this size, so the bounce ends where it began: 1 goes to 1.2,
        // 0.9, 1.1 and back to 1.
        var size = Object.LocalScale;
        Tweens.Line(Object)
            .Then(Object.ScaleTo(size + new Vector3(0.2f), 0.5))
            .Then(Object.ScaleTo(size - new Vector3(0.1f), 0.1))
            .Then(Object.ScaleTo(size + new Vector3(0.1f), 0.1))
            .Then(Object.ScaleTo(size, 0.2));
    }

    /// <summary>The middle of its largest picture, and the longer side of that in pixels; null without one.</summary>
    (Vector2 Middle, float Side)? Outline()
    {
        var pictures = new List<SceneSprite>();
        Object.AllBelow(pictures);
        if (pictures.Where(picture => picture.Sprite is not null).MaxBy(picture => picture.Sprite!.Size.X * picture.Sprite.Size.Y) is not { Sprite: { } sprite } largest)
            return null;
        // Finds the centre from the pivot, at 100 pixels a unit. A picture 200 high with its pivot
        // at the bottom has its centre 1 unit above the pivot. Going through world space brings
        // the point into this object's own coordinates.
        var middle = Object.FromWorldPoint(largest.Object.ToWorldPoint(new((new Vector2(0.5f) - sprite.Pivot) * sprite.Size / 100, 0)));
        return (new(middle.X, middle.Y), Math.Max(sprite.Size.X, sprite.Size.Y));
    }

    public void StopNewDeviceAnim(DmTouch.DmTouchData tap)
    {
        // The tap listener stays attached, so later taps arrive here too and must do nothing.
        if (!IsPlayingNewDeviceAnim)
            return;
        // Cleared even when no effect exists yet, which keeps a waiting ShowNew from starting one.
        IsPlayingNewDeviceAnim = false;
        var effects = new List<NewDeviceAnimHandle>();
        Object.AllBelow(effects, hidden: true);
        effects.ForEach(effect => effect.StopAnim());
    }
}
