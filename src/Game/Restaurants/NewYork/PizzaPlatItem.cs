namespace Tobrellan.Game;

/// <summary>Dough on a wooden board. What is laid on it is only a picture until the pizza goes into the oven.</summary>
public class PizzaPlatItem : Component
{
    const int toppings = 2;

    public readonly List<int> SlotList = [];   // in the order in which they were laid
    public bool IsPlayingAnim;

    ClipPlayer Player => Child("Toppings")!.Get<ClipPlayer>()!;

    public bool IsWhole => SlotList.Count == toppings && !IsPlayingAnim;

    public bool Takes(int topping, bool first) => !IsPlayingAnim && !SlotList.Contains(topping) && (first || SlotList.Count > 0);

    public void Add(int topping)
    {
        SlotList.Add(topping);
        IsPlayingAnim = true;
        Player.Play($"work{topping}", 1, () => IsPlayingAnim = false);
        Player.Advance(0);
    }

    /// <summary>The pizza has left; there is new dough.</summary>
    public void Clear()
    {
        SlotList.Clear();
        IsPlayingAnim = false;
        Player.Play("idle", 1);
        Player.Advance(0);
    }
}
