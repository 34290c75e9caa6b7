using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>Tells on an event's map which festival runs, and how long.</summary>
public sealed class FestivalSign : Component
{
    // From the template
    public Label NameText = null!;
    public Countdown Time = null!;

    public override void OnShow()
    {
        NameText.Text = StreetNames.Of(FestivalActivityData.Instance.GetFestivalID());
        Time.Ask(static () => FestivalActivityData.Instance.GetFestivalLeftTime(), GetActivityRemainTimeTxt);
    }
}
