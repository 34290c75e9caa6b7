/*
 * Keeps each player's mailbox, of which only his own letters and the marks for read, claimed and
 * deleted are stored. Circulars are worked out from the calendar at each reading and merged with
 * the letters by Delivered. A mail's id is its sending time in seconds since the epoch below, so
 * it gives order, age and expiry at once. Send therefore takes the present second, or one past the
 * greatest id if that is higher.
 */
using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>The mailbox. A mail that was claimed stays in the list, without its rewards.</summary>
public sealed class MailService : IEndpoints
{
    const string File = "mails.json";
    const int Day = 86400;
    const int Kept = 14 * Day;

    /// <summary>
    /// Stored ids count from here, so another date would shift the time of every mail and part the
    /// marks from their mails.
    /// </summary>
    static readonly DateTime epoch = new(2024, 1, 1, 0, 0, 0, DateTimeKind.Utc);

    /// <summary>For tests and pictures: these instead of the shipped ones.</summary>
    public static List<Circular>? Circulars;

    public void Map(Routes routes)
    {
        routes.Get<GetMailListRequest, GetMailListResult>(ApiCalls.GetMailList, List);
        routes.Put<UpdateMailStatusRequest>(ApiCalls.UpdateMailStatus, Mark);
        routes.Delete<DeleteMailRequest>(ApiCalls.DeleteMail, static (call, request) => Tidied(call).Deleted.UnionWith(Known(call, request.mailIds)));
    }

    public void Forget(GameState state, string account) => state.Mailboxes.Remove(account);

    /// <summary>Puts a letter into the caller's mailbox, behind all that is there.</summary>
    public static void Send(Call call, Letter letter) =>
        Tidied(call).Letters[Math.Max(IdAt(call.Now), Delivered(call).Keys.LastOrDefault() + 1)] = letter;

    static GetMailListResult List(Call call, GetMailListRequest request)
    {
        call.State.User(call.Account.Id).Language = request.lang;
        var box = call.State.Mailboxes.GetValueOrDefault(call.Account.Id) ?? new();
        // Only mails after the last one the game knows are sent; claimed ones are still among
        // them.
        var fresh = Delivered(call).Where(mail => mail.Key > request.lastMailId && !box.Deleted.Contains(mail.Key));
        return new() { mails = [.. fresh.Select(mail => AsMail(mail.Key, mail.Value, box, request.lang))] };
    }

    static Mail AsMail(int id, Letter letter, Mailbox box, string? language)
    {
        // Turns the id into Unix time: id 60 becomes 1704067260, a minute into 2024.
        var sent = (long)(epoch - DateTime.UnixEpoch).TotalSeconds + id;
        return new()
        {
            mailId = id,
            mailType = letter.Type,
            subject = letter.Subject.In(language),
            body = letter.Body.In(language),
            sendTime = sent,
            expireTime = sent + Kept,
            isRead = box.Read.Contains(id),
            Params = letter.Params,
            rewards = box.Claimed.Contains(id) ? [] : letter.Rewards,
        };
    }

    // Marks are only ever set: a late "read" must not take a claim back.
    static void Mark(Call call, UpdateMailStatusRequest request)
    {
        var (box, ids) = (Tidied(call), Known(call, request.mailIds));
        if (request.isRead)
            box.Read.UnionWith(ids);
        if (request.isClaimed)
            box.Claimed.UnionWith(ids);
    }

    /// <summary>
    /// Keeps only ids of mails that are there now, so no marks are stored for invented or expired
    /// ones; null counts as none.
    /// </summary>
    static List<int> Known(Call call, List<int>? ids) => [.. Delivered(call).Keys.Intersect(ids ?? [])];

    /// <summary>What has come within the time that mails are kept.</summary>
    static SortedDictionary<int, Letter> Delivered(Call call)
    {
        var now = IdAt(call.Now);
        // A copy, so adding circulars and removing old mails below does not touch the stored
        // letters.
        var mails = new SortedDictionary<int, Letter>(call.State.Mailboxes.GetValueOrDefault(call.Account.Id)?.Letters ?? []);
        // Loaded at first use and then kept, also when loading failed and gave an empty list.
        var rows = Circulars ??= Shipped();
        // The row's place is part of the id. Moving rows in the file changes the ids, and marks
        // already set no longer fit. If an id is taken, the mail that is there stays.
        for (var row = 0; row < rows.Count; row++)
        {
            // Rows that are due together come a second apart.
            foreach (var due in DueAt(rows[row], IdAt(call.Account.Created), now))
                mails.TryAdd(due + row, rows[row]);
        }
        // ToArray is needed because the dictionary must not change while its keys are being
        // walked.
        foreach (var id in mails.Keys.Where(id => id < now - Kept).ToArray())
            mails.Remove(id);
        return mails;
    }

    static IEnumerable<int> DueAt(Circular row, int created, int now)
    {
        if (row.Every <= 0)
        {
            yield return created;
            yield break;
        }
        var (first, step) = (IdAt(Calendar.Epoch) + row.First * Day, row.Every * Day);
        // Starts at the latest sending up to now and steps back. With the first on day 10, every 7
        // days and now day 26, that is 24 and then 17, provided the account existed; 10 is more
        // than 14 days ago. Before the first sending the loop yields nothing.
        for (var due = first + (now - first) / step * step; due >= Math.Max(Math.Max(first, created), now - Kept) && due <= now; due -= step)
            yield return due;
    }

    /// <summary>The caller's mailbox without the letters that have expired. Marks stay: a clock may be set back.</summary>
    static Mailbox Tidied(Call call)
    {
        var box = call.State.Mailbox(call.Account.Id);
        foreach (var id in box.Letters.Keys.Where(id => id < IdAt(call.Now) - Kept).ToArray())
            box.Letters.Remove(id);
        return box;
    }

    /// <summary>
    /// Times before the epoch become 1, so older accounts count as made then. The upper end leaves
    /// a day's room for adding seconds without overflow.
    /// </summary>
    static int IdAt(DateTime utc) => (int)Math.Clamp((utc - epoch).TotalSeconds, 1, int.MaxValue - Day);

    static List<Circular> Shipped()
    {
        try
        {
            return ServiceContent.Load<List<Circular>>(File);
        }
        catch (JsonException problem)
        {
            Log.Error($"content/services/{File} is unreadable, so no mail is sent to all: {problem.Message}");
            return [];
        }
    }
}
