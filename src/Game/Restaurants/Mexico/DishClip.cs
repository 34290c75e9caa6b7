namespace Tobrellan.Game;

/// <summary>Hands over a dish: what they pour or cut lies there only when their clip is through. They stand still with the level.</summary>
public sealed class DishClip : Component
{
    ClipPlayer Player => Get<ClipPlayer>()!;

    public bool IsBusy => Object.Shown;

    public override void OnFrame() => Player.Speed = GameInstance.LevelCurrentStatus == EGameStatus.EGSRunning ? 1 : 0;

    public void Play(string clip, Action then)
    {
        Object.Shown = true;
        Player.Play(clip, 1, () =>
        {
            Object.Shown = false;
            then();
        });
        Player.Advance(0);
    }

    /// <summary>The dish has left: nothing is added to what comes next.</summary>
    public void Stop()
    {
        Player.Stop();
        Object.Shown = false;
    }
}
