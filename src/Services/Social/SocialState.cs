namespace Tobrellan.Services;

/// <summary>social.json: the one user that each way of signing in has in this folder, and who has shared an invitation.</summary>
sealed class SocialState
{
    public const string FileName = "social.json";

    /// <summary>Ids and tokens follow from it.</summary>
    public string Seed { get; set; } = "";

    /// <summary>When, by the account that the link names.</summary>
    public Dictionary<string, List<DateTime>> Invitations { get; set; } = [];
}
