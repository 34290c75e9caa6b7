namespace Tobrellan.Game;

/// <summary>A plate that may wait with one of its two bean balls.</summary>
public class NilopolisBeanPlateManager : Component
{
    // From the scene
    public SceneObject oneBall = null!;

    int currentCount;

    public int GetCurrentCount() => currentCount;

    public void SetCount(int count)
    {
        currentCount = count;
        oneBall.Shown = count == 1;
    }
}
