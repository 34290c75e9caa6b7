namespace Tobrellan.Game;

/// <summary>The row of skins: dragging it puts the prices away.</summary>
public sealed class HomeScoreView : ScrollBox
{
    public HomeItemSkinDialog homeItemSkinDialog = null!;

    public override void OnDragBegin(PointerData pointer)
    {
        base.OnDragBegin(pointer);
        homeItemSkinDialog.HideTips();
    }
}
