/*
 * Sends sample requests to the game's server and writes what comes back to the log. Every wrapper
 * fills in a request, hands it to ServerApi with a success callback built by Shown or Said, and
 * uses Complain for failures.
 */
namespace Tobrellan.Game.TobrellanApi;

/// <summary>For developers: put it on any object to try the server. The answers go to the log.</summary>
public partial class ServerApiExamples : Component
{
    const string SamplePlayer = "0123456789ABCDEF";
    const int SampleEvent = 1;

    /// <summary>
    /// Merely having this component on a live object sends a request on its first frame; the other
    /// calls wait for somebody to invoke them.
    /// </summary>
    public override void OnFirstFrame() => GetMailList(SamplePlayer, 0);

    public void GetMailList(string userId, int lastMailId) =>
        ServerApi.GetMailList(new() { userId = userId, lastMailId = lastMailId }, Shown("Letters: "), Complain);

    public void UpdateMailRead(string userId, List<int> mailIds) =>
        ServerApi.UpdateMailStatus(new() { userId = userId, mailIds = mailIds, isRead = true }, Said("The letters are read"), Complain);

    /// <summary>
    /// Claiming sets isRead too, so a claimed letter is marked as read in the same call.
    /// </summary>
    public void UpdateMailClaimed(string userId, List<int> mailIds) =>
        ServerApi.UpdateMailStatus(new() { userId = userId, mailIds = mailIds, isRead = true, isClaimed = true }, Said("The letters' gifts are taken"), Complain);

    public void DeleteMail(string userId, List<int> mailIds) => ServerApi.DeleteMail(new() { userId = userId, mailIds = mailIds }, Said("The letters are deleted"), Complain);

    public void GetSeasonData() => ServerApi.GetSeasonData(new() { eventId = SampleEvent }, Shown("Season: "), Complain);

    public void GetFruitRunData() => ServerApi.GetFruitRunData(new() { eventId = SampleEvent }, Shown("Fruit run: "), Complain);

    public void GetRainbowRushData() => ServerApi.GetRainbowRushData(new() { eventId = SampleEvent }, Shown("Rainbow rush: "), Complain);

    /// <summary>
    /// An Action&lt;object&gt; fits where an Action of a result class is wanted, because Action is
    /// contravariant; a struct result would not compile.
    /// </summary>
    static Action<object> Shown(string label) => result => Log.Info(label + WireJson.Text(result));

    static Action<object> Said(string label) => _ => Log.Info(label);

    static void Complain(ResultError error) => Log.Info($"{error.ErrorMessage}");
}
