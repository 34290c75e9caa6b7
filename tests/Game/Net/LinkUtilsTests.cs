/*
 * Checks how a deep link is taken apart into its host and a named query parameter.
 */
using Tobrellan.Game.TobrellanApi.Common.Utilities;

namespace Tobrellan.Tests.Game.Net;

public class LinkUtilsTests
{
    /// <summary>
    /// Names match regardless of case, escapes and plus signs are decoded, the fragment is dropped
    /// and repeated values are joined with a comma. Anything unusable gives an empty string, not
    /// null.
    /// </summary>
    [TestCase("tobrellan://invite?referral=abc", "abc")]
    [TestCase("tobrellan://invite?a=1&REFERRAL=Maya%20L+x#top", "Maya L x")]
    [TestCase("tobrellan://invite?referral=a&referral=b", "a,b")]
    [TestCase("tobrellan://invite?other=abc", "")]
    [TestCase("tobrellan://invite", "")]
    [TestCase("invite?referral=abc", "")]
    [TestCase("", "")]
    [TestCase(null, "")]
    public void InvitationsNameTheFriend(string? link, string friend) =>
        Assert.That(LinkUtils.ExtractDeepLinkQueryParameter(link, "referral"), Is.EqualTo(friend));

    [Test]
    public void TheHostTellsWhatTheLinkIsFor() => Assert.That(LinkUtils.ExtractDeepLinkPath("tobrellan://invite?referral=abc"), Is.EqualTo("invite"));
}
