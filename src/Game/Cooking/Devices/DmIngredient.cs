namespace Tobrellan.Game;

/// <summary>Where the ingredient of a slot may go.</summary>
public partial class DmIngredient : Component
{
    public bool IsUseMulity;   // on an empty place it takes its other looks
    public bool IsNotElastic;
    public bool IsNeedTargetEmpty;   // only onto empty places; else only on top of something
    public int TargetItemLinkCount = -1;   // that many things must lie there already

    public int SlotId => Get<DmDevice>()?.IngredientGameID ?? 0;
}
