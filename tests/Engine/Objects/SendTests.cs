/*
 * Checks that Send calls a method by its name on the components of an object, even a hidden one,
 * and reports whether one was found. The guests append to Heard what was called, so the text shows
 * both the chosen overload and the converted value.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine.Objects;

public class SendTests : EngineTest
{
    enum Mood { Calm, Cross }

    class Guest : Component
    {
        public string Heard = "";
        protected virtual void Greet() => Heard += "hello ";
        public void Wait(float seconds) => Heard += $"{seconds} ";
        /// <summary>
        /// Private to the base class, yet it has to be found on a Regular.
        /// </summary>
        void Feel(Mood mood) => Heard += $"{mood} ";
        public void Eat() => Heard += "eat ";
        public void Eat(string dish) => Heard += $"{dish} ";
        public void Leave() => Destroy();
    }

    sealed class Regular : Guest
    {
        protected override void Greet() => Heard += "evening ";
    }

    /// <summary>
    /// The number 3 becomes a float, 1 the enum value Cross, and true is dropped because Greet
    /// takes nothing; an empty last text means that Send returns false.
    /// </summary>
    [TestCase("Greet", null, "evening ")]
    [TestCase("Wait", 3, "3 ")]
    [TestCase("Feel", 1, "Cross ")]
    [TestCase("Eat", null, "eat ")]
    [TestCase("Eat", "soup", "soup ")]
    [TestCase("Greet", true, "evening ")]
    [TestCase("Pay", null, "")]
    public void OperationsAreFoundByNameAlsoOnHiddenObjects(string operation, object? value, string heard)
    {
        var table = new SceneObject("table") { Shown = false };
        var guest = table.Add<Regular>();
        Assert.That(value is null ? table.Send(operation) : table.Send(operation, value), Is.EqualTo(heard != ""));
        Assert.That(guest.Heard, Is.EqualTo(heard));
    }

    [Test]
    public void AllComponentsHearItWhateverTheOthersDo()
    {
        var table = new SceneObject("table");
        Guest[] guests = [table.Add<Guest>(), table.Add<Regular>(), table.Add<Guest>()];
        table.Send("Leave");
        Assert.That(guests.All(guest => guest == null), Is.True);
    }
}
