namespace Tobrellan.Game;

/// <summary>Beef that is always there, and is rolled up as soon as a gherkin lies on it.</summary>
public abstract class RollingTable : Component
{
    public bool isHaveCuke;

    SimpleProductManager simpleProductManager = null!;
    SceneObject? cukeTrans;
    Action<bool>? rolled;

    public bool IsIdle => simpleProductManager.IsIdle();

    public void Init(Action<bool> whenRolled)
    {
        (rolled, simpleProductManager) = (whenRolled, Get<SimpleProductManager>()!);
        cukeTrans = Child("Cucumber");
        HideCuck();
    }

    public void HideCuck() => LayCuke(false);

    void LayCuke(bool lies)
    {
        isHaveCuke = lies;
        cukeTrans?.Shown = lies;
    }

    /// <summary>False while one lies there or the table is busy.</summary>
    public bool OnCukeClick()
    {
        if (!IsIdle || isHaveCuke)
            return false;
        LayCuke(true);
        return true;
    }

    public void OnTableClick()
    {
        if (!IsIdle || !isHaveCuke)
            return;
        simpleProductManager.AddSlotToTarget(AddSlotToPot);
        cukeTrans?.Shown = false;   // it is inside the roll
    }

    void AddSlotToPot()
    {
        rolled?.Invoke(isHaveCuke);
        HideCuck();
    }
}
