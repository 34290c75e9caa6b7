namespace Tobrellan.Game;

// What is laid down jumps there from what was tapped, and what is thrown away into the bin. Only for the eye: the food counts at once.
public abstract partial class Kitchen
{
    const float jumpTime = 0.17f, tossTime = 0.38f;   // seconds
    const float jumpHeight = 0.9f, highestJump = 1.6f;

    SceneObject? tapped;
    long tappedIn;   // frame

    /// <summary>What is laid in this frame comes from here.</summary>
    protected void Note(SceneObject thing) => (tapped, tappedIn) = (thing, Clock.Frame);

    private protected void Jump(IngredientGroup plate)
    {
        if (plate.Object.GetAbove<DmProductContainer>() is { } place)
            EndShine(place);
        if (tapped.Live() is not { } from || tappedIn != Clock.Frame || plate.NewIngredint.Live() is not { } food || plate.Object.IsBelow(from))
        {
            PlayElasticAnimation(plate.Object);
            return;
        }
        var rest = food.LocalPosition;
        var start = plate.Object.FromWorldPoint(from.Position) with { Z = rest.Z };
        var top = ((start + rest) / 2) + new Vector3(0, Math.Min(highestJump, jumpHeight + (Vector3.Distance(start, rest) * 0.1f)), 0);
        food.LocalPosition = start;
        food.FollowLocalPath([top, rest], jumpTime).Ease(Ease.Linear).OnDone(() => PlayElasticAnimation(plate.Object));
    }

    // Its pictures fly: the dish itself is gone at once.
    protected static void Toss(SceneObject dish)
    {
        if (TrashBinContrl._instance.Live() is not { } bin)
            return;
        var waste = PictureOf(dish, "Waste");
        var mouth = bin.Object.Position with { Z = waste.Position.Z } + new Vector3(0, 1.2f, 0);
        var top = ((waste.Position + mouth) / 2) with { Y = Math.Max(waste.Position.Y, mouth.Y) + jumpHeight };
        waste.TurnBy(-200, tossTime).Ease(Ease.Linear);
        waste.ScaleTo(0.35f, tossTime).Ease(Ease.InQuad);
        waste.FollowPath([top, mouth], tossTime).Ease(Ease.Linear).OnDone(waste.Destroy);
    }

    /// <summary>What is seen of a thing, in front of all food.</summary>
    protected static SceneObject PictureOf(SceneObject thing, string name)
    {
        var whole = new SceneObject(name) { Position = thing.Position };
        var pictures = new List<SceneSprite>();
        thing.AllBelow(pictures);
        foreach (var picture in pictures.Where(picture => picture.Enabled))
        {
            var copy = new SceneObject(picture.Name, whole) { Position = picture.Object.Position, LocalScale = picture.Object.Scale }.Add<SceneSprite>();
            (copy.Sprite, copy.Tint, copy.Layer, copy.Order) = (picture.Sprite, picture.Tint, "DmProductLayer", picture.Order + 1000);
        }
        return whole;
    }
}
