using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Shows the first items of a reward in the slots that stand below it, and hides the slots that are left.</summary>
public sealed class RewardSlots : Component
{
    public int Room = 3;   // more than these are drawn smaller

    Vector3? size;   // from the template

    public void Show(List<BonusItem> items, int goldCity = 0)
    {
        size ??= Object.LocalScale;
        for (var i = 0; i < Object.Count; i++)
        {
            Object[i].Shown = i < items.Count;
            if (i < items.Count)
                Object[i].Get<NormalItem>()!.FillInfo(items[i].itemId, items[i].param, imgSetNativeSize: false, goldCity);
        }
        Object.LocalScale = size.Value * Math.Min(1, Room / (float)Math.Clamp(items.Count, 1, Object.Count));
    }
}
