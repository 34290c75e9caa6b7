/*
 * Builds the marks on the globe and moves them with it. Settle comes first and creates scenery,
 * clouds and cities; LayRoute then adds the dots of a route, hidden until ShowRoute uncovers them.
 * Whatever is placed goes into marks, and Follow, meant for every frame, lets the clouds drift and
 * then has each mark work out its place on the screen. Earth, the layers, Target and Ship must be
 * assigned before any of this.
 */
namespace Tobrellan.Game;

/// <summary>All that stands on the globe, sails over it or floats above it.</summary>
public sealed class GlobeSurface : Component
{
    const float SceneryWidth = 92, AnimalWidth = 76, DotWidth = 24, CloudWidth = 190;
    const float SceneryLean = 34, CloudLean = 20, CloudHeight = 0.03f;
    /// <summary>
    /// Time for one full turn, which makes 1.5 degrees a second.
    /// </summary>
    const float CloudRound = 240;   // seconds

    /// <summary>
    /// One cloud per entry, so adding a latitude also narrows the spacing in longitude.
    /// </summary>
    static readonly float[] cloudLatitudes = [12, -30, 38, -8, -46, 22, -20, 4, 46, -38, 16, -14];

    public SceneObject Earth = null!;
    public SceneObject Scenery = null!, Way = null!, Cities = null!, Clouds = null!;
    public TargetAniCtrl Target = null!;
    public WorldShipAniCtrl Ship = null!;

    /// <summary>
    /// Holds clouds and dots too; the two lists below pick them out for drifting and for
    /// uncovering.
    /// </summary>
    readonly List<GlobeMark> marks = [];
    readonly List<GlobeMark> clouds = [];
    readonly List<GlobeMark> dots = [];

    /// <summary>Puts everything in its place, and gives the cities in the order of the tour.</summary>
    public List<WorldCtiyPoint> Settle(GlobePlace[] cities)
    {
        // North is always up, so what lies further south covers the rest.
        foreach (var place in GlobePlace.Load("scenery").OrderByDescending(static place => place.Lat))
            PutScenery(place);
        for (var i = 0; i < cloudLatitudes.Length; i++)
            PutCloud(i);
        // ToList creates each city once and fixes the order of the tour. The loop below changes
        // just the drawing order: the southernmost city is brought to the front last and ends on
        // top.
        var points = cities.Select(PutCity).ToList();
        foreach (var point in points.OrderByDescending(static point => point.Mark.Direction.Y))
            point.Object.ToFront();
        foreach (var traveller in (GlobeMark[])[Target.Mark, Ship.Mark])
        {
            // Both travellers stay hidden until their part of the voyage, but are followed like
            // other marks.
            traveller.IsThere = false;
            marks.Add(traveller);
        }
        return points;
    }

    /// <summary>Lays its dots, none of them to be seen yet.</summary>
    public void LayRoute(SeaRoute route)
    {
        dots.AddRange(route.Dots.Select(dot => Put(Way, "art/world/route-dot", DotWidth, dot)));
        ShowRoute(0);
    }

    public void ShowRoute(float share)
    {
        // With 11 dots a share of 0.5 shows the first five, and a share of 1 shows ten: the last
        // dot, at the new harbour, stays hidden. A share of 0 hides them all.
        for (var i = 0; i < dots.Count; i++)
            dots[i].IsThere = i < share * (dots.Count - 1);
    }

    public void Follow()
    {
        // The negative angle carries the clouds east. They drift before the marks follow, so the
        // new place shows in the same frame, and normalising keeps rounding errors from piling up.
        var wind = Quaternion.CreateFromAxisAngle(Vector3.UnitY, -MathF.Tau * (float)Clock.Delta / CloudRound);
        foreach (var cloud in clouds)
            cloud.Direction = Vector3.Normalize(Vector3.Transform(cloud.Direction, wind));
        var camera = Camera.Main;
        foreach (var mark in marks)
            mark.Follow(Earth, camera);
    }

    void PutScenery(GlobePlace place)
    {
        var isAnimal = place.Art is null;
        var mark = isAnimal
            ? Put(Scenery, $"art/ready/{place.Pic}", AnimalWidth, place.Direction)
            : Put(Scenery, $"art/world/{place.Art}", SceneryWidth, place.Direction);
        mark.Lean = SceneryLean;
        // The sway turns the picture inside the mark, because Follow sets the mark's own angles
        // anew. The time runs from 0.9 to 1.5 with the number of marks, so neighbours do not sway
        // in step.
        if (isAnimal)
            mark.Object[0].TurnBy(12, 0.9 + marks.Count % 5 * 0.15).Ease(Ease.InOutSine).Loops(0, backAndForth: true);
    }

    void PutCloud(int number)
    {
        // The clouds are spread evenly: of twelve, number 3 stands at longitude 90 and latitude -8
        // and uses picture 1.
        var place = new GlobePlace(360f * number / cloudLatitudes.Length, cloudLatitudes[number]);
        var cloud = Put(Clouds, $"art/ui/cloud-{number % 3 + 1}", CloudWidth, place.Direction);
        (cloud.Lean, cloud.Height) = (CloudLean, CloudHeight);
        clouds.Add(cloud);
    }

    WorldCtiyPoint PutCity(GlobePlace place)
    {
        var point = Assets.Load<SceneObject>("pieces/globe-city")!.Copy(Cities).Get<WorldCtiyPoint>()!;
        point.Mark.Direction = place.Direction;
        marks.Add(point.Mark);
        return point;
    }

    /// <summary>
    /// The mark is listed even if its picture cannot be loaded, and then shows nothing. The height
    /// keeps the sprite's proportions: 200 by 100 at a width of 92 becomes 92 by 46. Pictures take
    /// no taps, which leaves the pointer to what lies beneath.
    /// </summary>
    GlobeMark Put(SceneObject layer, string picture, float width, Vector3 direction)
    {
        var mark = new SceneObject("Mark", layer).Add<GlobeMark>();
        mark.Object.Add<Box>();
        mark.Direction = direction;
        marks.Add(mark);
        if (new SceneObject("Picture", mark.Object).Add<Image>() is var image && Assets.Load<Sprite>(picture) is { } sprite)
        {
            (image.Sprite, image.TakesTaps) = (sprite, false);
            image.Box.Pivot = sprite.Pivot;
            image.Box.Size = sprite.Size * width / sprite.Size.X;
        }
        return mark;
    }
}
