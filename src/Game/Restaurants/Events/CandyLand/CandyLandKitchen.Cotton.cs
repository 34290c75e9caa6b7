/*
 * Runs the cotton candy from tap to finished food. A shape presses its button and sets the bowl
 * turning; a colour starts the coroutine that spins, lays the shape on the machine's place and
 * adds the colour once that is done. The chosen shape and isSprinkled carry the state between
 * taps, and the shape returns to 0 at the end. The queries further down answer from the same
 * state, and also cover the bowls of sweets and the soft ice.
 */
using Tobrellan.Game.DmTouch;

namespace Tobrellan.Game;

// A shape is chosen, then a colour: the machine spins, and the candy is served from it.
public abstract partial class CandyLandKitchen
{
    const float windUp = 0.8f, heardFrom = 0.4f;   // seconds

    public CandyLandCottonCandySlotCtrl[] cottonCandySlotCtrlArray = [];   // the buttons of the shapes
    public CandyLandCottonCandyMachineCtrl CottonCandyMachineCtrl = null!;

    /// <summary>The chosen shape; 0 for none.</summary>
    public int cottonCandyShapeSlotId_1;

    /// <summary>From the tap on a colour until there is sugar on the stick.</summary>
    public bool isSprinkled;

    /// <summary>The colour of the candy that is being made.</summary>
    protected abstract int Colour { get; set; }

    Spot Machine => new(Row(nameof(CottonCandyMachineCtrl)), 0);

    static bool IsShape(int food) => food is >= firstShape and <= lastShape;
    /// <summary>
    /// There is no lower bound, so 0 would count as a colour too.
    /// </summary>
    static bool IsColour(int food) => food < firstShape;

    public void CottonCandySlotOnClick(DmTouchData touchData)
    {
        if (IsShape(touchData.annexParam))
            Choose(touchData.annexParam);
        else
            Sprinkle(touchData.annexParam);
    }

    void Choose(int shape)
    {
        // Another shape may replace the chosen one until a colour is accepted.
        if (shape == cottonCandyShapeSlotId_1 || !LooksFree(Machine, shape))
            return;
        RaiseButtons();
        cottonCandySlotCtrlArray[shape - firstShape].OnDown();
        // Needs the old value, so the new shape is stored only afterwards: the bowl starts turning
        // at the first choice, not at a change.
        if (cottonCandyShapeSlotId_1 == 0)
            CottonCandyMachineCtrl.PlayEmptyWork();
        cottonCandyShapeSlotId_1 = shape;
    }

    void Sprinkle(int colour)
    {
        PlayElasticAnimation(SlotFor(colour));
        // Refuses a colour while no shape is chosen, during the wind-up and while candy lies on
        // the place.
        if (!LooksFree(Machine, colour))
            return;
        Colour = colour;
        Run(CottonCandyStartWork());
    }

    // One picture stands for colour and shape.
    public override void MakeRoom(LaidDish dish)
    {
        // Nothing changes until both are there. Then the shape's own picture is hidden and the
        // colour's part shows the pair: shape 4 with colour 2 takes the second picture of the
        // first array.
        if (dish.Of(1, 2, 3) is not [var colour, ..] || dish.Of(4, 5, 6) is not [var shape, ..])
            return;
        dish[shape]!.Get<SceneSprite>()?.Enabled = false;
        dish[colour]!.Get<CandyLandCottonCandySpriteCtrl>()?.SetCottonCandySprite(shape, colour);
    }

    void RaiseButtons() => Array.ForEach(cottonCandySlotCtrlArray, button => button.OnUp());

    public IEnumerator<Wait> CottonCandyStartWork()
    {
        var place = Food(Machine)!;
        CottonCandyMachineCtrl.AddSlotToTarget(Colour);
        // The place is still empty during the wind-up, so this flag has to keep further taps out.
        isSprinkled = true;
        for (var passed = 0f; passed < windUp && !PropManager.IsUseCutDownCookTime;)
        {
            yield return Wait.Frame;
            if (GameInstance.LevelCurrentStatus != EGameStatus.EGSRunning)
                continue;
            // True only in the frame that crosses the mark: 0.38 passed and a step of 0.05 play
            // the sound, and the next frame starts from 0.43.
            if (passed < heardFrom && passed + Clock.Delta >= heardFrom)
                VoiceManager.PlayCottonCandy(true);
            passed += Clock.Delta;
        }
        MakeRestaurantProduct(place.Object, cottonCandyShapeSlotId_1, true, PropManager.IsUseCutDownCookTime, true, false);
        // Cleared only after the shape is laid, since from then on the filled place itself refuses
        // taps.
        isSprinkled = false;
        // Remembered, so that this candy can be told from a later one.
        var candy = place.GetIngredientGroup();
        do
            yield return Wait.Frame;
        while (place.Working);
        VoiceManager.PlayCottonCandy(false);
        CottonCandyWorkDone(candy);
    }

    // Somebody may have thrown it away at once.
    void CottonCandyWorkDone(SceneObject? candy)
    {
        // The buttons and the shape are reset even if the candy is gone, or the next choice would
        // be blocked.
        RaiseButtons();
        cottonCandyShapeSlotId_1 = 0;
        var place = Food(Machine)!;
        // Without this check the colour could land on an empty place or on another candy.
        if (candy is null || place.GetIngredientGroup() != candy)
            return;
        candy.GetBelow<DmProduct>()?.productAni?.Shown = false;   // the coloured picture takes over
        MakeRestaurantProduct(place.Object, Colour, true, PropManager.IsUseCutDownCookTime, true, false);
        PlayElasticAnimation(candy);
    }

    // What can be seen

    public override List<int> SeenIn(Spot spot)
    {
        if (IsBowl(spot))
            return candyContainerCtrl[spot.Index].IsEmpty() ? [] : [spot.Row.FoodOf(spot.Index)];
        if (At(spot) == iceCreamMachineCtrl.Object)
            return LooksReady(spot) ? [softIce] : [];
        if (spot != Machine || cottonCandyShapeSlotId_1 == 0)
            return base.SeenIn(spot);
        // The colour is seen as soon as it is accepted, before any food lies on the place.
        return WaitsForColour ? [cottonCandyShapeSlotId_1] : [cottonCandyShapeSlotId_1, Colour];
    }

    bool WaitsForColour => cottonCandyShapeSlotId_1 != 0 && !isSprinkled && Food(Machine)!.IsEmpty();

    /// <summary>
    /// A shape that waits for its colour counts as ready; while the candy spins the machine does
    /// not.
    /// </summary>
    public override bool LooksReady(Spot spot) =>
        IsBowl(spot) ? !candyContainerCtrl[spot.Index].IsEmpty()
        : At(spot) == iceCreamMachineCtrl.Object ? iceCreamMachineCtrl.IsDone() && !iceCreamMachineCtrl.IsPouringWater()
        : spot == Machine && cottonCandyShapeSlotId_1 != 0 ? WaitsForColour : base.LooksReady(spot);

    /// <summary>
    /// A bowl takes only its own sweet. On the machine a colour also needs a chosen shape.
    /// </summary>
    public override bool LooksFree(Spot spot, int food) =>
        IsBowl(spot) ? spot.Row.FoodOf(spot.Index) == food && !candyContainerCtrl[spot.Index].IsFull()
        : spot != Machine || !(IsShape(food) || IsColour(food)) ? base.LooksFree(spot, food)
        : !isSprinkled && Food(spot)!.IsEmpty() && (IsShape(food) || cottonCandyShapeSlotId_1 != 0);

    static bool IsBowl(Spot spot) => spot.Row.name == nameof(candyContainerCtrl);

    // A shape that nobody wants gives way to one that somebody does.
    public override IEnumerable<Chore> Chores(List<List<int>> wanted)
    {
        var chosen = cottonCandyShapeSlotId_1;
        if (!WaitsForColour || wanted.Exists(dish => dish.Contains(chosen)))
            yield break;
        // Only a shape whose dish also asks for a colour will do: with 4 chosen and a dish of 5
        // and 2 wanted, the button of 5 is tapped. The default 0 means that none was found.
        if (wanted.SelectMany(dish => dish).FirstOrDefault(food => IsShape(food) && wanted.Exists(dish => dish.Contains(food) && dish.Exists(IsColour))) is not 0 and var shape && SlotFor(shape) is { } button)
            yield return new(button);
    }
}
