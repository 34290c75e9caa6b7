/*
 * Holds what a sign-in yields; text starts empty, and only the nullable fields tell "missing" by
 * null.
 */
namespace Tobrellan.Game;

public sealed class BackendLoginResult
{
    public string PlayFabId = "";
    public string SessionTicket = "";
    public string EntityId = "";
    public string EntityType = "";
    public bool NewlyCreated;
    public string? Created;
    public string? DisplayName;
    public string? AvatarUrl;
    public List<string> LinkedAccounts = [];
}
