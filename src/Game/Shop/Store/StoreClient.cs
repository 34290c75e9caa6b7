/*
 * Fetches the store's list of products and sends orders over the web. AskForProducts fills
 * products, on which IsReady and Find rest, and isAsking keeps a second request from starting
 * while one is open. Order posts one product id and turns the answer into an outcome. Both go
 * through Read, which gives null for a failed or unreadable answer.
 */
using System.Globalization;
using System.Text.Json;
using Tobrellan.Game.TobrellanApi;
using Tobrellan.Services;

namespace Tobrellan.Game;

public enum StoreOutcome
{
    Bought,
    Cancelled,
    Failed,
}

/// <summary>The game's line to the store: what it sells, and the order for one product.</summary>
public static class StoreClient
{
    const double WaitSeconds = 15;

    static Dictionary<string, StoreProduct> products = [];
    static bool isAsking;

    /// <summary>
    /// An empty or failed list leaves this false, so the next AskForProducts tries again.
    /// </summary>
    public static bool IsReady => products.Count > 0;

    static string Address => Settings.Text("storeServer");

    public static StoreProduct? Find(string? id) => products.GetValueOrDefault(id ?? "");

    public static string PriceText(decimal price) => price.ToString("0.00", CultureInfo.InvariantCulture);

    /// <summary>
    /// Tries the language of the player's mail, then English, then falls back to the id.
    /// </summary>
    public static string TitleOf(StoreProduct product) => product.Title.GetValueOrDefault(ServerApiSettings.GetMailLanguageCode()) ?? product.Title.GetValueOrDefault("en", product.Id);

    public static void AskForProducts()
    {
        if (isAsking || IsReady)
            return;
        isAsking = true;
        Web.Send(new WebRequest(Address + StoreProduct.ListPath), answer =>
        {
            isAsking = false;
            var list = Read<List<StoreProduct?>>(answer) ?? [];
            // ToDictionary throws on a repeated id, so the first product with an id is kept and
            // later ones are dropped, as are entries without an id.
            products = list.OfType<StoreProduct>().Where(static product => product.Id is not null).DistinctBy(static product => product.Id).ToDictionary(static product => product.Id);
        }, WaitSeconds);
    }

    /// <summary>Only an answer that names the product is a sale.</summary>
    public static void Order(string id, Action<StoreOutcome> answered) => Web.Send(
        new WebRequest(Address + StoreProduct.BuyPath + Uri.EscapeDataString(id), "POST"),
        answer => answered(Read<StoreProduct>(answer, DataAnalysis.RecordProcessPurchaseError)?.Id == id ? StoreOutcome.Bought : StoreOutcome.Failed),
        WaitSeconds);

    /// <summary>
    /// A failed request gives null without a complaint; complain hears of unreadable JSON only.
    /// </summary>
    static T? Read<T>(WebAnswer answer, Action<string>? complain = null) where T : class
    {
        try
        {
            return answer.Ok ? JsonSerializer.Deserialize<T>(answer.Body, JsonSerializerOptions.Web) : null;
        }
        catch (JsonException problem)
        {
            Log.Warn($"The store's answer is unreadable: {problem.Message}");
            complain?.Invoke(problem.Message);
            return null;
        }
    }
}
