/*
 * Fills the sign of a locked building with the keys held of unlockLevel and, except for restaurant
 * 1, with the picture of the first prize. InitBuilding calls InitBuildingTip after ReadState has
 * set isLock, on which the first test rests. RefreshTipText later rewrites the count alone, and
 * does so only while the sign is visible.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// The sign above a locked building: keys held of keys needed, and the prize.
public partial class CityBuilding
{
    const int KeyWasWon = 0x55;

    static readonly Vector3 chineseBoxPlace = new(156, 59, 0);

    public void InitBuildingTip()
    {
        if (BuildingTip is null)
            return;
        if (!isLock)
        {
            BuildingTip.Shown = false;
            return;
        }
        var keys = PlayerRuntimeData.PlayerKeys();
        // Too many keys for the city or for this building leave the sign as it stands, neither
        // filled nor hidden.
        if (keys > Levels.GetCurrentCityMaxKey(cityId) || keys > unlockLevel)
            return;
        // With unlockLevel 5 and five keys held, the count falls to 4, so the sign reads 4/5 and
        // the test below does not hide it.
        if (Global.LevelTK == KeyWasWon && keys > 0)
            keys--;                 // the last one is still to fly in
        if (keys == unlockLevel && !(isFristUnlock && Global.LevelTK == KeyWasWon))
        {
            BuildingTip.Shown = false;
            return;
        }
        // A null TipOrder keeps the order that the prefab's canvas came with.
        if (!IsRestaurant && MapTemplates.Make(MapTemplates.Folder + "CityMapKeyTip/KeysTipItem.prefab", BuildingTip)?.Get<Canvas>() is { } canvas)
            canvas.Order = TipOrder ?? canvas.Order;
        BuildingTip.GetBelow<Button>(hidden: true)?.Click.Add(ClickTip);
        WriteTip(keys);
        if (!IsRestaurant || Id != 1)
            ShowPrize(BuildingTip.Below("BoxImg"));
    }

    public void RefreshTipText()
    {
        if (BuildingTip is { ShownInTree: true })
            WriteTip(PlayerRuntimeData.PlayerKeys());
    }

    // Tips lie in a layer of their own, above all that stands on the map.
    int? TipOrder => (cityId, Id) switch
    {
        (2, 5) => 23,
        (2, 8) => 24,
        (3, 3 or 5 or 6) => 15,
        (3, 8) => 32,
        (2 or 3, _) => null,
        _ => 0,
    };

    void WriteTip(int keys) => BuildingTip?.GetBelow<Label>(hidden: true)?.Text = $"{keys}/{unlockLevel}";

    void ShowPrize(SceneObject? box)
    {
        // Without a first prize the picture stays as it is.
        if (box?.Child("RewardImg")?.Get<Image>() is not { } picture || Prizes is not [var first, ..])
            return;
        picture.Sprite = MapTemplates.PropIcon(CDManager.Data<BoosterInfoTable>().GetPropUseImgByID(first.itemId, true));
        if (LanguageManager.Instance.CurrentLanguage == LanguageType.ChineseSimplified)
            box.LocalPosition = chineseBoxPlace;
    }
}
