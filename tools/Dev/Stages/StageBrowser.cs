/*
 * Draws a list over the window and turns taps and keys into steps of a stage. Opening a stage
 * starts a fresh Headless and fetches its lines; PlayTo hands them to the StagePlayer, which runs
 * them on a thread of its own and goes on by one wait at each BeforeFrame. Draw rebuilds the rows
 * from the current state, and Take looks up taps in the rows drawn last. The count of lines played
 * links the two: it says what runs next and how each line is marked.
 */
using SkiaSharp;
using Tobrellan.Desktop;
using Tobrellan.Engine;

namespace Tobrellan.Dev;

/// <summary>The list beside a stage: all stages, and the lines of the open one. A tap opens a stage or plays its lines up to there.</summary>
sealed class StageBrowser(List<Stage> stages) : IOverlay, IDisposable
{
    const float Width = 560, RowHeight = 56, TextSize = 32;

    readonly StagePlayer player = new();
    readonly List<Row> rows = [];
    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKFont font = new(Assets.Load<SKTypeface>("fonts/NunitoExtraBold") ?? SKTypeface.Default, TextSize);
    Headless? run;
    Stage? open;
    string? unfolded;   // the area whose stages are listed; null: that of the open one
    IReadOnlyList<StageLine> lines = [];
    int played;
    bool hidden;

    readonly record struct Row(string Text, SKColor Color, Action? Tap);

    public void Open(string name) => Open(stages.Find(stage => stage.Name.Contains(name, StringComparison.OrdinalIgnoreCase)));

    void Open(Stage? stage)
    {
        // While a step is being played its thread still uses the run, so the run must not be
        // disposed of or replaced.
        if (stage == null || player.IsBusy)
            return;
        run?.Dispose();
        Templates.LookAgain();
        // Each time a step waits for a frame, the player gives the turn back to the window.
        run = Headless.Start(nextFrame: player.WaitForFrame);
        open = stage;
        lines = stage.Begin(run);
        played = 0;
        // The first line puts the thing there; the others are the player's to choose.
        PlayTo(1);
    }

    void PlayTo(int end)
    {
        if (!player.IsBusy)
            player.Play(() =>
            {
                while (played < Math.Min(end, lines.Count))
                {
                    lines[played].Run();
                    // Raised only after the line has run, so a line that throws stays the next
                    // one: it shows the problem and is tried again.
                    played++;
                }
            });
    }

    public void BeforeFrame() => player.GoOn();

    public bool Take(in InputEvent happened)
    {
        if (happened.Kind == InputKind.KeyDown)
            return TakeKey(happened.Key);
        // Taps beside the list, or while it is hidden, are left to the stage; on the list they are
        // taken even where there is no row.
        if (happened.Kind != InputKind.TouchDown || hidden || happened.Point.X > Width)
            return false;

        // Points count from the bottom, rows from the top: on a screen 1080 high, a tap at 950 is
        // 130 below the top and hits row 2.
        var row = (int)((Screen.Height - happened.Point.Y) / RowHeight);
        if (row < rows.Count)
            rows[row].Tap?.Invoke();
        return true;
    }

    bool TakeKey(Key key)
    {
        switch (key)
        {
            case Key.F1:
                hidden = !hidden;
                return true;
            case Key.F5:
                Open(open);
                return true;
            case Key.F6:
                PlayTo(played + 1);
                return true;
            default:
                return false;
        }
    }

    public void Draw(SKCanvas canvas)
    {
        if (hidden)
            return;
        List();
        paint.Color = new SKColor(0xd0241430);
        canvas.DrawRect(0, 0, Width, Screen.Height, paint);
        for (var i = 0; i < rows.Count; i++)
        {
            paint.Color = rows[i].Color;
            canvas.DrawText(rows[i].Text, 20, (i + 0.7f) * RowHeight, SKTextAlign.Left, font, paint);
        }
    }

    void List()
    {
        rows.Clear();
        rows.Add(new("F1 list   F5 anew   F6 next", SKColors.Gray, null));
        foreach (var area in stages.GroupBy(AreaOf))
        {
            rows.Add(new(area.Key, SKColors.SkyBlue, () => unfolded = area.Key));
            // Until an area is tapped, the one with the open stage is unfolded; with neither, all
            // stay folded.
            if (area.Key == (unfolded ?? (open is null ? null : AreaOf(open))))
                ListStages(area);
        }
    }

    static string AreaOf(Stage stage) => stage.Folder.Split('/')[0];

    void ListStages(IGrouping<string, Stage> area)
    {
        foreach (var stage in area)
        {
            // Cuts the area off the front, which relies on the stage's name beginning with it.
            rows.Add(new(" " + stage.Name[area.Key.Length..].TrimStart('/'), stage == open ? SKColors.Gold : SKColors.White, () => Open(stage)));
            if (stage == open)
                ListLines();
        }
    }

    void ListLines()
    {
        for (var i = 0; i < lines.Count; i++)
        {
            // A copy for each round: the loop has a single i, which a later tap would find at
            // lines.Count.
            var end = i + 1;
            // Only the line at the played count can show a problem or be running; those before it
            // are done, those after it still wait.
            var (mark, color) = i < played ? ("done", SKColors.LightGreen)
                : i > played ? ("", SKColors.LightGray)
                : player.Problem is { } problem ? (problem.Message, SKColors.Salmon)
                : player.IsBusy ? ("...", SKColors.Gold)
                : ("", SKColors.LightGray);
            rows.Add(new($"   {lines[i].Name}  {mark}", color, () => PlayTo(end)));
        }
    }

    public void Dispose()
    {
        run?.Dispose();
        font.Dispose();
        paint.Dispose();
    }
}
