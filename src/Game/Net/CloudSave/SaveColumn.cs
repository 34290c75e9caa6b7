/*
 * Fills one column of the dialog from a save. A null save is allowed: its missing numbers are
 * interpolated to empty text.
 */
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>One of the two saves between which the player chooses.</summary>
public class SaveColumn : Component
{
    const int LastCity = 16;
    const string GoldIcons = "Assets/Common/Textures/PropIcons/Icons/Gold/";

    // From the template
    public Label City = null!, Level = null!, CityGold = null!, YachtGold = null!, Diamonds = null!, LastSaveTime = null!;
    public Image CityGoldImg = null!;

    /// <summary>A record without a city leaves those lines empty.</summary>
    public void Show(TableItem? save, Func<int, int> passedLevels)
    {
        var worlds = save?.PlayerWorldInfos?.Worlds ?? [];
        // The count of worlds serves as the number of the last city, capped at LastCity: with 18
        // worlds the column shows city 16 and the gold in worlds[15].
        var city = Math.Min(worlds.Count, LastCity);
        City.Text = city > 0 ? LanguageManager.Instance.GetCityName(city) : "";
        Level.Text = city > 0 ? $"{passedLevels(city)}" : "";
        CityGold.Text = city > 0 ? $"{worlds[city - 1].Golds}" : "";
        // Without a city, the icon of city 1 is used.
        CityGoldImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"{GoldIcons}{Math.Max(city, 1)}.png");
        YachtGold.Text = $"{save?.YachtGolds}";
        Diamonds.Text = $"{save?.PlayerDiamons}";
        LastSaveTime.Text = save?.LastSaveTime ?? "";
    }
}
