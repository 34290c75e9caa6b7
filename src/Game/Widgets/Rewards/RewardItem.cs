using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The icon of the reward screens.</summary>
public partial class RewardItem : PoppingReward
{
    const int FirstTypeWithoutCount = 13, LastTypeWithoutCount = 15;

    public SceneObject? dynamiconObj;

    /// <summary>City -1 is the one that has just got the gold.</summary>
    public void FillInfo(int PropID, int Count, bool isShowCheckmark = true, bool isJump = false, bool isFromSave = false, int cityId = -1)
    {
        (this.PropID, this.Count, this.isJump) = (PropID, Count, isJump);
        Fill(Get<Image>()!, PropIcon.InUse(PropID, cityId == -1 ? PropIcon.ComingGoldCity : cityId), isShowCheckmark, isFromSave);
        ShowOwnLook();
        if (CDManager.Data<BoosterInfoTable>().GetType(PropID) is >= FirstTypeWithoutCount and <= LastTypeWithoutCount)
            RewardTxt.Text = "";
        dynamiconObj = Child("AddNode") is { } place ? CommonDefine.Common.CheckAndCreateDynamicon(PropID, place, 1) : null;
    }

    // Avatars share one icon, and so do frames: the very one that was won takes its place, at the icon's size.
    void ShowOwnLook()
    {
        if (CDManager.Data<HeadImageInfoTable>()?.GetHeadIDByItemID(PropID) is > 0 and var avatar)
            CommonDefine.Common.SetPlayerPhotoIsUseLocalPic(RewardImg, avatar, isDynamic: false);
        else if (CDManager.Data<FrameInfoTable>()?.GetFrameInfoByItem(PropID) is not null)
            CommonDefine.Common.SetPlayerPhotoFrame(RewardImg, PropID);
    }

    public void SetDynamiconObj(float scale, bool isHideSprite)
    {
        if (dynamiconObj.Live() is not { } moving)
            return;
        moving.LocalScale = new(scale);
        if (isHideSprite)
            RewardImg.Enabled = false;
    }

    public void SetBigImage() => Paint(LevelIcons.BigProp(PropID));
}
