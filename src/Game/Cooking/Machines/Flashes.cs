namespace Tobrellan.Game;

/// <summary>The flash with which the cook-time booster finishes food.</summary>
static class Flashes
{
    public static void Play(SceneObject? flash)
    {
        if (flash.Live() is not { } there)
            return;
        there.Shown = true;
        if (there.Get<IPlaysClips>() is { Names: [var clip, ..] } player)
            player.Play(clip, 1);
        there.Get<Particles>()?.Play();
    }
}
