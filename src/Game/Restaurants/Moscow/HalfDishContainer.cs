namespace Tobrellan.Game;

/// <summary>A tray with what was fried ahead for pilaf.</summary>
public class HalfDishContainer : Component
{
    Stock? portions;   // none while the tray is not bought

    public int halfDishCount => portions?.Count ?? 0;
    public bool IsEmpty => halfDishCount < 1;
    public bool IsFull => portions?.IsFull == true;

    public void SetUp(Stock stock) => portions = stock;

    public void AddHalfDish() => portions?.Fill();
    public void GetDish() => portions?.Take();
}
