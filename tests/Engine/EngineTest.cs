using Tobrellan.Engine;

namespace Tobrellan.Tests.Engine;

/// <summary>A fresh engine for each test. An error in the log fails the test unless it was expected.</summary>
public abstract class EngineTest
{
    readonly List<LogEntry> entries = [];
    readonly List<string> expected = [];

    [SetUp]
    public void StartEngine()
    {
        entries.Clear();
        expected.Clear();
        Log.Quiet = true;
        Log.Written += Keep;
        EngineState.Reset();
        Tobrellan.Engine.Platform.Device = new();
    }

    [TearDown]
    public void CheckLog()
    {
        Log.Written -= Keep;
        SynchronizationContext.SetSynchronizationContext(null);
        foreach (var part in expected)
            Assert.That(entries.RemoveAll(entry => entry.Text.Contains(part)), Is.GreaterThan(0), $"nothing in the log says \"{part}\"");
        Assert.That(entries.Where(entry => entry.Level == LogLevel.Error).Select(entry => entry.Text), Is.Empty);
    }

    /// <summary>The log must hold this, and may.</summary>
    protected void ExpectLog(string part) => expected.Add(part);

    protected static void Frames(int count, double seconds = 1 / 60.0)
    {
        for (var i = 0; i < count; i++)
            Loop.Frame(seconds);
    }

    void Keep(LogEntry entry) => entries.Add(entry);
}
