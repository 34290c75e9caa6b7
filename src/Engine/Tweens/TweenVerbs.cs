/*
 * Each verb creates a tween and hands it back already listed to run, so callers need only chain
 * settings such as Delay, Ease or Loops. Plain values go through Tweens.To with a getter and a
 * setter; turns, paths and shakes have tween classes of their own. The start is read at the first
 * move after the delay, not when the verb is called. The object given to the tween as its target
 * decides what Tweens.Kill, Pause and Play find it by, and whose destruction ends it.
 */
using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>
/// What can be moved, as verbs. Moves, turns and scales belong to the scene object, also when a component is asked;
/// fades and tints belong to the picture or fader itself.
/// </summary>
public static class TweenVerbs
{
    extension(SceneObject thing)
    {
        /// <summary>To a place in the world.</summary>
        public Tween MoveTo(Vector3 to, double seconds) => Tweens.To(thing, static o => o.Position, static (o, v) => o.Position = v, to, seconds);

        // The setter reads the present position and swaps only X, so a tween of Y can run beside
        // it. Beside MoveTo, which writes all axes, the one started later wins in each frame.
        public Tween MoveXTo(float to, double seconds) => Tweens.To(thing, static o => o.Position.X, static (o, v) => o.Position = o.Position with { X = v }, to, seconds);

        public Tween MoveYTo(float to, double seconds) => Tweens.To(thing, static o => o.Position.Y, static (o, v) => o.Position = o.Position with { Y = v }, to, seconds);

        /// <summary>To a place in the parent.</summary>
        public Tween MoveLocalTo(Vector3 to, double seconds) => Tweens.To(thing, static o => o.LocalPosition, static (o, v) => o.LocalPosition = v, to, seconds);

        // Measured in the parent, so the object still follows a parent that moves meanwhile.
        public Tween MoveLocalXTo(float to, double seconds) => Tweens.To(thing, static o => o.LocalPosition.X, static (o, v) => o.LocalPosition = o.LocalPosition with { X = v }, to, seconds);

        public Tween MoveLocalYTo(float to, double seconds) => Tweens.To(thing, static o => o.LocalPosition.Y, static (o, v) => o.LocalPosition = o.LocalPosition with { Y = v }, to, seconds);

        /// <summary>Moves a box: its offset from its anchors.</summary>
        public Tween OffsetTo(Vector2 to, double seconds) => Tweens.To(thing, static o => o.Box!.Offset, static (o, v) => o.Box!.Offset = v, to, seconds);

        // The object needs a Box. Without one the getter throws at the first move, not here; the
        // tween then reports the error and ends.
        public Tween OffsetXTo(float to, double seconds) => Tweens.To(thing, static o => o.Box!.Offset.X, static (o, v) => o.Box!.Offset = o.Box.Offset with { X = v }, to, seconds);

        public Tween OffsetYTo(float to, double seconds) => Tweens.To(thing, static o => o.Box!.Offset.Y, static (o, v) => o.Box!.Offset = o.Box.Offset with { Y = v }, to, seconds);

        // Needs a Box as the offset verbs do, and writes both sides at once.
        public Tween SizeTo(Vector2 to, double seconds) => Tweens.To(thing, static o => o.Box!.Size, static (o, v) => o.Box!.Size = v, to, seconds);

        public Tween ScaleTo(Vector3 to, double seconds) => Tweens.To(thing, static o => o.LocalScale, static (o, v) => o.LocalScale = v, to, seconds);

        // Sets all three axes to the same size, Z included. Tweens.Steps builds its line from this
        // one.
        public Tween ScaleTo(float to, double seconds) => thing.ScaleTo(new Vector3(to), seconds);

        // Leaves Y and Z as they are at that moment, so a squash can pair it with ScaleYTo.
        public Tween ScaleXTo(float to, double seconds) => Tweens.To(thing, static o => o.LocalScale.X, static (o, v) => o.LocalScale = o.LocalScale with { X = v }, to, seconds);

        public Tween ScaleYTo(float to, double seconds) => Tweens.To(thing, static o => o.LocalScale.Y, static (o, v) => o.LocalScale = o.LocalScale with { Y = v }, to, seconds);

        /// <summary>To angles in the parent, the shortest way.</summary>
        public Tween TurnTo(Vector3 angles, double seconds) => new TurnToTween(thing, angles, seconds);

        // Around Z, with X and Y brought to 0. An object already flat stays on the plain Z path of
        // TurnToTween.
        public Tween TurnTo(float angle, double seconds) => new TurnToTween(thing, new Vector3(0, 0, angle), seconds);

        /// <summary>By full turns. Several at once add up.</summary>
        public Tween TurnBy(Vector3 angles, double seconds) => new TurnByTween(thing, angles, seconds);

        // 720 makes two whole turns, where TurnTo would see no more than the final angle.
        public Tween TurnBy(float angle, double seconds) => new TurnByTween(thing, new Vector3(0, 0, angle), seconds);

        /// <summary>Along points in the world, from where it is, at even speed.</summary>
        public Tween FollowPath(IReadOnlyList<Vector3> points, double seconds, bool smooth = true, int resolution = 10) =>
            new PathTween(thing, points, seconds, smooth, resolution, local: false);

        /// <summary>Along points in the parent.</summary>
        public Tween FollowLocalPath(IReadOnlyList<Vector3> points, double seconds, bool smooth = true, int resolution = 10) =>
            new PathTween(thing, points, seconds, smooth, resolution, local: true);

        /// <summary>Shakes it so many times a second and leaves it where it was.</summary>
        public Tween ShakePlace(Vector3 strength, double seconds, int swings = 10, bool fades = true) =>
            new ShakeTween(thing, static o => o.LocalPosition, static (o, v) => o.LocalPosition = v, strength, seconds, swings, fades).Ease(Ease.Linear);

        // Linear keeps the swings evenly spaced; the default OutQuad would crowd them at the
        // beginning. The swing count is swings * seconds rounded up, at least 2: 10 a second for
        // 0.25 seconds gives 3.
        public Tween ShakeTurn(float degrees, double seconds, int swings = 10, bool fades = true) =>
            new ShakeTween(thing, static o => o.LocalAngles, static (o, v) => o.LocalAngles = v, new Vector3(0, 0, degrees), seconds, swings, fades).Ease(Ease.Linear);

        // Z has a strength of 0 and keeps its scale. With strength 0.2 a swing is 0.12 to 0.2 to
        // either side before fading.
        public Tween ShakeScale(float strength, double seconds, int swings = 10, bool fades = true) =>
            new ShakeTween(thing, static o => o.LocalScale, static (o, v) => o.LocalScale = v, new Vector3(strength, strength, 0), seconds, swings, fades).Ease(Ease.Linear);
    }

    /// <summary>
    /// All of these pass on to the scene object, which becomes the target: Tweens.Kill needs
    /// part.Object, as the component itself matches nothing here. Paths and shakes have no short
    /// form and are called on part.Object.
    /// </summary>
    extension(Component part)
    {
        public Tween MoveTo(Vector3 to, double seconds) => part.Object.MoveTo(to, seconds);
        public Tween MoveXTo(float to, double seconds) => part.Object.MoveXTo(to, seconds);
        public Tween MoveYTo(float to, double seconds) => part.Object.MoveYTo(to, seconds);
        public Tween MoveLocalTo(Vector3 to, double seconds) => part.Object.MoveLocalTo(to, seconds);
        public Tween MoveLocalXTo(float to, double seconds) => part.Object.MoveLocalXTo(to, seconds);
        public Tween MoveLocalYTo(float to, double seconds) => part.Object.MoveLocalYTo(to, seconds);
        // The box is that of the component's object, so the same need for one holds.
        public Tween OffsetTo(Vector2 to, double seconds) => part.Object.OffsetTo(to, seconds);
        public Tween OffsetXTo(float to, double seconds) => part.Object.OffsetXTo(to, seconds);
        public Tween OffsetYTo(float to, double seconds) => part.Object.OffsetYTo(to, seconds);
        public Tween SizeTo(Vector2 to, double seconds) => part.Object.SizeTo(to, seconds);
        // Takes a size per axis; the float form below spreads one size over all three.
        public Tween ScaleTo(Vector3 to, double seconds) => part.Object.ScaleTo(to, seconds);
        public Tween ScaleTo(float to, double seconds) => part.Object.ScaleTo(to, seconds);
        public Tween ScaleXTo(float to, double seconds) => part.Object.ScaleXTo(to, seconds);
        public Tween ScaleYTo(float to, double seconds) => part.Object.ScaleYTo(to, seconds);
        // Ends at these angles, however the object stood before.
        public Tween TurnTo(Vector3 angles, double seconds) => part.Object.TurnTo(angles, seconds);
        public Tween TurnTo(float angle, double seconds) => part.Object.TurnTo(angle, seconds);
        // Ends relative to where the object stands, so calling it twice turns twice as far.
        public Tween TurnBy(Vector3 angles, double seconds) => part.Object.TurnBy(angles, seconds);
        public Tween TurnBy(float angle, double seconds) => part.Object.TurnBy(angle, seconds);
    }

    /// <summary>
    /// The target is the picture itself, not its scene object: killing the tweens of the object
    /// leaves a fade running, and two pictures can fade apart.
    /// </summary>
    extension(Visual picture)
    {
        public Tween FadeTo(float alpha, double seconds) => Tweens.To(picture, static p => p.Alpha, static (p, v) => p.Alpha = v, alpha, seconds);

        // Mixed by Color.Mix, which Mixer picks for colors.
        public Tween TintTo(Color tint, double seconds) => Tweens.To(picture, static p => p.Tint, static (p, v) => p.Tint = v, tint, seconds);
    }

    extension(Image image)
    {
        // Bound to the image, so it is stopped through the image and not through its object.
        public Tween FillTo(float fill, double seconds) => Tweens.To(image, static i => i.Fill, static (i, v) => i.Fill = v, fill, seconds);
    }

    extension(Fader fader)
    {
        // Changes the fader's own alpha and leaves the alpha of single pictures to their own
        // tweens.
        public Tween FadeTo(float alpha, double seconds) => Tweens.To(fader, static f => f.Alpha, static (f, v) => f.Alpha = v, alpha, seconds);
    }
}
