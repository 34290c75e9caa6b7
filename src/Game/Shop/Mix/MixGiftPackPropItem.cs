/*
 * Shows one thing that can be picked, either as an icon with an amount or as a photo or frame with
 * its name. InitPropItem fills it and leaves it unpicked; after that each click runs Toggle, which
 * flips IsSelect and sends Message so that the window counts its picks again.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A place of the mix and match pack. A click picks it, another puts it back.</summary>
public class MixGiftPackPropItem : Component
{
    public const string Message = "MixGiftPack";

    const int FrameType = 40;

    // From the template
    public GoodsPicture PropIcon = null!;
    public Label TextPropAmount = null!;
    public SceneObject SpineItemSelect = null!, Photo = null!;
    public Button ItemBtn = null!;
    public int PropItemPos;
    public bool IsNormalPropItem;

    public int PropId, Amount;

    public bool IsSelect { get; private set; }
    public bool IsFrame => Boosters.GetType(PropId) == FrameType;
    public bool IsAvatar => BoosterInfoTable.IsAvatar(Boosters.GetType(PropId));

    /// <summary>
    /// Reads the sprite from whichever of the two pictures is showing, so InitPropItem must have
    /// run before.
    /// </summary>
    public Sprite? Picture => (Photo.Shown ? Photo.Child(IsFrame ? "Frame" : "Photo/Icon")! : PropIcon.Object).Get<Image>()!.Sprite;

    static BoosterInfoTable Boosters => CDManager.Data<BoosterInfoTable>();

    public void InitPropItem(int propId, int amount)
    {
        (PropId, Amount) = (propId, amount);
        Photo.Shown = IsFrame || IsAvatar;
        if (IsFrame)
            PersonalInfoMgr.Show(Photo, PersonalInfoMgr.WornPhoto, propId);
        else if (IsAvatar)
            PersonalInfoMgr.Show(Photo, CDManager.Data<HeadImageInfoTable>().GetHeadIDByItemID(propId), PersonalItem.None);
        PropIcon.Show(Photo.Shown ? null : propId == (int)EProp.EP_PropGolds ? Game.PropIcon.ById(propId, Game.PropIcon.GoldCity) : LevelIcons.BigProp(propId));
        TextPropAmount.Text = Photo.Shown ? Words.Of(Boosters.GetInfoItem(propId)!.textId) : $"x{amount}";
        // Sends no message, so whoever fills the places has to count the picks afterwards.
        Select(false);
        // Places are filled again each time; a second Toggle on the same button would undo the
        // first, and no click would pick anything.
        ItemBtn.Click.Clear();
        ItemBtn.Click.Add(Toggle);
    }

    void Select(bool isSelect) => IsSelect = SpineItemSelect.Shown = isSelect;

    void Toggle()
    {
        Select(!IsSelect);
        VoiceManager.PlayTouch(true);
        Tweens.Kill(SpineItemSelect);
        Tweens.Steps(SpineItemSelect, done: null, (1.12f, 0.08f), (1, 0.12f));
        // Sent after IsSelect has changed, because the listener reads it from the places.
        MessageManager.Instance.DispatchMessage("UI", Message);
    }
}
