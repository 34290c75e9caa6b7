/*
 * Plays through the offers in a running game: it enters the map, opens a sample gift for each look
 * in turn, then calls the merchant, finds him and taps him. The single expectation comes last and
 * checks that the open panel shows the merchant's pack.
 */
namespace Tobrellan.Game;

/// <summary>Every look of a sale pack, and then the merchant on the map.</summary>
public sealed class SalePacksStage : Stage
{
    /// <summary>
    /// The title is this plus the position in looks: WeekendOffer has 207800 and BlackFridayOffer
    /// 207813. Reordering the array therefore changes which title a look gets.
    /// </summary>
    const int FirstTitle = 207800;

    // In the order of their titles
    static readonly string[] looks =
    [
        "WeekendOffer", "OneOffPack", "ChristmasOffer", "NewYearOffer", "SpringFestivalOffer", "ValentineOffer", "HalloweenOffer", "ThanksgivingOffer",
        "MidAutumnOffer", "MothersDayOffer", "FathersDayOffer", "IndependenceDayOffer", "BastilleDayOffer", "BlackFridayOffer",
    ];

    static RemoteGiftShopPanel? Panel => World.First<RemoteGiftShopPanel>();

    protected override void Play()
    {
        Step("go to the map", () => PlayerStand.EnterMap(Run, Language, 25));
        foreach (var (index, look) in looks.Index())
        {
            Step(look, () =>
            {
                // Closes the panel of the previous look, so that two are not open at once.
                Panel?.Close();
                RemoteGiftManager.Instance.AddGift(OfferCommands.Sample(look, FirstTitle + index));
                RemoteGiftManager.Instance.OpenGiftPanel($"{FirstTitle + index}");
                Seconds(1.2);
            });
        }
        Step("find the merchant", () =>
        {
            Panel?.Close();
            OfferCommands.CallMerchant();
            Seconds(1);
            MysteryShopManager.Find();
            Seconds(2);
        });
        Step("click him", () =>
        {
            Run.Tap(Headless.PlaceOf(MysteryShopManager.Merchant!));
            Seconds(1.2);
        });
        // With no panel open the value is null, and the expectation fails.
        Expect("his pack", () => Panel?.salePackData.ActivityName, RemoteConfigManager.MysteryShop);
    }
}
