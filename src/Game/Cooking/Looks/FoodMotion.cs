namespace Tobrellan.Game;

/// <summary>
/// Food that moves on the fire. It wears the picture that the food would show, so one set of clips does for all food.
/// Where the clips have no "turned" for the second half, it goes on with "work".
/// </summary>
public sealed class FoodMotion : ProductSpineAnimHandle
{
    public SceneSprite Body = null!;

    DmProduct? food;
    SceneSprite? still;
    bool isBurnt;

    public override void PlayDrangonAnimation(string? aniname, int playtimes)
    {
        if (!isInited)
            Init();
        food ??= Object.Parent!.Get<DmProduct>()!;
        still ??= food.Get<SceneSprite>()!;
        var isDone = food.IsCompleted || aniname == "done";
        if (!isDone && food.WorkingSprites.Length >= food.IngredientLevel)
            still.Sprite = food.WorkingSprites[food.IngredientLevel - 1];
        var usual = food.IsBurn ? "burn" : isDone ? "done" : "work";
        Player?.Play(aniname is not null && Player.Has(aniname) ? aniname : usual);
    }

    public override void OnLateFrame()
    {
        if (food is null || still is null)
            return;
        if (food.IsBurn && !isBurnt)
            Player?.Play("burn");
        isBurnt = food.IsBurn;
        (Body.Enabled, Body.Sprite, Body.Tint) = (!still.Enabled, still.Sprite, still.Tint);
    }
}
