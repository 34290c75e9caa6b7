/*
 * Lets the player choose how many yacht coins to buy with one city's gold, and books the exchange.
 * Show loads the city's gold and rate; the slider and both step buttons then lead to ValueChange,
 * which alone sets coins and the labels. SaveData books that count and calls Show again for the
 * new balance.
 */
namespace Tobrellan.Game;

/// <summary>One city's row of the exchange. The slider counts whole yacht coins.</summary>
public class CityItemChange : Component
{
    // From the template
    public Image CityImg = null!, CoinImg = null!;
    public Label CityNameTxt = null!, rate = null!, LeftTxt = null!, RightTxt = null!;
    public Slider SliderView = null!;
    public Button AddBtn = null!, ReduceBtn = null!, ExChangeBtn = null!;

    public int id;
    public int CurrentGoldsNum;
    public int Rate = 1;

    int coins;

    /// <summary>
    /// Rows count from 0, cities from 1.
    /// </summary>
    int City => id + 1;

    /// <summary>Gold for one yacht coin: the older the city, the more.</summary>
    public static int GetCityExchangeRate(int city) => (PlayerRuntimeData.GetUsableCity() - city) switch
    {
        0 => 10,
        1 => 20,
        _ => 100,
    };

    public override void OnCreate()
    {
        SliderView.Changed.Add(ValueChange);
        AddBtn.Click.Add(AddNum);
        ReduceBtn.Click.Add(ReduceNum);
        ExChangeBtn.Click.Add(SaveData);
    }

    public void Show(int index)
    {
        id = index;
        Rate = GetCityExchangeRate(City);
        CityImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/Icons/City/Common/CityIcon_{City}.png");
        CoinImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Gold/{City}.png");
        CityNameTxt.Text = LanguageManager.Instance.GetCityName(City);
        rate.Text = $"{Rate}:1";
        CurrentGoldsNum = PlayerRuntimeData.GetGoldsOfCity(City);
        // With 250 gold at 20 for a coin the slider ends at 12. The maximum stays at least 1 even
        // if the gold buys nothing; ValueChange then clamps to 0.
        SliderView.Max = Math.Max(1, CurrentGoldsNum / Rate);
        Choose(0);
    }

    public void ValueChange(float value)
    {
        // The clamp also catches the step buttons, which may ask for -1 or for one coin too many.
        coins = Math.Clamp((int)Math.Round(value), 0, CurrentGoldsNum / Rate);
        LeftTxt.Text = $"{CurrentGoldsNum - coins * Rate}";
        RightTxt.Text = $"{coins}";
        ExChangeBtn.Usable = coins > 0;
    }

    public void AddNum() => Choose(coins + 1);

    public void ReduceNum() => Choose(coins - 1);

    void Choose(int count)
    {
        SliderView.Value = count;
        ValueChange(count);
    }

    public void SaveData()
    {
        // Twelve coins at a rate of 20 take 240 gold. Both bookings must precede Show, which sets
        // coins back to 0.
        PlayerRuntimeData.PlayerGolds(-coins * Rate, true, City, EExpendTargetType.YachtCoin, 0, coins);
        PlayerRuntimeData.YachtGolds(coins, EExpendTargetType.Undefined, true);
        Global.BeginJumpNum(RewardType.Gold);
        Global.BeginJumpNum(RewardType.YGold);
        Show(id);
    }
}
