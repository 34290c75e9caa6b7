namespace Tobrellan.Game;

// What is laid down jumps there from what was tapped. Only for the eye: the food counts at once.
public abstract partial class Kitchen
{
    const float jumpTime = 0.17f;   // seconds
    const float jumpHeight = 0.9f, highestJump = 1.6f;

    SceneObject? tapped;
    long tappedIn;   // frame

    /// <summary>What is laid in this frame comes from here.</summary>
    protected void Note(SceneObject thing) => (tapped, tappedIn) = (thing, Clock.Frame);

    void Jump(IngredientGroup plate)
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
}
