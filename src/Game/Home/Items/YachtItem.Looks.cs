/*
 * Turns a skin number into the pictures and places of an item and its parts. UseSkin and RestSkin
 * pass through ChangeSKin to ReplaceSkin, which draws with ShowLook and keeps the result in
 * mSourceSkin. A preview calls ShowLook alone, so mSourceSkin still names the look to return to.
 * Skins count from 1, and DefaultSkinID is the look without a number.
 */
using static Tobrellan.Game.YachtItemRuntimeData;

namespace Tobrellan.Game;

// Which picture an item shows.
public partial class YachtItem
{
    /// <summary>The skin that was put on last; a preview goes back to it.</summary>
    public int mSourceSkin = DefaultSkinID;

    SceneSprite? _mSpriteRenderer;

    public SceneSprite mSpriteRenderer => _mSpriteRenderer ??= Get<SceneSprite>()!;

    public void UseSkin(int skinIndex)
    {
        // Written before the picture changes, because ReplaceSkin compares the skin with
        // UsingSkinIndex and writes it only where they differ.
        YachtItemData.UseSkin(skinIndex);
        ChangeSKin(skinIndex, false);
    }

    public void RestSkin() => UseSkin(UsingSkinIndex);

    /// <summary>Despite its name, <paramref name="playAnimation"/> set means that no effect plays.</summary>
    public void ChangeSKin(int skinIndex, bool playAnimation)
    {
        // Ends a running preview without drawing the old skin, since the new one is drawn next.
        StopSelectAnima(isCancel: false);
        ReplaceSkin(ID, skinIndex, isInit: playAnimation);
    }

    public void ReplaceSkin(int ItemID, int SkinID, bool isInit)
    {
        // Zero and below mean the default look; Deactivate passes 0.
        var skin = SkinID < 1 ? DefaultSkinID : SkinID;
        // ShowLook stands before the comparison on purpose: an unchanged skin is still redrawn,
        // which wipes out a preview, and only the effect and the record are skipped.
        if (IsStaticImg || !ShowLook(skin) || skin == mSourceSkin)
            return;
        mSourceSkin = skin;
        if (!isInit)
            CheckReplaceAnim(ItemID, skin);
        // Entering a floor puts on what is in the save already.
        if (skin != DefaultSkinID && skin != UsingSkinIndex)
            YachtItemData.UseSkin(skin);
    }

    bool ShowLook(int skin)
    {
        // Without a name in the table nothing is drawn, and ReplaceSkin then leaves mSourceSkin as
        // it was.
        if (GetResourcePath(ID, skin) is not { } path)
            return false;
        if (ID == HomeSceneManager.ToggleItemID)
            HomeSceneManager.instance.Live()?.CheckRoomToggle(skin);
        mSpriteRenderer.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(path + ".png");
        ShowParts(path);
        TakePlace(skin);
        CheckItemAnim(skin);
        return true;
    }

    void ShowParts(string path)
    {
        for (var i = 0; i < Object.Count; i++)
        {
            // The number follows the place among all children, so their order matters: child 0
            // takes "bed_2sub.png", child 1 "bed_2sub_2.png". Hidden parts are passed over.
            if (Object[i] is { Tag: YachtItemManager.YachtItemTag, Shown: true } part)
                part.Get<SceneSprite>()?.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(i == 0 ? $"{path}sub.png" : $"{path}sub_{i + 1}.png");
        }
    }

    void TakePlace(int skin)
    {
        // Skin 1 reads entry 0. A zero entry, or a skin beyond the end such as the default one,
        // leaves the item where it stands.
        if (OffsetPosition?.ElementAtOrDefault(skin - 1) is { } place && place != default)
            Object.LocalPosition = place;
        if (Object.Count == 1 && skin <= SpecialChildPosition?.Count)
            Object[0].LocalPosition = SpecialChildPosition[skin - 1];
    }

    /// <summary>The number of a skin's picture: a lamp's further skins are the flowers that the player owns.</summary>
    public int PictureOf(int skin) => WearsFlowers && skin >= FirstFlowerSkin && OwnedFlowers.ElementAtOrDefault(skin - FirstFlowerSkin) is > 0 and var flower ? flower : skin;

    /// <summary>
    /// Also stores ItemName, by which CheckReplaceAnim chooses its effect, so a look has to be
    /// drawn before that runs.
    /// </summary>
    public string? GetResourcePath(int YachtItemID, int SkinIdx)
    {
        if (Table.GetHomeItemSourceSkinName(YachtItemID) is not { } name)
            return null;
        ItemName = name;
        return PathOf(Table.GetRoomID(YachtItemID), name, PictureOf(SkinIdx));
    }

    /// <summary>
    /// In room 3, skin 2 of "bed" is HomeRes3/Texture/Skin/bed_2, while its default look is
    /// HomeRes/Texture/Static/Room3/bed.
    /// </summary>
    public static string PathOf(int room, string name, int picture) =>
        picture != DefaultSkinID ? $"Assets/Home/HomeRes{room}/Texture/Skin/{name}_{picture}"
        : room is >= 2 and <= 10 ? $"Assets/Home/HomeRes/Texture/Static/Room{room}/{name}"
        : $"Assets/Home/HomeRes{room}/Texture/Skin/{name}";

    /// <summary>The small picture of an item's look, for lists.</summary>
    public static Sprite? IconOf(int itemId, int picture) =>
        $"Assets/Home/HomeRes{Table.GetRoomID(itemId)}/Texture/Icons/{Table.GetHomeItemSourceSkinName(itemId)}_{picture}.png" is var path && Assets.Has(path)
            ? AssetsManager.LoadSpriteFromSpriteAtlas(path)
            : null;
}
