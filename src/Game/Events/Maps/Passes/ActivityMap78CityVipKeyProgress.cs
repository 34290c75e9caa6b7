/*
 * Runs a strip of gift boxes, each bound to a number of keys. Boxes whose number is not in
 * CanReceiveRewardKeyCountList are hidden, and a tap gives the first waiting gift or, when none
 * waits, opens the help.
 */
namespace Tobrellan.Game;

/// <summary>A key strip with a gift for two, for three and for four keys.</summary>
public class ActivityMap78CityVipKeyProgress : ActivityMapCityVipKeyProgress
{
    // From the template
    public List<CityVipKeyProgressGiftBoxCtrl> GiftBoxCtrlArray = [];
    /// <summary>
    /// Must be in ascending order, because the search for a waiting gift returns the first match.
    /// </summary>
    public List<int> CanReceiveRewardKeyCountList = [];

    public override void InitComponent()
    {
        base.InitComponent();
        InitGiftBox();
    }

    public void InitGiftBox()
    {
        foreach (var box in GiftBoxCtrlArray)
            box.Object.Shown = CanReceiveRewardKeyCountList.Contains(box.canReceivedKeyCount);
    }

    public CityVipKeyProgressGiftBoxCtrl? GetGiftBoxCtrl(int targetKeyCount) => GiftBoxCtrlArray.Find(box => box.canReceivedKeyCount == targetKeyCount);

    public int GetGiftBoxAnimationIndex(int targetKeyCount) => targetKeyCount switch { 2 => 3, 3 => 1, _ => 2 };

    public override void RefreshFinalGift()
    {
        foreach (var box in GiftBoxCtrlArray)
            box.RefreshGiftShowStates(currentBuyKeyCount);
    }

    /// <summary>The smallest gift that waits, or -1.</summary>
    public override int GetIsCanReceiveRewardKeyCount()
    {
        foreach (var keys in CanReceiveRewardKeyCountList)
        {
            // With three keys, a list of 2, 3, 4 and the gift for two already received, this
            // returns 3. A count without a treasure is passed over.
            if (currentBuyKeyCount >= keys && Festival.GetGatherKeyTreasureID(keys) > 0 && !Festival.GetIsReceivedVipKeyGift(keys))
                return keys;
        }
        return -1;
    }

    public override void OnFinalGiftButtonClick()
    {
        var keys = GetIsCanReceiveRewardKeyCount();
        if (keys < 1)
        {
            ShowHelp(Festival.GetActivityMapCommonFolderPath());
            return;
        }
        var box = GetGiftBoxCtrl(keys);
        box?.SetFreePromptShowStates(false);
        // Without a box for this count, the strip itself stands in as the gift's object.
        Give(Festival.GetGatherKeyTreasureID(keys), keys, box?.Object ?? Object, GetGiftBoxAnimationIndex(keys));
    }
}
