/*
 * Fills a popping reward from a prop and a count, taking the gold of the selected world even on an
 * event map.
 */
namespace Tobrellan.Game;

/// <summary>The icon of the celebrations on the map.</summary>
public partial class BuildingRewardItem : PoppingReward
{
    public void FillInfo(int PropID, int Count, bool isShowCheckmark = true, bool isJump = false, bool isFromSave = false)
    {
        (this.PropID, this.Count, this.isJump) = (PropID, Count, isJump);
        Fill(Child("ItemImg")!.Get<Image>()!, PropIcon.ById(PropID, PlayerRuntimeData.PlayerSelectedWorld), isShowCheckmark, isFromSave);
    }
}
