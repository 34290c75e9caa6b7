/*
 * Reads and stores the worn photo and frame, draws them into picture slots, and hands out avatars
 * and frames whose keys or city have been reached. Callers use PersonalItem.None for no choice,
 * and the conversion to the record's 0 happens here in both directions. CheckAutoShowNewAvatar
 * queues a notice for what GiveWhatIsEarned has just added.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>What the player wears, and the avatars and frames that come with keys and cities.</summary>
public class PersonalInfoMgr : Singleton<PersonalInfoMgr>
{
    // The record keeps 0 where lists say -1.
    public static int WornPhoto => PlayerRuntimeData.GetPlayerPersonalPhotoId() is > 0 and var id ? id : PersonalItem.None;
    public static int WornFrame => PlayerRuntimeData.GetPlayerPersonalAvatarFrameId() is > 0 and var id ? id : PersonalItem.None;

    public static string? SocialPhoto => PlayerRuntimeData.GetFacebookID() is { Length: > 0 } id and not "0" ? Common.SplicePlayerFBPhotoUrl(id) : null;

    public static bool HasSocialPhoto => SocialPhoto is not null && File.Exists(Common.PhotoFile(Global.FBPFmanager.GetLocalPlayFabID()));

    public static void WearPhoto(int photo)
    {
        if (photo == WornPhoto)
            return;
        // Turns None back into the stored form: -1 is saved as 0, which WornPhoto reads as -1
        // again.
        PlayerRuntimeData.SetPlayerPersonalPhotoId(Math.Max(photo, 0));
        PlayerRuntimeData.Save();
        // Without a linked account None gives no address, and no update is sent.
        if ((photo == PersonalItem.None ? SocialPhoto : $"{photo}") is { } address)
            Global.FBPFmanager.UpdatePlayerPersonalPhoto(address);
    }

    public static void WearFrame(int frame)
    {
        if (frame == WornFrame)
            return;
        PlayerRuntimeData.SetPlayerPersonalAvatarFrameId(Math.Max(frame, 0));
        PlayerRuntimeData.Save();
    }

    /// <summary>Fills a "pieces/player-photo" with what the player wears, or might.</summary>
    public static void Show(SceneObject slot, int photo, int frame)
    {
        Common.CheckAndSetPlayerLocalPhoto(slot, photo == PersonalItem.None ? null : $"{photo}", "", frame);
        if (photo == PersonalItem.None && HasSocialPhoto)
            Common.SetPlayerPhotoIsUrlDownLoadPhoto(slot.Child("Photo/Icon")!.Get<Image>()!, Global.FBPFmanager.GetLocalPlayFabID());
    }

    public static List<PersonalItem> GiveWhatIsEarned()
    {
        // The returned entries still say Lock after their prop is added, since that was fixed when
        // they were read. Build the lists again to see the new state.
        var earned = PersonalItem.Avatars().Concat(PersonalItem.Frames())
            .Where(item => item.IsLocked && item.Sources.Exists(source => source.IsEarned))
            .ToList();
        foreach (var item in earned)
            PropManager.AddProp(item.Prop, 1, false);
        return earned;
    }

    /// <summary>Of several at once only the last is announced; the profile has them all.</summary>
    public void CheckAutoShowNewAvatar()
    {
        // Frames follow avatars in the list, so when one of each is earned together the frame is
        // announced. An empty list ends here.
        if (GiveWhatIsEarned() is not [.., var newest])
            return;
        var param = new UIParam().SetSingParam("avatarID", newest.Prop);
        if (newest.IsFrame)
            param.SetParam("isFrame", true);
        MultiPanelCtrl.Instance.AddOneControlledAutoOpenData(Common.NewAvatarNoticePanel, param, null, -1);
    }
}
