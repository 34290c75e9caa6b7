/*
 * Lets other code follow item counts: handlers join and leave here, and TellCurrencyChanged passes
 * them the id of the changed item.
 */
namespace Tobrellan.Game;

public partial class PropManager
{
    // Told of each item whose count changes.
    static Action<int>? currencyCustomDelegate;

    public static void AddCurrencyCustomDelegate(Action<int> handler) => currencyCustomDelegate += handler;

    public static void RemoveCurrencyCustomDelegate(Action<int> handler) => currencyCustomDelegate -= handler;

    public static void TellCurrencyChanged(int propID) => currencyCustomDelegate?.Invoke(propID);
}
