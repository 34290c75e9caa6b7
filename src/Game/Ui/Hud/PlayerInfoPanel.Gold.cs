namespace Tobrellan.Game;

// Gifts of gold go to the newest city. On the map of an older one, the counter turns to that city's gold while they arrive.
public partial class PlayerInfoPanel
{
    const double GuestSeconds = 3;

    int shownGoldCity;

    static int SeenGoldsOf(int city) => PlayerRuntimeData.GetGoldsOfCity(city) - (city == PropIcon.GoldCity ? UnseenMoney.Golds : 0);

    /// <summary>Coins set out for this place.</summary>
    public static void AwaitGold(SceneObject target)
    {
        if (UIManager.GetExistencePanelByName<PlayerInfoPanel>("PlayerInfoPanel") is { } bar && bar.GoldsImg?.Object == target)
            bar.ShowGoldOf(PlayerRuntimeData.ChangeGoldsCity);
    }

    void ShowGoldOf(int city)
    {
        if (city == 0)
            return;
        if (city != shownGoldCity)
        {
            shownGoldCity = city;
            ShowCoin(city);
            GoldsTxt?.Get<JumpNumberText>()?.StopJumpText();
            SetGoldsTxt(SeenGoldsOf(city) - PlayerRuntimeData.ChangeGoldsNum);
        }
        Cancel(nameof(ShowOwnGold));
        if (city != PropIcon.OwnGoldCity)
            After(GuestSeconds, nameof(ShowOwnGold));
    }

    public void ShowOwnGold()
    {
        ShowCoin(shownGoldCity = PropIcon.OwnGoldCity);
        GoldsTxt?.Get<JumpNumberText>()?.StopJumpText();
        SetGoldsTxt(SeenGolds);
    }

    void ShowCoin(int city) => Show(GoldsImg, CoinOf(city));

    static Sprite? CoinOf(int city) => AssetsManager.LoadSpriteFromSpriteAtlas($"{Common}HudGoldCity_{city}.png");
}
