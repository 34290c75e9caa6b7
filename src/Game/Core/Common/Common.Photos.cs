/*
 * Puts player photos, masks, frames and item icons onto images, and adds moving pictures where
 * there are any. The slot overload of CheckAndSetPlayerLocalPhoto does the whole job: frame, mask,
 * then photo, with a standard picture when the photo fails. A photo is a text that holds either a
 * web address, shown only from a file already on disk, or the number of a built-in picture. Moving
 * pictures hang as children below their image, so an image that is used again must be cleared of
 * children first.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game.CommonDefine;

/// <summary>Players' photos with the frames around them.</summary>
public static partial class Common
{
    const string NormalPhoto = "Assets/CommonPanel/Texture/Common/Textures/normalPic.png";
    const string MaskPath = "Assets/CommonPanel/Texture/Profile/Frames/mask_";
    const string ExtendBundle = "extend";
    const int PlainFrame = 0;
    /// <summary>
    /// Shown for a frame above 0 whose picture is not among the assets.
    /// </summary>
    const int SpareFrame = 999;
    /// <summary>
    /// CreateDynamic divides the parent's width by this to get the scale.
    /// </summary>
    const float SlotWidth = 220;   // what moving pictures are made for
    const float SpecialMask = 182;
    const float PlainMask = 120;

    static readonly Color gold = new(1, 0.88f, 0);

    public static string SplicePlayerFBPhotoUrl(string id) => $"https://{Settings.Text("photoHost")}/{id}/picture?width=108&height=108";

    /// <summary>What the player himself chose goes before what others were told.</summary>
    public static string? ReCheckPlayerSelfPhoto(string? photo) =>
        PlayerRuntimeData.GetPlayerPersonalPhotoId() is not (0 or -1) and var chosen ? $"{chosen}"
        : PlayerRuntimeData.GetFacebookID() is { Length: > 0 } id and not "0" ? SplicePlayerFBPhotoUrl(id)
        : photo;

    /// <summary>False, and nothing changed, when there is no photo.</summary>
    public static bool CheckAndSetPlayerLocalPhoto(Image image, string? photo, string? id)
    {
        // For the local player the photo passed in is only the last resort; for others it is used
        // as it stands.
        photo = PhotoOf(photo, id);
        if (string.IsNullOrEmpty(photo))
            return false;
        // A text without the prefix is read as the number of a built-in picture. With it, the
        // address itself is not opened here: only the file saved under the player's id counts.
        if (!photo.Contains(HTTPPrefix))
            SetPlayerPhotoIsUseLocalPic(image, photo);
        else if (PhotoFile(id) is { } file && File.Exists(file))
            SetPlayerPhotoIsUrlDownLoadPhoto(image, id);
        else
            return false;
        return true;
    }

    /// <summary>Fills a whole slot: frame, mask and photo, or the picture for players without one.</summary>
    public static bool CheckAndSetPlayerLocalPhoto(SceneObject? slot, string? photo, string? id, int frame)
    {
        if (slot == null)
            return false;
        // Both nodes are looked up before anything is changed, so an incomplete slot keeps its old
        // look.
        if (slot!.Child("Frame")?.Get<Image>() is not { } around || slot.Child("Photo/Icon")?.Get<Image>() is not { } icon)
        {
            Log.Warn("[CheckAndSetPlayerLocalPhoto] SetPhoto  Error");
            return false;
        }
        SetPlayerPhotoFrame(around, frame);
        // The Photo node exists, since Photo/Icon was found below it, but it may lack an Image;
        // SetMask then does nothing.
        SetMask(slot.Child("Photo")!.Get<Image>(), frame);
        // Removes the moving picture of the slot's former player. The paths for a downloaded photo
        // and for the standard picture do not clear children themselves, so it would stay on top
        // of them.
        DestroyAllChild(icon.Object);
        if (CheckAndSetPlayerLocalPhoto(icon, photo, id))
            return true;
        // The slot is complete even though the answer is false: false only says that the player's
        // own photo is not shown.
        SetPlayerPhotoIsNormalPic(icon);
        return false;
    }

    static void SetMask(Image? mask, int frame)
    {
        if (mask is null)
            return;
        // A frame gets its own mask only if the table marks it as special and the picture exists.
        // A missing table gives null, which == true turns into false. Picture and size go
        // together: frame 12 gets mask_12 at 182, or else mask_0 at 120.
        var isSpecial = CDManager.Data<FrameInfoTable>()?.GetSpecialMaskByFrameId(frame) == true && AssetsManager.CheckAssetExist($"{MaskPath}{frame}.png");
        mask.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{MaskPath}{(isSpecial ? frame : PlainFrame)}.png");
        mask.Box.Size = new Vector2(isSpecial ? SpecialMask : PlainMask);
    }

    static string? PhotoOf(string? photo, string? id) => id == Global.FBPFmanager.GetLocalPlayFabID() ? ReCheckPlayerSelfPhoto(photo) : photo;

    /// <summary>Where a player's downloaded photo lies. Ids come from a server: those that are no plain names have no file.</summary>
    public static string? PhotoFile(string? id) =>
        !string.IsNullOrEmpty(id) && id.All(sign => char.IsAsciiLetterOrDigit(sign) || sign is '-' or '_') ? $"{DmPath.SavePath}{id}.png" : null;

    public static void SetPlayerPhotoIsUrlDownLoadPhoto(Image image, string? id)
    {
        // If the id has no valid path, the file cannot be read or the bytes give no sprite, the
        // image keeps what it shows and only a log line is written.
        if (PhotoFile(id) is { } file && Files.Read(file) is { } bytes && Sprite.From(bytes) is { } photo)
            image.Sprite = photo;
        else
            Log.Info($"There is no photo {PhotoFile(id)}");
    }

    public static void SetPlayerPhotoIsUseLocalPic(Image image, string photo)
    {
        DestroyAllChild(image.Object);
        // A text that is no number becomes 0 and so the "normal" picture; "12" becomes picture 12.
        SetPlayerPhotoIsUseLocalPic(image, int.TryParse(photo, out var id) ? id : 0, true);
    }

    /// <summary>
    /// Gives back the moving picture, or null if there is none. It does not clear old children, so
    /// a caller who uses an image again must do that first, as the text overload does.
    /// </summary>
    public static SceneObject? SetPlayerPhotoIsUseLocalPic(Image image, int id, bool isDynamic)
    {
        // The name is "normal" for id 0, and also when the table or its entry gives null.
        SetPlayerPhotoLockPic(image, id == 0 ? "normal" : CDManager.Data<HeadImageInfoTable>()?.GetHeadImageInfoRouteByID(id) ?? "normal");
        return isDynamic && id != 0 ? CreateDAvatar(id, image.Object) : null;
    }

    public static void SetPlayerPhotoLockPic(Image image, string name) => image.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{PersonalPhotoPath}{name}.png");

    public static void SetPlayerPhotoIsNormalPic(Image image) => image.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(NormalPhoto);

    public static void SetPlayerPhotoIsNormalPic(SceneObject slot)
    {
        if (slot.Child("Photo/Icon")?.Get<Image>() is { } icon)
            SetPlayerPhotoIsNormalPic(icon);
        else
            Log.Warn("[SetPlayerPhotoIsNormalPic] SetPhoto  not have IconNode");
    }

    // Frames

    public static void SetPlayerPhotoFrame(Image image, int frame)
    {
        image.Sprite = FrameSprite(frame);
        // The node with the animation is optional. It is hidden again for frame 0 and below,
        // because the image may have shown a moving frame before.
        if (image.Child("aniNode") is { } moving)
            moving.Shown = frame > PlainFrame;
    }

    /// <summary>
    /// Sets only the sprite of the local player's frame; unlike SetPlayerPhotoFrame, it leaves
    /// aniNode alone.
    /// </summary>
    public static void CheckPlayerFrame(Image image) => image.Sprite = FrameSprite(PlayerRuntimeData.GetPlayerPersonalAvatarFrameId());

    static Sprite? FrameSprite(int frame)
    {
        // Frame -1 becomes 0; frame 12 stays 12 if 12.png exists and becomes 999 if not.
        var known = frame <= PlainFrame ? PlainFrame : AssetsManager.CheckAssetExist($"{PersonalFramePath}{frame}.png") ? frame : SpareFrame;
        return AssetsManager.LoadSpriteFromSpriteAtlas($"{PersonalFramePath}{known}.png");
    }

    /// <summary>Names of players with a frame shine.</summary>
    public static void CheckPlayerNameColor(Label text, int frame, bool isMiddle)
    {
        // Labels may be used again: without this, a shine from an earlier name would stay, or a
        // second one would be added.
        DestroyAllChild(text.Object);
        text.Tint = frame < 1 ? Color.White : gold;
        if (frame >= 1)
            AssetsManager.LoadInstance($"Assets/Common/Prefab/Avatar/TextStreamer{(isMiddle ? "_Middle" : "")}.prefab", text.Object);
    }

    // Pictures that move

    public static SceneObject? CreateDAvatar(int id, SceneObject parent) =>
        CreateDynamic(DynamicPhotoPath, CDManager.Data<HeadImageInfoTable>()?.GetHeadImageInfoDAvatareByID(id), parent, 1);

    public static SceneObject? CheckAndCreateDynamicon(int prop, SceneObject parent, float scale)
    {
        // Clears the parent even when no new picture follows, so the old item's picture does not
        // outlast it.
        DestroyAllChild(parent);
        return CreateDynamic(DynamicItemPath, CDManager.Data<BoosterInfoTable>()?.GetPropDynamicIconByID(prop), parent, scale);
    }

    static SceneObject? CreateDynamic(string folder, string? name, SceneObject parent, float scale)
    {
        // An item without a moving picture is an ordinary case and ends here without a log line,
        // as does a missing bundle.
        if (string.IsNullOrEmpty(name) || !AssetsManager.IsExistAB(ExtendBundle))
            return null;
        var path = $"{folder}{name}.prefab";
        if (AssetsManager.LoadInstance(path) is not { } made)
        {
            Log.Info($"There is no picture {path}");
            return null;
        }
        made.SetParent(parent);
        // Fits the picture to its parent: a parent 110 wide with scale 1 gives 110 / 220 * 1 =
        // 0.5. A parent without a box counts as full width, which leaves just the scale.
        made.LocalScale = new Vector3((parent.Box?.Width ?? SlotWidth) / SlotWidth * scale);
        return made;
    }

    public static void InitPropItemIcon(int prop, Image image)
    {
        DestroyAllChild(image.Object);
        // The still icon is set first and stays visible when no moving one can be made.
        image.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{PropItemIconPath}{CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(prop, true)}.png");
        CheckAndCreateDynamicon(prop, image.Object, 1);
    }
}
