namespace Tobrellan.Game;

/// <summary>The player's finger in the festival hall: a long press on an item changes its decoration.</summary>
public sealed class ActivityHomeTouchAction : HomeTouchBase
{
    public ActivityYachtItem? TouchItemObj;

    protected override bool MayShowRing => true;

    protected override void Take(SceneObject? pressed) => TouchItemObj = pressed?.Get<ActivityYachtItem>();

    protected override void Hold()
    {
        if (TouchItemObj.Live() is not { } item || ActivityHomeManager.instance is not { } hall)
            return;
        if (!IsHeldLong(withRing: HoldonTime == 0 && hall.changeNode.IsHaveSkin(item.id)))
            return;
        MoveEnd();
        hall.ShowSkinChangeNode(item.id);
    }
}
