/*
 * Raises an object above the shade by giving its canvas a sorting of its own, and puts it back
 * later. The constructor saves the old sorting and adds a canvas or hit tester only where one is
 * missing; CancelItemHighLight restores the values and removes just what was added.
 */
namespace Tobrellan.Game;

/// <summary>Something of a canvas that is lifted above a lesson's shade, and what it takes to put it back.</summary>
public sealed class HightLightItem
{
    const int LiftedOrder = 51;

    public readonly SceneObject HightLightGo;
    public readonly bool CantainsCanvas;
    public readonly bool CantainsRaycaster;
    public readonly string LayerName;
    public readonly int LayerSort;

    readonly Canvas canvas;
    readonly HitTester? added;
    readonly bool hadOwnSorting;

    public HightLightItem(SceneObject go, bool needCaster)
    {
        HightLightGo = go;
        // Both flags must be read before anything is added, or the additions would pass for the
        // object's own and stay.
        CantainsCanvas = go.Get<Canvas>() is not null;
        CantainsRaycaster = go.Get<HitTester>() is not null;
        canvas = go.Get<Canvas>() ?? go.Add<Canvas>();
        added = needCaster && !CantainsRaycaster ? go.Add<HitTester>() : null;
        (hadOwnSorting, LayerName, LayerSort) = (canvas.OwnSorting, canvas.Layer, canvas.Order);
        (canvas.OwnSorting, canvas.Layer, canvas.Order) = (true, CommonDefine.Common.SortLayerBeginnerGuide, LiftedOrder);
        SortParts();
    }

    public void CancelItemHighLight()
    {
        if (HightLightGo == null)
            return;
        added.Live()?.Destroy();
        (canvas.OwnSorting, canvas.Layer, canvas.Order) = (hadOwnSorting, LayerName, LayerSort);
        if (!CantainsCanvas)
            canvas.Destroy();
        SortParts();
    }

    /// <summary>
    /// Runs after each change of the canvas, up or down, so that level buttons and buildings set
    /// their parts' order anew.
    /// </summary>
    void SortParts()
    {
        HightLightGo.Get<LevelBtn>()?.ResetSortingOrder();
        HightLightGo.Get<CityBuilding>()?.ResetSortingOrder();
    }
}
