namespace Tobrellan.Game.TobrellanApi;

/// <summary>For developers: put it on any object to try the server. The answers go to the log.</summary>
public partial class ServerApiExamples : Component
{
    const string SamplePlayer = "0123456789ABCDEF";
    const int SampleEvent = 1;

    public override void OnFirstFrame() => GetMailList(SamplePlayer, 0);

    public void GetMailList(string userId, int lastMailId) =>
        ServerApi.GetMailList(new() { userId = userId, lastMailId = lastMailId }, Shown("邮件列表信息: "), Complain);

    public void UpdateMailRead(string userId, List<int> mailIds) =>
        ServerApi.UpdateMailStatus(new() { userId = userId, mailIds = mailIds, isRead = true }, Said("邮件更新为已读完成！"), Complain);

    public void UpdateMailClaimed(string userId, List<int> mailIds) =>
        ServerApi.UpdateMailStatus(new() { userId = userId, mailIds = mailIds, isRead = true, isClaimed = true }, Said("邮件更新为已领取完成！"), Complain);

    public void DeleteMail(string userId, List<int> mailIds) => ServerApi.DeleteMail(new() { userId = userId, mailIds = mailIds }, Said("邮件删除完成！"), Complain);

    public void GetSeasonData() => ServerApi.GetSeasonData(new() { eventId = SampleEvent }, Shown("宠物季票活动信息: "), Complain);

    public void GetFruitRunData() => ServerApi.GetFruitRunData(new() { eventId = SampleEvent }, Shown("水果快跑活动信息: "), Complain);

    public void GetRainbowRushData() => ServerApi.GetRainbowRushData(new() { eventId = SampleEvent }, Shown("彩虹冲冲冲活动信息: "), Complain);

    static Action<object> Shown(string label) => result => Log.Info(label + WireJson.Text(result));

    static Action<object> Said(string label) => _ => Log.Info(label);

    static void Complain(ResultError error) => Log.Info($"{error.ErrorMessage}");
}
