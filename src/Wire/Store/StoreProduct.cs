namespace Tobrellan.Services;

/// <summary>Something that the store sells. The price is only shown: no money is taken.</summary>
/// <param name="Title">By the codes of languages.</param>
public sealed record StoreProduct(string Id, decimal Price, Dictionary<string, string> Title)
{
    /// <summary>Answers with all products.</summary>
    public const string ListPath = "/products";

    /// <summary>With a product's id behind it; answers with that product when it is sold.</summary>
    public const string BuyPath = "/buy/";
}
