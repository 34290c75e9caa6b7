namespace Tobrellan.Game;

/// <summary>A mail of the server, or a waiting gift dressed as one. Times are seconds since 1970.</summary>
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
    public long sendTime;
    public long expireTime;
    public bool isGift;
    public Action? mSpecialGiftProccess;
    public RewardGiftType mGiftType;
    public PushGiftInfo? mGiftInfo;

    public DateTime Sent => DateTime.UnixEpoch.AddSeconds(Math.Clamp(sendTime, 0, uint.MaxValue));
    public string SentOn => $"{Sent.Year:D4}/{Sent.Month:D2}/{Sent.Day:D2}";
}
