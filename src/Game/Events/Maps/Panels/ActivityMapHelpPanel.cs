namespace Tobrellan.Game;

/// <summary>Where an event map's gems come from and what they are for, with its four restaurants.</summary>
public class ActivityMapHelpPanel : TopPanel
{
    // From the template
    public List<Image> gemRestaurantImg = [];

    protected override bool ClosesOnBackdrop => true;

    protected override void Fill() => SetResImg();

    public void SetResImg()
    {
        for (var i = 0; i < gemRestaurantImg.Count; i++)
            gemRestaurantImg[i].Sprite = PassPictures.Restaurant(FestivalActivityData.Instance.GetFestivalID(), i) ?? gemRestaurantImg[i].Sprite;
    }
}
