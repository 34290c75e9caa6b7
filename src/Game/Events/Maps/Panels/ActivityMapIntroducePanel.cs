/*
 * Shows the running festival's card, name, remaining time and newest restaurant, and marks the
 * festival as announced once all this is filled in. Init wires the button and the countdown, and
 * Fill reads the festival's state anew.
 */
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>Announces the running event map on the city's map, and leads there.</summary>
public class ActivityMapIntroducePanel : TopPanel
{
    const int SecondIsOpen = 400521;   // the third and the last follow

    // From the template
    public Button playBtn = null!;
    public Countdown timeText = null!;
    public SceneObject RestaurantContent = null!;
    public Image Postcard = null!;
    public Label title = null!;
    public UIText news = null!;

    static FestivalActivityData Festival => FestivalActivityData.Instance;

    public ActivityMapIntroducePanel() => IsNeedClickBG = false;

    public override void Init()
    {
        base.Init();
        playBtn.Click.Add(OnPlayBtnClick);
        timeText.Over.Add(Close);
    }

    protected override void Fill()
    {
        var festival = Festival.GetFestivalID();
        Postcard.Sprite = Assets.Load<Sprite>($"art/street/{festival}/card");
        title.Text = StreetNames.Of(festival);
        // Place 0 is the first restaurant and has no news of its own, so the template's text
        // stays. Place 1 gives 400521, place 2 gives 400522 and place 3 gives 400523.
        if (Festival.NewestPlace > 0 && Festival.IsKnown)
            news.ChangeKey(SecondIsOpen + Festival.NewestPlace - 1, true);
        CheckRestaurantImage();
        InitLeftTime();
        Festival.SetAnnounced();
    }

    public void InitLeftTime() => timeText.Ask(static () => Festival.GetFestivalLeftTime(), GetActivityRemainTimeTxt);

    /// <summary>Only the newest restaurant stands on the picture.</summary>
    public void CheckRestaurantImage()
    {
        for (var i = 0; i < RestaurantContent.Count; i++)
        {
            // Children of RestaurantContent must stand in the order of the restaurants, since
            // their index is compared with NewestPlace.
            RestaurantContent[i].Shown = i == Festival.NewestPlace;
            RestaurantContent[i].Get<Image>()?.Sprite = PassPictures.Restaurant(Festival.GetFestivalID(), i);
        }
    }

    public void OnPlayBtnClick()
    {
        VoiceManager.PlayTouch(true);
        // The festival may end while the panel is open, so the time is asked again at the tap.
        if (Festival.GetFestivalLeftTime() <= 0)
            Close();
        else
            HubDownloads.EnterFestivalMap();
    }
}
