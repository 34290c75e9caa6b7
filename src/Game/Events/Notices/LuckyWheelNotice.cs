using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>On the poster of the jackpot wheel: what can be won, and who did so last.</summary>
public sealed class LuckyWheelNotice : Component
{
    const double OpeningSeconds = 0.5;

    // From the template
    public Label DiamondCount = null!;
    public JackpotTag HangTag = null!;

    // A tile in a row never shows it.
    public override void OnShow()
    {
        DiamondCount.Text = $"{JackpotLuckyWheelManager.GetThJackPotBigRewardCount()}";
        HangTag.Fill();
        After(OpeningSeconds, HangTag.ComeDown);
    }
}
