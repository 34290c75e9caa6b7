/*
 * Runs the scripts that a signed-in player calls and reads the two groups of letters in its
 * HeartBox. RunScript changes the loaded accounts in memory and has the whole list written once at
 * the end, since a sent letter lands in another account's box. ReadGroup may write as well,
 * because the first read of a day can bring the neighbours' visit.
 */
using System.Text.Json;
using Tobrellan.Engine;
using static Tobrellan.Services.BackendScripts;

namespace Tobrellan.Services;

// The scripts that players may run: their numbers for the boards, and hearts between friends.
public static partial class AccountServer
{
    /// <summary>
    /// Level and stars only rise: with 12 stored, a sent 9 leaves 12. An argument that cannot be
    /// read throws before anything is stored.
    /// </summary>
    static WebAnswer RunScript(List<Account> accounts, Account own, BackendScriptRequest request)
    {
        var now = Clock.DeviceUtc;
        var argument = request.FunctionParameter;
        var hasWorked = request.FunctionName switch
        {
            UpdatePlayerLevels => Do(() => own.Level = Math.Max(own.Level, Member<int>(argument, "Level"))),
            UpdatePlayerStars => Do(() => own.Stars = Math.Max(own.Stars, Member<int>(argument, "Stars"))),
            SendHeart => Do(() => Deliver(accounts, own, Member<List<string>>(argument, Recipients), static box => box.Hearts, now)),
            SendRequest => Do(() => AskForHearts(accounts, own, Member<List<string>>(argument, Recipients), now)),
            AcceptHeart => HeartBox.Take(own.Box.Hearts, Member<List<string>>(argument, Senders), now),
            AcceptRequest => Do(() => AnswerRequests(accounts, own, Member<List<string>>(argument, Senders), now)),
            _ => false,
        };
        // An unknown script, or hearts of which none could be taken, writes nothing and gets an
        // ordinary reply with an error text in it, not a refusal.
        return hasWorked ? StoreAndReply(accounts, new BackendScriptResult(null)) : Reply(new BackendScriptResult("There is nothing of the kind"));

        static bool Do(Action deed)
        {
            deed();
            return true;
        }
    }

    /// <summary>
    /// Throws when the member is absent or null, which Answer turns into a refusal. A number 0 is a
    /// value and passes.
    /// </summary>
    static T Member<T>(JsonElement argument, string name) =>
        argument.ValueKind == JsonValueKind.Object && argument.TryGetProperty(name, out var value) && value.Deserialize<T>() is { } read ? read : throw new JsonException();

    // Neighbours have no box: what they are sent is only counted by the sender.
    static void Deliver(List<Account> accounts, Account own, List<string> recipients, Func<HeartBox, List<HeartBox.Letter>> pile, DateTime now)
    {
        foreach (var person in accounts.Where(account => account != own && recipients.Contains(account.Id)))
            HeartBox.Post(pile(person.Box), own.Id, now);
    }

    static void AskForHearts(List<Account> accounts, Account own, List<string> recipients, DateTime now)
    {
        Deliver(accounts, own, recipients, static box => box.Requests, now);
        // Neighbours have no box to post to, so their answer is put into the asker's own box, due
        // some minutes later.
        foreach (var friend in FriendsOf(own).Where(friend => recipients.Contains(friend.Id)))
            own.Box.Ask(friend, now);
    }

    static void AnswerRequests(List<Account> accounts, Account own, List<string> senders, DateTime now)
    {
        // Hearts go back only if at least one request was taken out, so repeating the same answer
        // sends none.
        if (HeartBox.Take(own.Box.Requests, senders, now))
            Deliver(accounts, own, senders, static box => box.Hearts, now);
    }

    static WebAnswer ReadGroup(List<Account> accounts, Account own, string group)
    {
        var letters = group == own.Id + HeartsGroup ? own.Box.Hearts : group == own.Id + RequestsGroup ? own.Box.Requests : null;
        if (letters is null)
            return Refuse(BackendError.NotAllowed, NoSuchGroup);

        // The old day is kept to see below whether Visit changed it.
        var (now, visited) = (Clock.DeviceUtc, own.Box.Visited);
        // Visit adds to the very list that letters refers to, so today's callers are already in
        // this answer.
        if (FriendsOf(own) is { Count: > 0 } friends)
            own.Box.Visit(friends, now);
        var result = new BackendGroup(HeartBox.Senders(letters, now).ToDictionary(static sender => sender, static _ => "1"));
        // Only the first visit of a day has something to store; later reads leave the file alone.
        return own.Box.Visited == visited ? Reply(result) : StoreAndReply(accounts, result);
    }

    static List<Neighbour> FriendsOf(Account own) => own.Identities.ContainsValue(BackendIdentity.Facebook) ? ServicesFolder.Neighbours.Friends : [];

    /// <summary>
    /// The accounts are already changed by now, so the action is empty and Change only writes.
    /// </summary>
    static WebAnswer StoreAndReply<T>(List<Account> accounts, T result) => Change(accounts, static () => { }) is { Ok: false } failure ? failure : Reply(result);
}
