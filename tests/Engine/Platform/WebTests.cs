/*
 * Checks that a web request ends in an answer, whether the service replies, stays silent, throws
 * or cannot be reached. Services are registered under address prefixes inside the process; Ask
 * sends a request, and its text or error lands in heard as frames run.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class WebTests : EngineTest
{
    readonly List<string> heard = [];

    void Ask(string address, double limit = 1) =>
        Web.Send(new WebRequest(address), answer => heard.Add(answer.Ok ? answer.Text : answer.Error), limit);

    [SetUp]
    public void Forget()
    {
        heard.Clear();
        // The longer address wins, so /account falls to this one while /silent and /broken keep
        // their own.
        Web.Register("https://bank.example/", _ => WebAnswer.Of("bank"));
        Web.Register("https://bank.example/silent", _ => null);
        Web.Register("https://bank.example/broken", _ => throw new InvalidOperationException("no coins"));
    }

    [Test]
    public void AnswersComeInALaterFrameAndOnce()
    {
        Loop.Post(() => Ask("https://bank.example/account"));
        Frames(1);
        Assert.That(heard, Is.Empty);
        Frames(3);
        Assert.That(heard, Is.EqualTo(new[] { "bank" }));
    }

    [Test]
    public void ASilentServerIsGivenUpAtTheLimit()
    {
        Ask("https://bank.example/silent");
        // 58 frames of 1/60 second stay under the limit of 1 second; 63 pass it.
        Frames(58);
        Assert.That(heard, Is.Empty);
        Frames(5);
        Assert.That(heard, Is.EqualTo(new[] { "no answer in time" }));
    }

    [Test]
    public void ABrokenServiceStillAnswers()
    {
        ExpectLog("no coins");
        var status = -1;
        Web.Send(new WebRequest("https://bank.example/broken"), answer => status = answer.Status);
        Frames(2);
        Assert.That(status, Is.EqualTo(500));
    }

    [Test]
    public void WithoutANetworkNothingIsAsked()
    {
        Platform.Reach = Reach.None;
        Ask("https://bank.example/account");
        Frames(2);
        // Set back before the check, so that a failure here does not leave the network off.
        Platform.Reach = Reach.Local;
        Assert.That(heard, Is.EqualTo(new[] { "no network" }));
    }
}
