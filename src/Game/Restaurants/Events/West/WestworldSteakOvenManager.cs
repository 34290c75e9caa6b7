namespace Tobrellan.Game;

/// <summary>An oven for the sides of steaks. A batch burns behind the closed door; once that is open, the sides wait to be taken one by one.</summary>
public class WestworldSteakOvenManager : Component
{
    DmProductContainer fire = null!;
    SceneObject? portions;

    public int currentCount;
    public int maxCount = 3;

    public override void OnCreate()
    {
        fire = Get<DmProductContainer>()!;
        portions = Child(Kitchen.PortionsName);
        ReduceProduct(maxCount);
    }

    public bool IsDone() => fire.CouldTakeSlot() || !IsEmpty();
    public bool IsEmpty() => currentCount < 1;
    public bool GetOvenLidState() => fire.IsEmpty();

    /// <summary>Nothing burns any more.</summary>
    public void OpenOvenLid()
    {
        if (!fire.CouldTakeSlot())
            return;
        fire.DestroyCurrentProduct(false);
        Show(maxCount);
    }

    public void ReduceProduct(int count) => Show(Math.Max(0, currentCount - count));

    void Show(int count)
    {
        currentCount = count;
        for (var index = 0; index < portions?.Count; index++)
            portions[index].Shown = index < count;
    }
}
