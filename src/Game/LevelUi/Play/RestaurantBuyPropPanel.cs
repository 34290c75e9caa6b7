/*
 * Pauses the level once the purchase panel has fully opened, and lets it go on when the closing
 * animation has ended.
 */
namespace Tobrellan.Game;

/// <summary>Buys a booster during a level, which waits meanwhile.</summary>
public class RestaurantBuyPropPanel : BuyItemQuestion
{
    public override void OpenAnimFinishCallback()
    {
        base.OpenAnimFinishCallback();
        World.Find(GameLogicManager.ScenePath)?.Send("GameLogicPauseClick", true);
    }

    public override void EnterBuyBtnClick()
    {
        // Set before buying, because InteractionPanel.RefreshPanel compares it with its buttons to
        // tell which booster was bought.
        PropManager.sConvertBuyItemID = ItemID;
        if (PropManager.PlayerBuyItem(StoreID, ItemCount, ItemCost, BoostBoughtLocation.None))
        {
            Close();
            return;
        }
        // The purchase did not go through: this panel stays open and the prompt comes up.
        DataAnalysis.RecordShopEntered(EShopEnterSource.INGAME_PAUSE_BOOST);
        PreparePrompt();
        UIManager.OpenPanel("PromptPanel");
    }

    public override void PlayReviveAnimation() => Shrink(0.3, Ease.OutQuad);

    public override void ReviveAnimFinishCallback()
    {
        base.ReviveAnimFinishCallback();
        World.Find(GameLogicManager.ScenePath)?.Send("PausedContinueClick");
    }
}
