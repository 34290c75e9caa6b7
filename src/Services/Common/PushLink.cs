using System.Web;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>The open link over which the game's server tells a player what is new. It has no thread: the link asks it.</summary>
public static class PushLink
{
    const double LookEvery = 1;   // seconds

    static readonly List<(string Account, string Text)> waiting = [];

    /// <summary>Goes out over that account's link in this process, to try what the game makes of it.</summary>
    public static void Send(string account, string text) => waiting.Add((account, text));

    /// <summary>Null unless "userId" names an account that is signed in.</summary>
    public static LinkFeed? Open(string address)
    {
        var account = HttpUtility.ParseQueryString(new Uri(address).Query)["userId"];
        if (account is null || !AccountServer.IsSignedIn(account))
            return null;
        Func<Call, IEnumerable<string>>[] listeners = [.. GameServer.Parts.Select(static part => part.Listen()).OfType<Func<Call, IEnumerable<string>>>()];
        var nextLook = 0.0;
        return texts =>
        {
            if (Faults.DropsLink(address))
                return false;
            if (Clock.RealNow < nextLook)
                return true;
            nextLook = Clock.RealNow + LookEvery;
            return Look(account, listeners, texts);
        };
    }

    static bool Look(string account, Func<Call, IEnumerable<string>>[] listeners, List<string> texts)
    {
        using var held = ServicesFolder.TryLock();
        if (held is null)
            return true;
        if (AccountServer.People().Find(person => person.Id == account) is not { } owner)
            return false;
        var call = new Call(owner, Clock.DeviceUtc, new StateFile<GameState>(GameServer.StateName));
        texts.AddRange(listeners.SelectMany(listener => listener(call)));
        texts.AddRange(waiting.Where(one => one.Account == account).Select(static one => one.Text));
        waiting.RemoveAll(one => one.Account == account);
        return true;
    }
}
