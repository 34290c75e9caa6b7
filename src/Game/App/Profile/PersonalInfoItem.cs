/*
 * Draws one cell of the profile's list and reports taps on it. SetInfo stores the entry and the
 * callback, then fills the picture, lock, season timer and marks; it must run before
 * RefreshPicked, which reads the stored entry. ItemOnClick hands the entry's id to the callback
 * and changes no mark itself, as the dialog fills the cells anew.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>An avatar or frame in the profile's list.</summary>
public class PersonalInfoItem : Component
{
    const float AvatarScale = 1.34f, FrameScale = 1.15f;   // frames reach beyond the ring

    static readonly Color dimmed = new(0.8f, 0.77f, 0.84f);

    // From the template
    public SceneObject Photo = null!, PickTrans = null!, LockTrans = null!, SelectTrans = null!, TransTimer = null!;
    public Countdown TimerText = null!;

    public int PhotoId, FrameId;

    PersonalItem? item;
    Action<int>? _callback;

    public bool isPicked => PickTrans.Shown;

    public override void OnCreate() => Get<Button>()!.Click.Add(ItemOnClick);

    /// <summary>Frames are shown around the picked photo, photos in the plain frame.</summary>
    public void SetInfo(PersonalItem entry, int pickedPhoto, bool isPick, Action<int> callback)
    {
        (item, _callback) = (entry, callback);
        (PhotoId, FrameId) = entry.IsFrame ? (pickedPhoto, entry.ItemId) : (entry.ItemId, PersonalItem.None);
        PersonalInfoMgr.Show(Photo, PhotoId, FrameId);
        // White is set explicitly because a cell can be filled again with another entry and would
        // otherwise stay dimmed. Locked frames are not dimmed, as the photo inside them is the
        // player's pick.
        Photo.Child("Photo/Icon")!.Get<Image>()!.Tint = entry is { IsLocked: true, IsFrame: false } ? dimmed : Color.White;
        Photo.LocalScale = new(entry.IsFrame ? FrameScale : AvatarScale);
        LockTrans.Shown = entry.IsLocked;
        TransTimer.Shown = entry.ItemType == Common.PersonalItemType.BattlePassFrame;
        if (TransTimer.Shown)
            TimerText.Ask(BattlePassActivity.Instance.SecondsLeft, Common.GetActivityRemainTimeTxt);
        RefreshPicked(isPick);
    }

    public void RefreshPicked(bool isPick)
    {
        // Marks what is worn, while PickTrans marks what is tried on, so two cells can be marked
        // at once.
        SelectTrans.Shown = item!.ItemId == (item.IsFrame ? PersonalInfoMgr.WornFrame : PersonalInfoMgr.WornPhoto);
        SetItemIsPicked(isPick);
    }

    public void SetItemIsPicked(bool picked) => PickTrans.Shown = picked;

    public void ItemOnClick()
    {
        VoiceManager.PlayTouch(true);
        _callback?.Invoke(item!.ItemId);
    }
}
