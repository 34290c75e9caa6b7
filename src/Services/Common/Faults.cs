/*
 * Decides for each request whether it reaches its service, and what becomes of the answer. Set
 * lists rules; Pass draws one fate per request through Decide and Take, then either answers itself
 * or calls the service and perhaps spoils the result. Open links ask DropsLink instead, which
 * draws on the same rules but only on those for DropLink.
 */
using System.Runtime.CompilerServices;
using Tobrellan.Engine;

namespace Tobrellan.Services;

/// <summary>Stands in front of every service, to try what the game does when the net lets it down.</summary>
public static class Faults
{
    const double SlowSeconds = 10;

    static readonly string[] nonsense =
    [
        "<html>Please sign in to this network</html>",
        """{"code":200,"status":"ok","data":{"ev""",
        """{"code":200,"status":"ok","data":[1,"two"]}""",
    ];

    static readonly List<Rule> rules = [];
    static readonly ConditionalWeakTable<WebRequest, Fate> fates = [];
    static int nonsenseTold;

    sealed record Rule(string AddressPart, NetFault Fault)
    {
        /// <summary>
        /// Strikes still to come; at 0 the rule stays listed but Take passes it over.
        /// </summary>
        public int Left;
    }

    sealed record Fate(NetFault? Fault, double Since, int Turn);

    /// <summary>Strikes the next requests whose address holds this text; an empty one is in all.</summary>
    public static void Set(string addressPart, NetFault fault, int times = int.MaxValue)
    {
        // One address part has one rule at most, so a new fault replaces the old one and moves to
        // the end of the order.
        rules.RemoveAll(rule => rule.AddressPart == addressPart);
        rules.Add(new(addressPart, fault) { Left = times });
    }

    public static void Clear() => rules.Clear();

    internal static WebAnswer? Pass(WebRequest request, Func<WebRequest, WebAnswer?> service)
    {
        // A request that has to wait comes again, and must meet the same fate.
        var fate = fates.GetValue(request, Decide);
        // A slow request falls through to the service once its 10 seconds are over. AnswerLost
        // gets there at once, since the service must act before its answer is dropped below.
        var answer = fate.Fault switch
        {
            NetFault.Slow when Clock.RealNow < fate.Since + SlowSeconds => WebAnswer.Later,
            NetFault.Silent => null,
            NetFault.Error => WebAnswer.Of("", 500),
            NetFault.Nonsense when fate.Turn < nonsense.Length => WebAnswer.Of(nonsense[fate.Turn]),
            _ => service(request),
        };
        if (ReferenceEquals(answer, WebAnswer.Later))
            return answer;

        // Forgotten only after a final answer, so the same object sent again draws a new fate.
        fates.Remove(request);
        return fate.Fault switch
        {
            NetFault.AnswerLost => null,
            NetFault.Nonsense when fate.Turn == nonsense.Length && answer is { Ok: true } => WithoutData(answer),
            _ => answer,
        };
    }

    internal static bool DropsLink(string address) => Take(address, ofLink: true) is not null;

    static Fate Decide(WebRequest request)
    {
        var fault = Take(request.Address, ofLink: false);
        // Turns go 0, 1, 2, 3, then 0 again: the first three pick a text, and 3 lets the service
        // answer but strips its data.
        return new(fault, Clock.RealNow, fault == NetFault.Nonsense ? nonsenseTold++ % (nonsense.Length + 1) : 0);
    }

    static NetFault? Take(string address, bool ofLink)
    {
        foreach (var rule in rules)
        {
            // Reads as (Fault == DropLink) == ofLink, so requests never use up a link's strikes,
            // nor links a request's. The earliest matching rule wins.
            if (rule.Left > 0 && rule.Fault == NetFault.DropLink == ofLink && address.Contains(rule.AddressPart))
            {
                rule.Left--;
                return rule.Fault;
            }
        }
        return null;
    }

    static WebAnswer WithoutData(WebAnswer answer) =>
        WebAnswer.Of(answer.Text.StartsWith("{\"code\"", StringComparison.Ordinal) ? """{"code":200,"status":"ok"}""" : "{}");
}
