/*
 * Holds a gift that waits to be claimed: its items, its words and its type, by which
 * PushGiftManager finds the list that keeps it.
 */
namespace Tobrellan.Game;

public class PushGiftInfo
{
    public const string UsualWords = "There is a gift for you!";

    public Dictionary<string, string> itemDict = [];
    public string description = "";
    public string? itemInstanceId;
    public RewardGiftType giftType;

    public PushGiftInfo() { }

    public PushGiftInfo(RewardGiftType giftType, string? description, Dictionary<string, string> itemDict)
    {
        this.giftType = giftType;
        // A null or empty description becomes the usual words; the longer constructor takes its
        // description as it comes.
        this.description = string.IsNullOrEmpty(description) ? UsualWords : description;
        this.itemDict = itemDict;
    }

    public PushGiftInfo(RewardGiftType giftType, string description, Dictionary<string, string> itemDict, string? itemInstanceId)
    {
        this.giftType = giftType;
        this.description = description;
        this.itemDict = itemDict;
        this.itemInstanceId = itemInstanceId;
    }
}
