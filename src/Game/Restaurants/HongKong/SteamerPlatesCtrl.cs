namespace Tobrellan.Game;

/// <summary>A stack of steamer baskets. Only the top one is reached; new ones come in at the bottom.</summary>
public class SteamerPlatesCtrl : Component
{
    public readonly record struct PlateInfo(SceneObject PlateTrans, SceneSprite spriteRenderer, DmProductContainer productContainer);

    const int ordersOfAPlate = 10;

    // From the scene
    public int DeviceID;
    public string Drawing = "";   // of an empty basket

    /// <summary>From the bottom place up.</summary>
    public DmProductContainer[] Plates = [];

    public Vector3[] PlatesV3 = [];
    public int Level;
    public List<PlateInfo> PlateInfoList = [];

    /// <summary>Those that hold food, from the top down.</summary>
    public readonly List<PlateInfo> DisplayPlateList = [];

    public int TopSortingOrderBase => Level * ordersOfAPlate;

    public override void OnFirstFrame()
    {
        Level = PlayerRuntimeData.PlayerDeviceLevel(PlayerRuntimeData.LevelRegion, DeviceID);
        PlateInfoList = [.. Plates.Take(Level).Select(plate => new PlateInfo(plate.Object, plate.Get<SceneSprite>()!, plate))];
        PlatesV3 = [.. PlateInfoList.Select(plate => plate.PlateTrans.LocalPosition)];
        foreach (var (_, basket, _) in PlateInfoList)
            (basket.Sprite, basket.Layer, basket.Enabled) = (Looks.Now?.Picture(Drawing), "DmProductLayer", false);
    }

    /// <summary>The baskets for the next batch, in their places already.</summary>
    public List<SceneObject> GetWhichPlateCanAddProduct()
    {
        var free = PlateInfoList.FindAll(plate => plate.productContainer.IsEmpty());
        free.Reverse();
        DisplayPlateList.RemoveAll(free.Contains);
        DisplayPlateList.AddRange(free);
        foreach (var (below, plate) in DisplayPlateList.Index())
        {
            plate.PlateTrans.LocalPosition = PlatesV3[Level - 1 - below];
            (plate.spriteRenderer.Enabled, plate.spriteRenderer.Order) = (true, TopSortingOrderBase - (below * ordersOfAPlate));
        }
        return free.ConvertAll(plate => plate.PlateTrans);
    }

    /// <summary>Food stays between its basket and the one above.</summary>
    public void ChangePlateProductSpriteOrder()
    {
        var pictures = new List<SceneSprite>();
        foreach (var plate in DisplayPlateList)
        {
            pictures.Clear();
            plate.productContainer.GetIngredientGroup()?.AllBelow(pictures, hidden: true);
            foreach (var picture in pictures)
                picture.Order = plate.spriteRenderer.Order + (picture.Order % ordersOfAPlate);
        }
    }

    public DmProductContainer? GetTopestPlateContainer() => DisplayPlateList is [var top, ..] ? top.productContainer : null;

    public void DelTopestPlate()
    {
        if (DisplayPlateList is not [var top, ..])
            return;
        top.spriteRenderer.Enabled = false;
        DisplayPlateList.RemoveAt(0);
    }
}
