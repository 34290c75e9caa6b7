/*
 * Runs the trattoria by passing taps to the inherited Do, either with a touch type or with the
 * name of a row of places. Ready registers the cake batch and shows each squid pot as open or
 * lidded. A tap on the cake machine then goes through TapBatch, and Batch supplies the countdown.
 */
using static Tobrellan.Game.DmTouch.ETouchObjectType;

namespace Tobrellan.Game;

/// <summary>The trattoria: pasta and squid from their pots, and tiramisu for all plates at once.</summary>
public class ItalyRelishGameLogiManager : BatchKitchen
{
    public enum EItalyRelishDeviceType
    {
        IRDT_ItalyRelish_SquidPot = 1,
        IRDT_ItalyRelish_SquidPlate,
        IRDT_ItalyRelish_WhiteWine,
        IRDT_ItalyRelish_CakeMachine,
        IRDT_ItalyRelish_NoodlePot,
        IRDT_ItalyRelish_NoodlePlate,
    }

    const int cake = 5;

    public SceneObject[] ItalyRelishIngredientSlots = [];
    public SceneObject[] SquidPots = [];
    public SceneObject[] SquidPlates = [];
    public SceneObject[] WhiteWineCups = [];
    public SceneObject? CakeMachine;
    public SceneObject[] CakePlates = [];
    public SceneObject[] ItalyNoodlePots = [];
    public SceneObject[] ItalyNoodlePlates = [];

    /// <summary>
    /// Builds a new array on each read, in the order of SquidPots, so an index fits both.
    /// </summary>
    public ItalySqiudPotSprCtrl[] SquidPotsSprCtrls => [.. SquidPots.Select(pot => pot.Get<ItalySqiudPotSprCtrl>()!)];

    public void MakeFoodFromIngredientID(int ID) => Do(ETObjIngredientPlate, ID);
    /// <summary>
    /// The field's name is the key of the row, so renaming the field changes what is looked up.
    /// </summary>
    public void MakeSqiudFromPotToPlate(int ID) => Do(nameof(SquidPots), ID);
    public void MakeNoodleFromNoodlePot(int ID) => Do(nameof(ItalyNoodlePots), ID);
    public void PassFood2Customer(DmTouch.ETouchObjectType TObjType, int ID) => Do(TObjType, ID);
    public void DeletedProduct(DmTouch.ETouchObjectType TObjType, int ID) => Do(TObjType, ID, twice: true);

    protected override void Ready()
    {
        AddBatch(cake, (int)EItalyRelishDeviceType.IRDT_ItalyRelish_CakeMachine);
        // Has is asked for each position by row and index, and its answer chooses between pot and
        // lid.
        foreach (var (index, pot) in SquidPotsSprCtrls.Index())
            pot.SetSquidPotSpr(Has(new(Row(nameof(SquidPots)), index)));
    }

    public void MakeCakeUseCakeMachine()
    {
        if (TapBatch(cake))
            Run(DessertCountDown());
    }

    public IEnumerator<Wait> DessertCountDown() => Batch(cake);
}
