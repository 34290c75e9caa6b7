namespace Tobrellan.Services;

// What the accounts' backend answers.

/// <summary>Who owns files.</summary>
public sealed record BackendEntity(string Id, string Type);

public enum BackendIdentity
{
    AndroidDevice = 1,
    IOSDevice = 2,
    Custom = 3,
    Facebook = 9,
    Apple = 19,
}

public sealed record BackendProfile(DateTime? Created, string? DisplayName, string? AvatarUrl, List<BackendIdentity>? LinkedAccounts);

public sealed record BackendLoginResult(string PlayFabId, string SessionTicket, BackendEntity Entity, bool NewlyCreated, BackendProfile? Profile)
{
    // Records print all their members, and the ticket must never reach a log.
    public override string ToString() => $"the login of {PlayFabId}";
}

/// <summary>By the names of files: where each can be fetched, or where to send it.</summary>
public sealed record BackendFiles(Dictionary<string, string> Addresses);

/// <summary>Code 0: no answer, or none that makes sense.</summary>
public sealed record BackendError(int Code, string Message)
{
    public const int BadRequest = 1000;
    public const int AccountNotFound = 1001;
    public const int AlreadyLinked = 1002;
    public const int NotSignedIn = 1003;
    public const int NotAllowed = 1004;
    public const int NotStored = 1005;
    public const int FileOperationPending = 1350;
}
