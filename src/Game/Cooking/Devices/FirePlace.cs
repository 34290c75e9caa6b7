/*
 * Turns the state of the DmProductContainer on the same object into glow, door, steam, sparks and
 * a burn sign. OnFrame derives a stage from the container, lets Enter do what happens once on a
 * change, then eases heat and shut towards the goals of that stage and draws them. Linked places
 * read each other's stage, so a shared glow or door answers to both, and a filled place borrows
 * tap area from an empty neighbour. Build sets all this up; of two sharing places the first must
 * be built before the second, which receives it as before.
 */
namespace Tobrellan.Game;

/// <summary>The fire under food and the door before it, the steam of what is done and the sign over what is burnt. Two places may share fire and door.</summary>
public sealed class FirePlace : Component
{
    const float warmUp = 0.35f, doorTime = 0.18f;   // seconds
    const float doorDrop = 0.24f;
    /// <summary>
    /// Alpha moves in sixteenths, which a float holds exactly, so the equality tests in ShowGlow
    /// and ShowDoor are reliable.
    /// </summary>
    const float step = 1 / 16f;
    const float signSize = 0.72f;
    const float reach = 0.8f;   // into the empty place beside it

    enum Stage { Empty, Cooking, Done, Burnt }

    public SceneSprite? Glow;
    public SceneSprite? Door;
    public Particles? Steam;
    public Particles? Sparks;
    public SceneObject? Warning;
    public FirePlace? Neighbour;

    DmProductContainer place = null!;
    Vector3 doorAt;
    float heat, shut;
    /// <summary>
    /// No alpha is ever -1, so the first frame writes to the pictures whatever their state.
    /// </summary>
    float shownHeat = -1, shownShut = -1;
    Stage stage;
    bool reaches;

    public override void OnCreate()
    {
        place = Get<DmProductContainer>()!;
        if (Door is not null)
            doorAt = Door.Object.LocalPosition;
    }

    public override void OnFrame()
    {
        if (GameInstance.LevelCurrentStatus is EGameStatus.EGSPaused or EGameStatus.EGSWaitFinish)
            return;
        // The order decides: a place that still works counts as cooking before burning is asked
        // about, and Done is what remains.
        var now = place.IsEmpty() ? Stage.Empty : place.Working ? Stage.Cooking : place.ProductIsBurned() ? Stage.Burnt : Stage.Done;
        if (now != stage)
            Enter(now);
        // Without a living neighbour this is Empty, which adds no heat and leaves the door to this
        // place alone.
        var beside = Neighbour.Live()?.stage ?? Stage.Empty;
        heat = Approach(heat, Math.Max(HeatOf(stage), HeatOf(beside)), warmUp);
        shut = Approach(shut, stage == Stage.Cooking || beside == Stage.Cooking ? 1 : 0, doorTime);
        if (Glow is not null)
            ShowGlow(Glow);
        if (Door is not null)
            ShowDoor(Door);
        if (Neighbour is not null)
            Reach(stage != Stage.Empty && beside == Stage.Empty);
    }

    // A tap on the middle of an oven means the one cake in it.
    void Reach(bool isAlone)
    {
        // Without both hit shapes it leaves before reaches changes, so the next frame tries again.
        if (isAlone == reaches || Get<HitShape>() is not { } own || Neighbour!.Get<HitShape>() is not { } other)
            return;
        reaches = isAlone;
        // Giving back uses the same amounts with the sign turned, so the boxes return to their
        // former size and offset.
        var more = new Vector2(isAlone ? reach : -reach, 0);
        // With the neighbour on the right, the own box grows by 0.8 and its centre moves 0.4 to
        // the right, so its left edge stays. The other box shrinks by 0.8 and moves 0.4 too, so
        // its right edge stays.
        var shift = MathF.Sign(Neighbour.Object.Position.X - Object.Position.X) * more / 2;
        (own.Size, own.Offset) = (own.Size + more, own.Offset + shift);
        (other.Size, other.Offset) = (other.Size - more, other.Offset + shift);
    }

    // Coals glow on. Ovens go dark when they open, so that what is done stands out, but not behind what is black.
    float HeatOf(Stage of) => of switch
    {
        Stage.Empty => 0,
        Stage.Cooking => 1,
        _ when Sparks is not null => 1,
        Stage.Burnt => 0.5f,
        _ => 0,
    };

    /// <summary>
    /// Moves at a steady pace and stops at the goal without passing it. A frame of 0.035 seconds
    /// with warmUp 0.35 changes the value by at most 0.1.
    /// </summary>
    static float Approach(float now, float goal, float seconds) => now + Math.Clamp(goal - now, -Clock.Delta / seconds, Clock.Delta / seconds);

    void Enter(Stage next)
    {
        // Must be asked before stage is overwritten. Food that was put down ready goes from Empty
        // to Done and gets no bounce.
        if (stage == Stage.Cooking && next == Stage.Done)
            GameLogicManager.InScene?.PlayElasticAnimation(place.GetIngredientGroup());
        stage = next;
        Send(Steam, stage == Stage.Done);
        Send(Sparks, stage == Stage.Cooking);
        if (Warning is not { } sign)
            return;
        // Ends a growth that is still waiting or running, which would otherwise work against the
        // new scale.
        Tweens.Kill(sign);
        sign.Shown = stage == Stage.Burnt;
        sign.LocalScale = Vector3.Zero;
        // The sign is a child of the place, so dividing cancels the scale of the place: at 0.5 the
        // local goal is 1.44, which again shows as 0.72.
        if (sign.Shown)
            sign.ScaleTo(signSize / Object.LocalScale.X, 0.3).Ease(Ease.OutBack).Delay(0.15);
    }

    static void Send(Particles? particles, bool on)
    {
        if (on)
            particles?.Play();
        else
            particles?.Stop();
    }

    // Fading makes new paints, so it goes in steps.
    void ShowGlow(SceneSprite glow)
    {
        // Swings between 0.9 and 1, so full heat gives alphas from 14/16 to 1. The index shifts
        // the phase, so that places don't flicker in step.
        var flicker = 0.95f + (0.05f * MathF.Sin(((float)Clock.Now * 5) + Object.Index));
        var alpha = MathF.Round(heat * flicker / step) * step;
        if (alpha == shownHeat)
            return;
        shownHeat = alpha;
        glow.Enabled = alpha > 0;
        glow.Alpha = alpha;
    }

    void ShowDoor(SceneSprite door)
    {
        var alpha = MathF.Round(shut / step) * step;
        if (alpha == shownShut)
            return;
        shownShut = alpha;
        door.Enabled = alpha > 0;
        door.Alpha = alpha;
        // The door rises while it fades in: at alpha 0.5 it is 0.12 below its closed position, at
        // 1 exactly there.
        door.Object.LocalPosition = doorAt - new Vector3(0, doorDrop * (1 - alpha), 0);
    }

    /// <summary>Puts the fire of a look on a place: what its drawings call "busy" below the food, "door" before it.</summary>
    public static void Build(SceneObject place, Looks looks, string look, int depth, float scale, FirePlace? before)
    {
        var fire = place.Add<FirePlace>();
        var shares = looks.Number(look, "share", 1) == 2;   // then the first place has the glow and the second the door
        if (!shares || before is null)
            fire.Glow = Picture(place, "Glow", looks.Drawings(look, "busy"), depth * 10, scale);
        if (!shares || before is not null)
            fire.Door = Picture(place, "Door", looks.Drawings(look, "door"), (depth * 10) + 9, scale);
        // Linked both ways, since the glow of the first must also follow the second, and the door
        // of the second the first.
        if (shares && before is not null)
            (fire.Neighbour, before.Neighbour) = (before, fire);

        // Offsets are divided by the scale because the clouds hang below the scaled place.
        var steam = new Vector3(looks.Offset(look, "steam"), 0) / scale;
        if (looks.Number(look, "cold", 0) == 0)
            fire.Steam = Cloud("pieces/food-steam", place, steam, (depth * 10) + 10);
        // Without a container the right side isn't evaluated either, so no smoke is made.
        place.Get<DmProductContainer>()?.BurnedSmoke = Cloud("pieces/food-smoke", place, steam, (depth * 10) + 10);
        // Having sparks also keeps the heat at 1 for done and burnt food, see HeatOf.
        if (looks.Number(look, "sparks", 0) > 0)
            fire.Sparks = Cloud("pieces/food-sparks", place, default, (depth * 10) + 8);

        fire.Warning = new("Warning", place) { Shown = false, LocalPosition = new(looks.Offset(look, "clock") / scale, 0) };
        var sign = fire.Warning.Add<SceneSprite>();
        (sign.Sprite, sign.Layer, sign.Order) = (Assets.Load<Sprite>("art/kitchen/clock-warning"), "DmProductLayer", 899);
    }

    static SceneSprite? Picture(SceneObject place, string name, IEnumerable<Looks.Part> drawings, int order, float scale)
    {
        // Takes the first drawing and leaves the loop; a look without drawings gives null, and
        // OnFrame then skips that picture.
        foreach (var drawing in drawings)
        {
            var size = drawing.Scale / scale;
            var picture = new SceneObject(name, place) { LocalPosition = new(drawing.At / scale, 0), LocalScale = new(size, size, 1) }.Add<SceneSprite>();
            (picture.Layer, picture.Order, picture.Enabled) = ("DmProductLayer", order, false);
            picture.Object.Add<LevelLook>().Drawing = drawing.Drawing;
            return picture;
        }
        return null;
    }

    static Particles? Cloud(string piece, SceneObject place, Vector3 at, int order)
    {
        var cloud = Assets.Load<SceneObject>(piece)!.Copy(place);
        cloud.LocalPosition = at;
        var particles = cloud.Get<Particles>();
        particles?.Order = order;
        return particles;
    }
}
