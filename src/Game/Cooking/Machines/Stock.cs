namespace Tobrellan.Game;

/// <summary>Portions that are ready. The last one laid is taken first.</summary>
public sealed class Stock(IReadOnlyList<SceneObject> portions)
{
    public int Count { get; private set; }
    public int Capacity { get; set; } = portions.Count;

    public bool IsEmpty => Count < 1;
    public bool IsFull => Count >= Capacity;

    public void Fill() => Set(Capacity);
    public void Clear() => Set(0);

    public bool Add()
    {
        if (IsFull)
            return false;
        Set(Count + 1);
        return true;
    }

    public bool Take()
    {
        if (IsEmpty)
            return false;
        Set(Count - 1);
        return true;
    }

    void Set(int count)
    {
        Count = count;
        for (var i = 0; i < portions.Count; i++)
            portions[i].Shown = i < count;
    }
}
