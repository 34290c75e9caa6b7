/*
 * Fills the sign when the map is built and rewrites its count when keys change. InitBuildingTip
 * decides whether the sign is seen at all; RefreshTipText only touches one that is already
 * visible.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The sign above a locked building: keys held of keys needed, and the prize.
public partial class CityBuilding
{
    const int KeyWasWon = 0x55;

    public void InitBuildingTip()
    {
        if (BuildingTip is null)
            return;
        BuildingTip.Shown = isLock;
        if (!isLock)
            return;
        var keys = PlayerRuntimeData.PlayerKeys();
        if (keys > Levels.GetCurrentCityMaxKey(cityId) || keys > unlockLevel)
            return;
        // With 12 keys of 12 and the last just won, the sign starts at 11/12. RefreshTipText later
        // counts without this step and writes 12/12.
        if (Global.LevelTK == KeyWasWon && keys > 0)
            keys--;                 // the last one is still to fly in
        // Compared after the step above, so a building whose last key is still in flight keeps its
        // sign.
        if (keys == unlockLevel && !isFristUnlock)
        {
            BuildingTip.Shown = false;
            return;
        }
        WriteTip(keys);
        ShowPrize();
    }

    public void RefreshTipText()
    {
        if (BuildingTip is { ShownInTree: true })
            WriteTip(PlayerRuntimeData.PlayerKeys());
    }

    void WriteTip(int keys)
    {
        if (BuildingTip?.GetBelow<Label>(hidden: true) is { } text)
            text.Text = $"{keys}/{unlockLevel}";
    }

    void ShowPrize()
    {
        // Only the first prize is pictured; without prizes or a picture the sign stays as it is.
        if (BuildingTip?.Below("RewardImg")?.Get<Image>() is not { } picture
            || CDManager.Data<DailyBonusInfoTable>()?.GetBonusItemsByTreasureID(UnlockRewardsBoxID) is not { Count: > 0 } prizes)
            return;
        var name = CDManager.Data<BoosterInfoTable>()?.GetPropUseImgByID(prizes[0].itemId, true);
        picture.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Prop/Normal/{name}.png");
    }
}
