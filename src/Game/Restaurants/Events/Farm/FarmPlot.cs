namespace Tobrellan.Game;

/// <summary>A plot of a bed, from the spade to the seedling that waits for water.</summary>
public class FarmPlot : Component
{
    // From the scene
    public SceneObject Seedling = null!;
    public DishClip Spade = null!;

    /// <summary>The can has not been here yet.</summary>
    public bool WantsWater;

    public bool IsSown => Seedling.Shown || Spade.IsBusy;

    public void Sow() => Spade.Play("dig", () => Seedling.Shown = WantsWater = true);

    /// <summary>The plant itself takes its place.</summary>
    public void Clear() => Seedling.Shown = WantsWater = false;
}
