namespace Tobrellan.Game;

/// <summary>Puts the running festival's sign on a button that leads to its decorations.</summary>
public class YachtDecoShopEnterCtr : Component
{
    public SceneObject? spaObj;

    public override void OnCreate()
    {
        if (spaObj is not null || ActivityHomeMenuPanel.ShopName is null)
            return;
        spaObj = AssetsManager.LoadInstance($"Assets/Common/Prefab/YachtDecoShop/shop_{FestivalActivityData.Instance.GetFestivalID()}.prefab", Object);
        spaObj?.ToBack();
    }
}
