/*
 * Opens the panel that sells a restaurant's pass, after noting for the statistics where the player
 * came from; the festival names the panel, which gets the city and the restaurant as parameters.
 */
namespace Tobrellan.Game;

/// <summary>Where a restaurant's pass is sold.</summary>
static class PassOffer
{
    public static void Open(int restaurantId, EShopEnterSource from)
    {
        var festival = FestivalActivityData.Instance;
        VoiceManager.PlayTouch(true);
        DataAnalysis.RecordShopEntered(from, null);
        var param = new UIParam().SetSingParam("city", PlayerRuntimeData.PlayerSelectedWorld).SetSingParam("restaurantId", restaurantId);
        UIManager.OpenPanel(festival.GetVipPanelName(restaurantId), festival.GetActivityMapCommonFolderPath(), param, null);
    }
}
