/*
 * Lists the store's products and answers two kinds of web call: one for the whole list, one for
 * buying a single product. Each answer loads store.json anew through Products, and a purchase only
 * sends the product back, with nothing recorded.
 */
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>Sells the products of content/services/store.json. It takes no money and keeps no wallet.</summary>
public static class StoreServer
{
    const decimal Cent = 0.01m;

    sealed record Row(string Id, Dictionary<string, string> Title, decimal Price = 0, int[]? Each = null);

    public static List<StoreProduct> Products() => [.. ServiceContent.Load<Row[]>("store.json").SelectMany(Unfold)];

    internal static WebAnswer Answer(WebRequest request)
    {
        // Unescaped first, so that an id with escaped characters in the path still equals the
        // product's own id.
        var path = Uri.UnescapeDataString(new Uri(request.Address).AbsolutePath);
        if (path == StoreProduct.ListPath)
            return new WebAnswer(200, WireJson.Bytes(Products()));
        return Products().Find(product => path == StoreProduct.BuyPath + product.Id) is { } sold ? new WebAnswer(200, WireJson.Bytes(sold)) : WebAnswer.Of("", 404);
    }

    /// <summary>
    /// A row "gem" with Each [5, 10] gives "gem5" at 4.99 and "gem10" at 9.99, and its Price goes
    /// unread. Without Each the row is one product at Price; an empty Each gives none.
    /// </summary>
    static IEnumerable<StoreProduct> Unfold(Row row) =>
        row.Each?.Select(number => new StoreProduct($"{row.Id}{number}", number - Cent, row.Title)) ?? [new(row.Id, row.Price, row.Title)];
}
