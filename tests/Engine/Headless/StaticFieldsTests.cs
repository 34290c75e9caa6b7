/*
 * Checks that StaticFields remembers the static state of the given types when it is constructed
 * and restores it on PutBack. Till has one member for each kind of state: plain values,
 * collections, an array, a signal, a property and a field of its generic base. The snapshot must
 * come before the changes, as it holds what is put back.
 */
using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

public class StaticFieldsTests
{
    class Singleton<T> where T : class, new()
    {
        public static T? One;
    }

    class Till : Singleton<Till>
    {
        public static int Gold = 5;
        public static readonly List<string> Queue = ["Vez"];
        public static readonly HashSet<int> Served = [];
        public static readonly Stack<int> Plates = new([1, 2]);
        public static Dictionary<string, int> Prices = new() { ["bun"] = 2 };
        public static readonly int[] Seats = [0, 0];
        public static readonly Signal Paid = new();
        public static string? Guest { get; set; }
    }

    [Test]
    public void AGameThatWasPlayedLeavesNothingBehind()
    {
        var fields = new StaticFields([typeof(Till)]);
        Till.One = new Till();
        Till.Gold = 9;
        Till.Queue.Clear();
        Till.Served.Add(3);
        Till.Plates.Pop();
        Till.Prices["bun"] = 4;
        // The dictionary is first changed in place and then replaced, so restoring the reference
        // alone would still leave the bun at 4.
        Till.Prices = [];
        Till.Seats[1] = 7;
        Till.Paid.Add(() => { });
        Till.Guest = "Vez";

        fields.PutBack();

        Assert.That(Till.One, Is.Null);
        Assert.That(Till.Gold, Is.EqualTo(5));
        Assert.That(Till.Queue, Is.EqualTo(new[] { "Vez" }));
        Assert.That(Till.Served, Is.Empty);
        // A stack lists its top first. It was filled with 1 and then 2, so this order shows that
        // it was not turned over.
        Assert.That(Till.Plates, Is.EqualTo(new[] { 2, 1 }));
        Assert.That(Till.Prices, Is.EqualTo(new Dictionary<string, int> { ["bun"] = 2 }));
        Assert.That(Till.Seats, Is.EqualTo(new[] { 0, 0 }));
        Assert.That(Till.Paid.Count, Is.Zero);
        Assert.That(Till.Guest, Is.Null);
    }
}
