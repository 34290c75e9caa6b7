namespace Tobrellan.Game.DmTouch;

/// <summary>One tap, as the tapped object describes itself.</summary>
public struct DmTouchData
{
    public ETouchCType TType;
    public ETouchObjectType TOType;
    public int Param;
    public ETouchItemType srcType;
    public ETouchItemType targetType;
    public int ingredientGourp;
    public int annexParam;
    public int targetId;
}
