/*
 * Names the store products that have contents of their own and maps each id to them.
 * PurchaseManager passes the result of TreasureOf to the seller's callback after a sale. The ids
 * are what the store is asked for, so they must match its products exactly.
 */
namespace Tobrellan.Game;

// The products whose contents the game knows by their id. All others are known to their sellers.
public partial class PurchaseManager
{
    public const string contProductPack1 = "pack1";
    public const string contProductPack2 = "pack2";
    public const string contProductPack3 = "pack3";
    public const string contProductPack4 = "pack4";
    public const string contProductPack5 = "pack5";
    public const string contProductPack6 = "pack6";
    public const string contProductBundle1 = "bundle1";
    public const string contProductBundle2 = "bundle2";
    public const string contProductBundle3 = "bundle3";
    /// <summary>
    /// This id ends in "a", unlike the other bundles, so it cannot be built from the number.
    /// </summary>
    public const string contProductBundle4 = "bundle4a";
    public const string contProductoffer1a = "offer1a";
    public const string contProductoffer1b = "offer1b";
    public const string contProductoffer2a = "offer2a";
    public const string contProductoffer2b = "offer2b";
    public const string contProductoffer3a = "offer3a";
    public const string contProductoffer3b = "offer3b";

    public const int contProductPack1Diamonds = 60;
    public const int contProductPack6Diamonds = 7200;
    /// <summary>
    /// Boxes count from 0 and bundles from 1: bundle1 holds Bundle0Box, and bundle4a holds
    /// Bundle3Box.
    /// </summary>
    public const int contProductBundle0Box = 8001008;
    public const int contProductBundle1Box = 8001009;
    public const int contProductBundle2Box = 8001010;
    public const int contProductBundle3Box = 8001011;
    public const int contProductoffer1aBox = 8001012;
    public const int contProductoffer2aBox = 8001013;
    public const int contProductoffer2bBox = 8001014;
    public const int contProductoffer3aBox = 8001015;
    public const int contProductoffer3bBox = 8001016;

    /// <summary>
    /// The number has two meanings: for a pack it is the diamonds themselves, for a bundle or offer
    /// the id of a reward package. So pack3 gives 650 and bundle2 gives 8001009. An id that is not
    /// listed gives 0, and its seller must know the contents.
    /// </summary>
    public static int TreasureOf(string productId) => productId switch
    {
        contProductPack1 => contProductPack1Diamonds,
        contProductPack2 => 300,
        contProductPack3 => 650,
        contProductPack4 => 1400,
        contProductPack5 => 2800,
        contProductPack6 => contProductPack6Diamonds,
        contProductBundle1 => contProductBundle0Box,
        contProductBundle2 => contProductBundle1Box,
        contProductBundle3 => contProductBundle2Box,
        contProductBundle4 => contProductBundle3Box,
        contProductoffer1a or contProductoffer1b => contProductoffer1aBox,
        contProductoffer2a => contProductoffer2aBox,
        contProductoffer2b => contProductoffer2bBox,
        contProductoffer3a => contProductoffer3aBox,
        contProductoffer3b => contProductoffer3bBox,
        _ => 0,
    };
}
