namespace Tobrellan.Game;

// What the machines show while the kitchen works.
public abstract partial class Kitchen
{
    const float clockSize = 0.0082f;

    static readonly Color charred = new(0.3f, 0.23f, 0.27f);

    /// <summary>Where the places that the player has take taps.</summary>
    public TapAreas TapAreas = null!;

    /// <summary>The drawings of a place at one level of its device.</summary>
    internal static SceneObject? BodyOf(SceneObject place, int level) => (place.Child(MachineMotion.Path) ?? place).Child("Look" + level);

    /// <summary>Of a place whose look moves.</summary>
    protected static MachineMotion? MotionOf(SceneObject place) => place.Child(MachineMotion.Path)?.Get<MachineMotion>();

    /// <summary>Plays a sound of the restaurant's sounds.json.</summary>
    protected void Sound(string name)
    {
        if (File.Looks.Sound(name) is > 0 and var number)
            VoiceManager.CommonPlaySound(number, true, false);
    }

    /// <summary>Blackens what lies on a burnt place beside its main food, which has a burnt picture.</summary>
    protected static void Char(DmProductContainer place, int mainFood)
    {
        List<DmProduct> foods = [];
        place.Object.AllBelow(foods);
        foreach (var food in foods.Where(food => food.IngredientGameID != mainFood))
            food.Get<SceneSprite>()!.Tint = charred;
    }

    // What depends on the player's levels, or on sounds that are numbered anew in every game
    void FinishLooks()
    {
        List<(PlaceRow Row, string Look, SceneObject Place)> shown =
            [.. File.Rows.SelectMany(row => placesOf[row].Select((place, index) => (row, File.LookOf(row, index), place))).Where(each => each.place.Shown)];
        TapAreas = new(File.Looks, shown);
        foreach (var (row, look, place) in shown)
        {
            MotionOf(place)?.Sound = File.Looks.Sound(File.Looks.Word(look, "sound"));
            if (row.Kind == PlaceKind.cup && row.pour is not ("turn" or "connect"))
                containers[place]?.workAudioIndex = File.Looks.Sound(File.Looks.Word(File.LookOf(row.fills), "pour"));
        }
    }

    // Machines that hold no food themselves move with the runs of their device.
    void MoveWith(int device, TimedRun run)
    {
        foreach (var place in File.Rows.Where(row => row.device == device && !row.HasContainers).SelectMany(Places))
            MotionOf(place)?.Runs.Add(run);
    }

    /// <summary>The clock over a machine that times its food itself, where its look has it at this level.</summary>
    protected Dial? ClockOf(SceneObject? machine, string look, int device)
    {
        if (machine?.Child("CountDown") is not { } clock)
            return null;
        clock.LocalPosition = new(File.Looks.Offset(look, "clock", Level(device)), 0);
        return new(clock, null, clockSize);
    }

    /// <summary>Opens the spout over a glass that fills itself.</summary>
    protected void Pour(Spot cup)
    {
        if (!BeginnerGuideManager.IsSpecial)
            At(cup).GetAbove<DrinkInTurnAniCtrl>()?.DrinkMachineDoSth(cup.Index);
    }

    // A new device shines in front of everything, so it would hide what is laid on it.
    void EndShine(DmProductContainer place)
    {
        foreach (var (row, places) in placesOf)
        {
            if (row.device != place.DeviceID)
                continue;
            foreach (var thing in places)
                thing.Get<DmDevice>()?.StopNewDeviceAnim(default);
        }
    }
}
