namespace Tobrellan.Game;

/// <summary>Portions that are ready. The last one laid is taken first.</summary>
/// <param name="tray">Where there is one, it keeps the count and shows the portions.</param>
public sealed class Stock(IReadOnlyList<SceneObject> portions, MultipleNumContainerCtrl? tray = null)
{
    int count;

    public int Count => tray?.ReadyCount ?? count;
    public int Capacity { get => tray?.devLevel1 ?? field; set; } = portions.Count;

    public bool IsEmpty => Count < 1;
    public bool IsFull => Count >= Capacity;

    public void Fill()
    {
        if (tray is null)
            Set(Capacity);
        else
            tray.AddAllSlot();
    }

    public void Clear()
    {
        if (tray is null)
            Set(0);
        else
            tray.ClearAllSlot();
    }

    public bool Add() => tray?.AddSimpleSlot() ?? (!IsFull && Set(count + 1));

    public bool Take() => tray?.AddSlotDiceToProduct() ?? (!IsEmpty && Set(count - 1));

    bool Set(int ready)
    {
        count = ready;
        for (var i = 0; i < portions.Count; i++)
            portions[i].Shown = i < ready;
        return true;
    }
}
