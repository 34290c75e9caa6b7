namespace Tobrellan.Game;

/// <summary>A sheet or a crate that stands where a later level brings something.</summary>
public sealed class Cover : Component
{
    public List<SceneObject> Places = [];

    // By now the kitchen has shown what the player may use.
    public override void OnFirstFrame() => Object.Shown = !Places.Exists(place => place.Shown);
}
