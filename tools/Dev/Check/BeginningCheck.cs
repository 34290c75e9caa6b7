using System.Text.Json;
using Tobrellan.Baker;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Dev;

/// <summary>
/// Whoever starts a fresh clone plays while the second bake runs. What is seen and heard from the title to the second win
/// has to come with the first one.
/// </summary>
sealed class BeginningCheck : ICheck
{
    const int Levels = 2, FramesPerSecond = 20, FramesForALook = 8;
    const float Scale = 0.1f;   // enough to know what is drawn

    readonly SortedSet<string> music = new(StringComparer.Ordinal);
    Headless run = null!;

    public void Run(Action<string> report)
    {
        foreach (var picture in Bakery.LatePictures(PlayTheBeginning))
            report($"content/labels.json: \"first\" lacks {picture}, which the first levels show");
        const string tracks = "content/sound/tracks.json";
        using var file = JsonDocument.Parse(File.ReadAllText(Path.Combine(Project.Root, tracks)));
        foreach (var track in file.RootElement.EnumerateArray())
        {
            var isFirst = track.TryGetProperty("first", out var first) && first.GetBoolean();
            var name = track.GetProperty("name").GetString()!;
            if (!isFirst && music.Contains(name))
                report($"{tracks}: {name} plays in the first levels, so it is \"first\"");
        }
    }

    void PlayTheBeginning()
    {
        run = Pupil.Start(fps: FramesPerSecond, watched: Watch);
        PlayerStand.SeesOffers = true;
        PlayerStand.ReachTitle(run);
        GameLogicManager? last = null;
        for (var level = 0; level < Levels; level++)
        {
            new Traveller(run, last, []).GoToKitchen();
            new LevelBot(run, seed: 1, skill: 1).Play();
            last = GameLogicManager.InScene;
        }
        run.Seconds(5);
        run.Dispose();
    }

    void Watch()
    {
        foreach (var sound in Sounds.Active)
            music.Add(Path.GetFileName(sound.Clip.Path));
        if (run is not null && Clock.Frame % FramesForALook == 0)
            run.Picture(Scale).Dispose();
    }
}
