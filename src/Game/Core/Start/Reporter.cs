namespace Tobrellan.Game;

/// <summary>Shows the log's last warnings and errors on the screen.</summary>
public sealed class Reporter : Component
{
    const int MostLines = 8;

    public Label Lines = null!;

    readonly Queue<string> last = new();

    public override void OnCreate()
    {
        Object.KeepAcrossScenes();
        Log.Written += Hear;
    }

    public override void OnDestroy() => Log.Written -= Hear;

    // Other threads write to the log too.
    void Hear(LogEntry entry)
    {
        if (entry.Level >= LogLevel.Warn)
            Loop.Post(() => Show(entry.Text.Split('\n')[0]));
    }

    void Show(string line)
    {
        last.Enqueue(line);
        if (last.Count > MostLines)
            last.Dequeue();
        if (Lines.Live() is { } label)
            label.Text = string.Join('\n', last);
    }
}
