namespace Tobrellan.Game;

/// <summary>The board where bean dough is shaped, one piece at a time. Pieces that are ready do not hinder the next.</summary>
public class NilopolisBeanWorktopManager : BaseProductManager
{
    public MultipleProductContainerManager pieces = null!;

    public bool IsEmpty() => pieces.IsEmpty();
    public bool IsFull() => pieces.IsFull();
    public int GetCurrentCount() => pieces.GetCurrentCount();
    public void ReduceProduct(int count) => pieces.ReduceProduct(count);

    public void AddSlotToTarget()
    {
        if (!IsWorking())
            Work.Take();
        Run(StartMaking());
    }

    public override void WorkDone()
    {
        pieces.AddProduct(1);
        GameLogicManager.InScene?.PlayElasticAnimation(Object);
    }
}
