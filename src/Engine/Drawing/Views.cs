/*
 * Compares, for each watcher, whether its object is in view now with the InView flag from the last
 * run, and calls OnInView only on a change. IsSeen searches the object's visuals and then its
 * shown children until one passes Sees, which tests settled bounds against the camera's frame.
 * Nothing is drawn for this.
 */
namespace Tobrellan.Engine;

/// <summary>Tells components when the pictures on their object and below come into any camera's view, and when they have left all. Also runs undrawn.</summary>
static class Views
{
    static readonly List<Component> told = [];

    public static void RunFrame()
    {
        told.AddRange(DrawOrder.Watchers);
        foreach (var watcher in told)
        {
            // An inactive watcher counts as out of view: its flag drops without a call, so it
            // hears OnInView(true) once it is active and seen again.
            var inView = watcher.Active && IsSeen(watcher.Object);
            if (inView == watcher.InView || watcher.Gone)
                continue;
            watcher.InView = inView;
            if (watcher.Active)
                Guard.Run(watcher, inView ? static c => c.OnInView(true) : static c => c.OnInView(false));
        }
        told.Clear();
    }

    static bool IsSeen(SceneObject place)
    {
        foreach (var component in place.Components)
        {
            if (component is Visual { Enabled: true } picture && Sees(picture.Group.Camera ?? Camera.Main, picture))
                return true;
        }
        foreach (var child in place.Children)
        {
            if (child.ShownInTree && IsSeen(child))
                return true;
        }
        return false;
    }

    static bool Sees(Camera camera, Visual picture)
    {
        var bounds = picture.Bounds;
        if (bounds.IsEmpty)
            return false;
        picture.Settle();
        return camera.Look().MapRect(picture.Matrix.MapRect(bounds)).IntersectsWith(camera.Frame);
    }
}
