namespace Tobrellan.Game;

/// <summary>
/// Lets food change slowly on the fire: the picture of the next stage comes through over the present one.
/// Drinks rise in their glass instead.
/// </summary>
public sealed class FoodStages : Component
{
    const float rawFor = 0.35f;   // share of the cooking time
    const float burnsFrom = 0.6f;   // share of the burning time
    const float burntAtMost = 0.4f;   // darker, it would look lost already
    const float step = 1 / 64f;   // finer steps are not seen

    public SceneSprite Next = null!;
    public Box? Glass;   // shows the drink up to its height
    public float GlassHeight;
    public float RisesFrom = 1;   // dough begins at this share of its height

    DmProduct food = null!;
    float shown = -1;

    public override void OnCreate()
    {
        food = Get<DmProduct>()!;
        Next.Enabled = false;
    }

    // The place has the times: not all food has a clock of its own.
    public override void OnFrame()
    {
        if (GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish or EGameStatus.EGSFinish)
            return;
        var place = Object.Parent?.Parent?.Get<DmProductContainer>();
        if (place is null || food.IsBurn || food.MaxCountDown <= 0)
            Show(0, null);
        else if (!food.IsCompleted && place.WorkingFinishTime > 0)
            Show(Cooked(ShareUntil(place.WorkingFinishTime)), food.OnGridironSprites.Length > 0 ? food.OnGridironSprites : food.NormalSprites);
        else if (food.IsCanBurn && place.OvertimeStartTime > 0)
            Show(burntAtMost * Part(ShareUntil(place.OvertimeStartTime), burnsFrom), food.BurnedSprites);
        else
            Show(0, null);
    }

    float ShareUntil(double time) => Math.Clamp(1 - ((float)(time - Clock.Now) / food.MaxCountDown), 0, 1);

    float Cooked(float share)
    {
        if (food.IsNeedChangeSide)
            share = (share + (food.HaveChangeSide ? 1 : 0)) / 2;
        return Glass is null ? Part(share, rawFor) : share;
    }

    static float Part(float share, float from) => Math.Clamp((share - from) / (1 - from), 0, 1);

    void Show(float share, Sprite?[]? pictures)
    {
        share = MathF.Round(share / step) * step;
        if (share == shown)
            return;
        shown = share;
        Next.Enabled = share > 0;
        if (share <= 0)
            return;
        if (Glass is not null)
        {
            Glass.Size = Glass.Size with { Y = GlassHeight * share };
            return;
        }
        if (pictures is { Length: > 0 })
            Next.Sprite = pictures[Math.Clamp(food.IngredientLevel - 1, 0, pictures.Length - 1)];
        var rises = RisesFrom < 1 && !food.IsCompleted;
        Next.Alpha = rises ? Math.Min(1, 4 * share) : share;
        Next.Object.LocalScale = new(1, rises ? float.Lerp(RisesFrom, 1, share) : 1, 1);
    }
}
