namespace Tobrellan.Game;

/// <summary>"+12" on an event's button: what the last levels brought. It plays once; a new button has a new one.</summary>
public sealed class GetScoreAnimation : Component
{
    public Label scoreText = null!;
    public ClipPlayer ani = null!;

    bool isAnimationPlayed;

    public void PlayGetScoreAnim(int playedcount)
    {
        if (isAnimationPlayed)
            return;
        isAnimationPlayed = true;
        scoreText.Text = $"+{playedcount}";
        ani.Object.Shown = true;
        ani.Play("gain");
    }
}
