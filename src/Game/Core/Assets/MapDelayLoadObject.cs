namespace Tobrellan.Game;

/// <summary>A place of a map whose template may come a little later: the player's own area first.</summary>
public class MapDelayLoadObject : Component
{
    const int LevelsPerArea = 10;

    public int Prior;
    public int id;                  // the area
    public int sortingOrder = -1;   // of what is made; 0 and less leave the template's
    public SceneObject? prefab;

    public override void OnFirstFrame()
    {
        Prior = GetPrior();
        MapDelayLoadManager.Instance.AddToManager(this, Prior);
    }

    public virtual int GetPrior() => Math.Abs(id - (PlayerRuntimeData.PlayerSelectedLevel / LevelsPerArea + 1)) switch
    {
        0 => 1,
        1 => 2,
        _ => 3,
    };

    public bool Load()
    {
        if (prefab is null)
        {
            Log.Error(" Miss! " + Name);
            return false;
        }
        var made = prefab.Copy(Object);
        made.ToBack();
        if (sortingOrder > 0)
            SetOrder(made);
        Log.Info($"{prefab.Name} Loaded! {Prior}");
        return true;
    }

    void SetOrder(SceneObject made)
    {
        if (made.Get<Canvas>() is { } canvas)
            canvas.Order = sortingOrder;
        if (made.Get<Rig>() is { } rig)
            rig.Order = sortingOrder;
    }
}
