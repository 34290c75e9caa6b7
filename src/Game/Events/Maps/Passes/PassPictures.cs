namespace Tobrellan.Game;

/// <summary>Pictures of the running festival's restaurants.</summary>
static class PassPictures
{
    public static Sprite? Restaurant(int restaurantId)
    {
        var festival = FestivalActivityData.Instance;
        return festival.GetActivityRestaurantIndex(restaurantId) is >= 0 and var index ? Restaurant(festival.GetFestivalID(), index) : null;
    }

    /// <summary>A land has one, a street four.</summary>
    public static Sprite? Restaurant(int festival, int index) =>
        index < FestivalActivityData.Instance.GetActivityRestaurantIdArray().Length ? Assets.Load<Sprite>($"art/street/{festival}/house-{index + 1}") : null;
}
