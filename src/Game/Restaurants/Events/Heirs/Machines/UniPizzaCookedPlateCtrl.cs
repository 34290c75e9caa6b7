/*
 * Passes everything on to PizzaCookedPlateCtrl by inheritance, adding no state.
 */
namespace Tobrellan.Game;

public class UniPizzaCookedPlateCtrl : PizzaCookedPlateCtrl;
