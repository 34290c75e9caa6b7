namespace Tobrellan.Game;

/// <summary>Something small that lives on a city's map: it starts by itself, and may answer taps and the events of its clips.</summary>
public abstract class MapDecoration : Component
{
    SpineAnimCtrl? figure;

    /// <summary>Plays the clips on its own object.</summary>
    protected SpineAnimCtrl Figure => figure ??= FigureOn(Object);

    protected static SpineAnimCtrl FigureOn(SceneObject thing)
    {
        var found = thing.Get<SpineAnimCtrl>() ?? thing.Add<SpineAnimCtrl>();
        found.Init();
        return found;
    }

    /// <summary>Turned about its upright axis, it looks the other way.</summary>
    protected void Face(bool isTurned) => Object.LocalAngles = new Vector3(0, isTurned ? 180 : 0, 0);
}
