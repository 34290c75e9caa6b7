/*
 * Holds plain values that a prop's row carries in its effect; what the table leaves out stays
 * false or 0. BoosterInfoTable reads several of them and uses its own fallback when the prop or
 * its effect is missing.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>What a prop does in a level.</summary>
public sealed class Effect
{
    public bool recoverMinCustomer { get; set; }
    public int addMoreTips { get; set; }
    public bool recoverCurCustomers { get; set; }
    /// <summary>
    /// Whole seconds, though GetAutoServerTime hands them out as a float.
    /// </summary>
    public int autoServer { get; set; }   // seconds
    public int onlyDrinks { get; set; }   // customers
    public int freezeCurCustomers { get; set; }
    public bool doubleGolds { get; set; }
    public bool instantCook { get; set; }
    public bool noBurn { get; set; }
    public int addTime { get; set; }   // seconds
    public int addMoreVistors { get; set; }
    public int addMorechance { get; set; }
    public bool addDiamond { get; set; }
    public bool addGold { get; set; }
    public int addMoreLife { get; set; }
    public int immortality { get; set; }   // seconds
    public bool freezeCombo { get; set; }
    public int delayCurCustomers { get; set; }
}
