/*
 * Checks the message bus: the order of listeners, removal and the matching of argument types. The
 * listeners append letters to one string, so that order and number can be read from it.
 */
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Core;

public class MessageTests : GameTest
{
    readonly MessageManager bus = new();
    string heard = "";

    [SetUp]
    public void Begin()
    {
        heard = "";
        // The bus is a field and may outlive a test, so leftover listeners are cleared first.
        bus.RemoveMessage();
    }

    void A() => heard += "A";
    void B() => heard += "B";

    /// <summary>
    /// Removes itself while the message is being sent; B, which comes after it, must still be
    /// heard.
    /// </summary>
    void Once()
    {
        heard += "1";
        bus.RemoveMessage("type", "key", Once);
    }

    [Test]
    public void ListenersHearInTheirOrderAsOftenAsTheyAskedTo()
    {
        bus.RegisterMessage("type", "key", A);
        bus.RegisterMessage("type", "key", Once);
        bus.RegisterMessage("type", "key", B);
        bus.RegisterMessage("type", "key", A);
        bus.DispatchMessage("type", "key");
        bus.RemoveMessage("type", "key", A);
        bus.DispatchMessage("type", "key");
        // The first message gives A1BA. Removing A takes only its last registration, so the second
        // gives AB.
        Assert.That(heard, Is.EqualTo("A1BAAB"));
    }

    [Test]
    public void OnlyTheSameArgumentsAreHeard()
    {
        bus.RegisterMessage<object>("type", "key", value => heard += value);
        bus.DispatchMessage("type", "key");
        // The argument counts as string here, which does not match the listener for object.
        bus.DispatchMessage("type", "key", "text");
        bus.DispatchMessage<object>("type", "key", "any");
        Assert.That(heard, Is.EqualTo("any"));
        Assert.That(() => bus.RegisterMessage("type", "key", A), Throws.ArgumentException);
    }
}
