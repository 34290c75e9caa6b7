/*
 * Applies draw order, tap handling and vertical mirroring to a figure in a panel. The first two
 * work through the Canvas or Graphic that Get finds, and do nothing without one.
 */
namespace Tobrellan.Game;

/// <summary>A figure in a panel.</summary>
public partial class UISpineAnimCtrl : SpineAnimCtrlBase
{
    public override void SetSortingOrder(string orderName, int sortingOrder)
    {
        if (Get<Canvas>() is not { } canvas)
            return;
        canvas.OwnSorting = true;
        (canvas.Layer, canvas.Order) = (orderName, sortingOrder);
    }

    public void SetRaycastTarget(bool isRaycastTarget)
    {
        if (Get<Graphic>() is { } picture)
            picture.TakesTaps = isRaycastTarget;
    }

    /// <summary>
    /// Abs drops the present sign first, so repeated calls do not toggle: a Y of -2 becomes 2 for
    /// false and stays -2 for true.
    /// </summary>
    public void SetInitalFlipY(bool isFlip) =>
        Object.LocalScale = Object.LocalScale with { Y = MathF.Abs(Object.LocalScale.Y) * (isFlip ? -1 : 1) };
}
