/*
 * Turns food numbers and touch types into the touch data that the base kitchen handles, and pours
 * a new drink whenever a cup is emptied.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

/// <summary>What London's kitchens share: taps by number, and drinks that pour themselves.</summary>
public abstract class LondonKitchen : BatchKitchen
{
    protected void TapIngredient(int food)
    {
        // A food without a slot in this kitchen is ignored.
        if (File.SlotOf(food) is { } slot)
            Do(As(ETouchCType.ETCSingle, File.TapOf(slot)));
    }

    protected void Tap(ETouchObjectType type, int place, ETouchCType kind = ETouchCType.ETCSingle) => Dispatch(new() { TOType = type, Param = place, TType = kind });

    protected override void Emptied(Spot from, int dish, Left how)
    {
        if (from.Row.Kind == PlaceKind.cup)
            Pour(from);
    }
}
