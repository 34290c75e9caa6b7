/*
 * Answers requests to the accounts' backend by their path. Route serves transfers and logins
 * without a session, and finds the owner by the session ticket for the rest. Handlers change the
 * list loaded for the request, and Change writes it back as a whole. Requests therefore must not
 * overlap, or a later write would drop an earlier change. Unreadable JSON in any handler ends as a
 * JsonException, which Answer turns into a refusal.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>
/// Stands in for the accounts' backend, and keeps accounts and their files in a folder. Whoever shows a proof that is linked
/// to an account is its owner; only hashes of proofs are stored. Sessions end with the process.
/// </summary>
public static partial class AccountServer
{
    const string EntityType = "player";

    /// <summary>
    /// An account can have several tickets, one from each login.
    /// </summary>
    static readonly Dictionary<string, string> sessions = [];   // ticket to account

    static string Folder => ServicesFolder.Place;

    static string AccountsFile => Path.Combine(Folder, "accounts.json");

    /// <summary>
    /// Written to accounts.json under these property names, so renaming one loses its stored
    /// values. What the file lacks keeps the default given here.
    /// </summary>
    sealed class Account
    {
        public string Id { get; set; } = "";
        public DateTime Created { get; set; }
        public string? DisplayName { get; set; }
        public string? AvatarUrl { get; set; }
        public int Level { get; set; }   // packed, as the game sends it
        public int Stars { get; set; }
        public DateTime LastSeen { get; set; }   // a day
        public List<string> Gifts { get; set; } = [];   // the ids of the items in its inventory
        public HeartBox Box { get; set; } = new();
        /// <summary>
        /// A hash stands in one account at most, which Login and Link see to. Several hashes may
        /// have the same identity.
        /// </summary>
        public Dictionary<string, BackendIdentity> Identities { get; set; } = [];   // by the hash of their proof
    }

    internal static WebAnswer Answer(WebRequest request)
    {
        try
        {
            return Route(new Uri(request.Address).AbsolutePath.Split('/', StringSplitOptions.RemoveEmptyEntries), request);
        }
        catch (JsonException)
        {
            return Refuse(BackendError.BadRequest, "The request cannot be read");
        }
    }

    static WebAnswer Route(string[] path, WebRequest request)
    {
        // A transfer needs no account, so it is answered before the accounts are read.
        if (path is ["transfer", var key])
            return Transfer(key, request);
        var accounts = LoadAccounts();
        if (path is ["login", var way] && Enum.TryParse<BackendIdentity>(way, out var identity))
            return Login(accounts, identity, Read<BackendLoginRequest>(request));

        // An unknown ticket gives null, which matches no account. The ticket of a deleted account
        // finds none either.
        var owner = sessions.GetValueOrDefault(request.Headers.GetValueOrDefault(WireHeaders.SessionTicket, ""));
        if (accounts.Find(account => account.Id == owner) is not { } own)
            return Refuse(BackendError.NotSignedIn, "Not signed in");
        // The profile values are read inside the change but before the assignment, so a bad body
        // throws with nothing altered or stored.
        return path switch
        {
            ["link", var name] when Enum.TryParse(name, out identity) => Link(accounts, own, identity, Read<BackendLinkRequest>(request)),
            ["unlink", var name] when Enum.TryParse(name, out identity) => Change(accounts, () => Unlink(own, identity)),
            ["profile", "name"] => Change(accounts, () => own.DisplayName = Read<BackendValueRequest>(request).Value),
            ["profile", "avatar"] => Change(accounts, () => own.AvatarUrl = Read<BackendValueRequest>(request).Value),
            ["push", _] => Reply(new BackendNothing()),   // it sends none, so it keeps no token
            ["script"] => RunScript(accounts, own, Read<BackendScriptRequest>(request)),
            ["group"] => ReadGroup(accounts, own, Read<BackendValueRequest>(request).Value),
            ["inventory", "list"] => ListInventory(accounts, own, Read<BackendValueRequest>(request).Value),
            ["inventory", "consume"] => Consume(accounts, own, Read<BackendValueRequest>(request).Value),
            ["files", var operation] => HandleFiles(operation, own, Read<BackendFilesRequest>(request), new Uri(request.Address)),
            _ => Refuse(BackendError.BadRequest, "No such operation"),
        };
    }

    static WebAnswer Login(List<Account> accounts, BackendIdentity identity, BackendLoginRequest request)
    {
        if (string.IsNullOrEmpty(request.Proof))
            return Refuse(BackendError.BadRequest, "The proof is empty");
        var hash = Hash(identity, request.Proof);
        var known = accounts.Find(account => account.Identities.ContainsKey(hash));
        if (known is null && !request.CreateAccount)
            return Refuse(BackendError.AccountNotFound, "No account is linked to this");

        var own = known ?? new Account { Id = RandomNumberGenerator.GetHexString(16), Created = Clock.DeviceUtc, Identities = { [hash] = identity } };
        // A new account is stored before it gets a ticket, so a failed write leaves no session for
        // an account that is not in the file. A known account needs no write.
        if (known is null && Change(accounts, () => accounts.Add(own)) is { Ok: false } failure)
            return failure;
        var ticket = NewKey();
        sessions[ticket] = own.Id;
        // Two proofs of the same kind would list that identity twice without Distinct.
        var profile = new BackendProfile(own.Created, own.DisplayName, own.AvatarUrl, [.. own.Identities.Values.Distinct()]);
        return Reply(new BackendLoginResult(own.Id, ticket, new(own.Id, EntityType), known is null, profile));
    }

    static WebAnswer Link(List<Account> accounts, Account own, BackendIdentity identity, BackendLinkRequest request)
    {
        if (string.IsNullOrEmpty(request.Proof))
            return Refuse(BackendError.BadRequest, "The proof is empty");
        var hash = Hash(identity, request.Proof);
        var holder = accounts.Find(account => account.Identities.ContainsKey(hash));
        // Linking the same proof again succeeds without a write.
        if (holder == own)
            return Reply(new BackendNothing());
        if (holder is not null && !request.ForceLink)
            return Refuse(BackendError.AlreadyLinked, "Another account is linked to this");
        return Change(accounts, () =>
        {
            // With ForceLink the proof moves: it leaves its holder and joins this account in the
            // same write, so no stored state has it in both.
            holder?.Identities.Remove(hash);
            own.Identities[hash] = identity;
        });
    }

    /// <summary>
    /// Removes all proofs of this kind, not just one.
    /// </summary>
    static void Unlink(Account own, BackendIdentity identity) => own.Identities = own.Identities.Where(link => link.Value != identity).ToDictionary();

    /// <summary>
    /// The whole list is written, so the change must be made to an account in that list and not to
    /// a copy.
    /// </summary>
    static WebAnswer Change(List<Account> accounts, Action change)
    {
        change();
        return Store(AccountsFile, JsonSerializer.SerializeToUtf8Bytes(accounts));
    }

    static WebAnswer Store(string path, byte[] bytes) => Files.Write(path, bytes) ? Reply(new BackendNothing()) : Refuse(BackendError.NotStored, "It could not be stored");

    /// <summary>
    /// The identity is part of the text, so equal proofs of two kinds give different hashes.
    /// Changing this format or renaming an identity would leave stored accounts unreachable by
    /// their proofs.
    /// </summary>
    static string Hash(BackendIdentity identity, string proof) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes($"{identity}:{proof}")));

    static string NewKey() => RandomNumberGenerator.GetHexString(32);

    /// <summary>
    /// A missing body is read as no bytes, which is invalid JSON and throws, as the literal null
    /// does.
    /// </summary>
    static T Read<T>(WebRequest request) => JsonSerializer.Deserialize<T>(request.Body ?? []) ?? throw new JsonException();

    static WebAnswer Reply<T>(T result) => WebAnswer.Of(JsonSerializer.Serialize(result));

    /// <summary>
    /// Refusals share status 400; the code in the body tells them apart.
    /// </summary>
    static WebAnswer Refuse(int code, string message) => WebAnswer.Of(JsonSerializer.Serialize(new BackendError(code, message)), 400);
}
