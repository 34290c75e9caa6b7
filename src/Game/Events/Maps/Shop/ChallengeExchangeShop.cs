/*
 * Sells the goods of ChallengeExchangeDataCtr while the restaurant challenge is active. InitShop
 * prepares the purchase records and tops up the currency for the first lesson; DisplayShop then
 * builds the shelf, whose first item the tutorial points at.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The restaurant challenge's shop.</summary>
public class ChallengeExchangeShop : ExchangeShopBase
{
    const int FirstLesson = 4031, FirstGift = 60;

    static ChallengeExchangeDataCtr Data => ChallengeExchangeDataCtr.Instance;

    public override void InitShop()
    {
        Data.Init();
        // Only what is missing: the panel is built at every visit.
        var missing = FirstGift - PropManager.GetPropCount(Data.CurrencyID);
        // Until the lesson is finished, a player with 25 gets 35 and one with 60 or more gets
        // nothing.
        if (missing > 0 && CheckExchangeShopUnlock() && !PlayerRuntimeData.IsOptionalBegginerGuideFinished(FirstLesson))
        {
            PropManager.AddProp(Data.CurrencyID, missing, true);
            Global.BeginJumpNum(RewardType.Multifarious);
        }
        base.InitShop();
    }

    public override bool CheckExchangeShopUnlock() => RestaurantChallengeActivity.Instance.CheckActivityIsActive();

    public override void DisplayShop(bool active) => Lay(Data.GetShopInfo().Values);

    public override void AfterParentOpenAnimtation()
    {
        if (ExchangePanelContent.Count > 0)
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.RestaurantActivityScene, FirstLesson, _itemList.FirstOrDefault()?.BtnGet.Object);
    }
}
