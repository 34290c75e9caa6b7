namespace Tobrellan.Game;

public class MailInfo
{
    public string subject = "";
    public string subDate = "";
    public string form = "";
    public string content = "";
    public Dictionary<string, int>? accessory;
    public int id;
    public string channel = "";
    public bool isRead;
    public bool isClaimed;
    public int sendTime;
    public int expireTime;
    public bool isGift;
    public Action? mSpecialGiftProccess;
    public RewardGiftType mGiftType;
    public PushGiftInfo? mGiftInfo;
}
