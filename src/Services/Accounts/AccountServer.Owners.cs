using System.Text.Json;
using Tobrellan.Engine;

namespace Tobrellan.Services;

// What the other services may ask. They hold the folder's lock while they do.
public static partial class AccountServer
{
    /// <summary>Null for a ticket that was never handed out, or whose account is gone.</summary>
    public static Person? OwnerOf(string? ticket) => sessions.TryGetValue(ticket ?? "", out var id) ? People().Find(person => person.Id == id) : null;

    public static bool IsSignedIn(string id) => sessions.ContainsValue(id);

    public static List<Person> People() => LoadAccounts().ConvertAll(static account =>
        new Person(account.Id, account.Created, account.DisplayName, account.AvatarUrl, account.Level, account.Stars, account.Identities.ContainsValue(BackendIdentity.Facebook)));

    /// <summary>Its files first and the account last, so that it can be repeated. False when the account is still there.</summary>
    public static bool Delete(string id)
    {
        var accounts = LoadAccounts();
        if (accounts.RemoveAll(account => account.Id == id) == 0)
            return true;
        Files.DeleteFolder(ServicesFolder.PathOf(id));
        if (!Files.Write(AccountsFile, JsonSerializer.SerializeToUtf8Bytes(accounts)))
            return false;
        ServicesFolder.ForgetOlderCopy(AccountsFile);
        return true;
    }

    static List<Account> LoadAccounts() => Files.Load(AccountsFile, static bytes => JsonSerializer.Deserialize<List<Account>>(bytes)) ?? [];
}
