/*
 * Answers sign-ins, checks of a standing sign-in, profiles and shared links from one small state
 * file. Answer loads the file for each request, lets Route choose the handler and stores the state
 * before it tells of success. Users and tokens are not stored but derived from the seed by Grant,
 * while Share collects the invitations that ReferralService later turns into guests.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.RegularExpressions;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>
/// Stands in for the services behind both sign-ins. Each knows one user for a services folder, so every game that shares the
/// folder is handed the same token, and finds the same account with it.
/// </summary>
static partial class SocialServer
{
    /// <summary>
    /// ReferralService also draws this many neighbours, one for each invitation that can be stored.
    /// </summary>
    public const int MostInvitations = 5;

    public static WebAnswer Answer(WebRequest request)
    {
        var file = new StateFile<SocialState>(SocialState.FileName);
        try
        {
            // An unknown path and a wrong token both end here as null, and nothing is stored.
            if (Route(new Uri(request.Address).AbsolutePath.Split('/', StringSplitOptions.RemoveEmptyEntries), request, file.State) is not { } result)
                return WebAnswer.Of("", 400);
            return file.Store() ? WebAnswer.Of(JsonSerializer.Serialize(result)) : WebAnswer.Of("", 500);
        }
        catch (JsonException)
        {
            return WebAnswer.Of("", 400);
        }
    }

    static object? Route(string[] path, WebRequest request, SocialState state) => path switch
    {
        ["signin", var name] when Enum.TryParse<SocialWay>(name, out var way) => SignIn(state, way),
        ["standing", var name] when Enum.TryParse<SocialWay>(name, out var way) => new SocialStanding(Grant(state, way).UserId == Read<SocialUserRequest>(request).UserId),
        ["me"] when Grant(state, SocialWay.Friends) is var user && user.Token == Read<SocialTokenRequest>(request).Token => new SocialProfile(user.Name!),
        ["share"] => Share(state, Read<SocialShareRequest>(request).Text ?? ""),
        _ => null,
    };

    static SocialGrant SignIn(SocialState state, SocialWay way)
    {
        // Drawn once and then kept: another seed would change the ids, the tokens and the name,
        // and games would no longer find their account.
        if (state.Seed == "")
            state.Seed = RandomNumberGenerator.GetHexString(32);
        return Grant(state, way);
    }

    static SocialGrant Grant(SocialState state, SocialWay way)
    {
        // The name is derived without the way, so both sign-ins show the same one, while id and
        // token differ. A draw of 234 gives Chef 1234.
        var number = 1000 + Hash.Below(9000, Hash.Text(Derive("name")));
        return new(Derive($"{way} user")[..16], Derive($"{way} token"), $"Chef {number}");

        string Derive(string what) => Convert.ToHexString(HMACSHA256.HashData(Encoding.UTF8.GetBytes(state.Seed), Encoding.UTF8.GetBytes(what)));
    }

    static SocialShared Share(SocialState state, string text)
    {
        if (Referrer().Match(text) is not { Success: true } link)
            return new(false);
        var account = link.Groups[1].Value;
        state.Invitations.TryAdd(account, []);
        // Beyond the limit the invitation is not noted, but the answer is the same.
        if (state.Invitations[account].Count < MostInvitations)
            state.Invitations[account].Add(Clock.DeviceUtc);
        return new(true);
    }

    /// <summary>
    /// An empty body makes the parser throw and a JSON null is thrown here, so Answer turns both
    /// into a 400.
    /// </summary>
    static T Read<T>(WebRequest request) => JsonSerializer.Deserialize<T>(request.Body ?? []) ?? throw new JsonException();

    /// <summary>
    /// Matches anywhere in the text and ends at the first other character: "referral=7fA2&amp;x"
    /// gives 7fA2.
    /// </summary>
    [GeneratedRegex("referral=([0-9A-Za-z]{1,32})")]
    private static partial Regex Referrer();
}
