/*
 * Builds a gift id from the family's first number plus the price in the product's name.
 */
namespace Tobrellan.Game;

/// <summary>Which gift a product of the store holds, for the reports.</summary>
public sealed class ProductInfoTable : Singleton<ProductInfoTable>
{
    static readonly (string Name, int First, int[] Prices)[] families =
    [
        ("tier", 8201000, [1, 2, 5, 10, 15, 20, 25, 30, 35, 40, 50, 70, 100]),
        ("ministore", 8202000, [2, 5, 7, 10, 15, 30]),
        ("onetime", 8203000, [2, 5, 10, 25, 40, 70]),
    ];

    /// <summary>
    /// "tier5" gives 8201000 + 5 = 8201005. A price listed twice in one family would make
    /// ToDictionary throw.
    /// </summary>
    public readonly Dictionary<string, int> productInfo =
        families.SelectMany(family => family.Prices.Select(price => ($"{family.Name}{price}", family.First + price))).ToDictionary();

    public int GetGiftIDByProductID(string productId) => productInfo.GetValueOrDefault(productId, -1);
}
