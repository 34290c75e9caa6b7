using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>The language of the game and its texts. There is one from the first question on, in every scene.</summary>
public class LanguageManager : Component
{
    public const int TipsMask = 1000;
    public const int TipKeyMain = 401;
    public const int contCityIDBase = 310000;
    public const int contNetErrorID = 300018;
    public const int contRankContinueButNetErrorID = 300008;
    public const int contPurchaseSuccessID = 200291;
    public const int contPurchaseFailureID = 200292;
    public const int contBuyTitleID = 200291;
    public const int contNotEnoughCoinInfoID = 300030;
    public const int contNotEnoughCoinTitleID = 300031;
    public const int contNotEnoughDiamondsInfoID = 300033;
    public const int contNotEnoughDiamondsTitleID = 300032;
    public const int contAchievementShowInfoID = 200315;
    public const int contNetConnectFailed = 200164;

    static LanguageManager? instance;

    public static LanguageManager Instance
    {
        get => instance.Live() ?? MakeInstance();
        set => instance = value;
    }

    public LanguageType CurrentLanguage;
    public Dictionary<int, string> LanguageDic = [];   // the table's own
    public List<int> TipsLanguageIdList = [];

    static LanguageManager MakeInstance()
    {
        var carrier = new SceneObject(nameof(LanguageManager));
        carrier.KeepAcrossScenes();
        return instance = carrier.Add<LanguageManager>();
    }

    public override void OnCreate() => instance = instance.Live() ?? this;

    /// <summary>Takes the language that the player picked, or else the device's.</summary>
    public void LoadLanguageConfig()
    {
        CurrentLanguage = PlayerRuntimeData.PlayerLanguage() is var saved and >= 0 and < (int)LanguageType.LanguageNum ? (LanguageType)saved : OfDevice;
        Log.Info("CurrentLanguage is:" + CurrentLanguage);
        ChangeLanguageDic();
    }

    static LanguageType OfDevice => Platform.Language switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified => LanguageType.ChineseSimplified,
        SystemLanguage.ChineseTraditional => LanguageType.ChineseTraditional,
        SystemLanguage.French => LanguageType.French,
        SystemLanguage.German => LanguageType.German,
        SystemLanguage.Italian => LanguageType.Italian,
        SystemLanguage.Japanese => LanguageType.Japanese,
        SystemLanguage.Korean => LanguageType.Korean,
        SystemLanguage.Portuguese => LanguageType.Portuguese,
        SystemLanguage.Russian => LanguageType.Russian,
        SystemLanguage.Spanish => LanguageType.Spain,
        _ => LanguageType.English,
    };

    public void ChangeLanguageDic()
    {
        if (CDManager.Data<MultiLanguageInfoTable>() is { } texts)
            texts.GetLanguageDic(CurrentLanguage, out LanguageDic);

        // Chinese and Japanese share characters, but not their shapes.
        Fonts.Language = CurrentLanguage switch
        {
            LanguageType.ChineseSimplified => "zh-CN",
            LanguageType.ChineseTraditional => "zh-TW",
            LanguageType.Japanese => "ja",
            LanguageType.Korean => "ko",
            _ => "en",
        };
    }

    /// <summary>"" for an id without a text.</summary>
    public string GetText(int Key) => LanguageDic.GetValueOrDefault(Key, "");

    public string GetCityName(int city) => GetText(contCityIDBase + city);

    /// <summary>Writes every label that is seen anew. Hidden ones follow when their panel opens.</summary>
    public void ChangeAllActiveTxt()
    {
        ChangeLanguageDic();
        var labels = new List<UIText>();
        World.All(labels);
        foreach (var label in labels)
            label.ChangeTxt();

        // The top bar says in words that the energy is full.
        if (Global.CurrentPower < CommonDefine.Common.GetPlayerMaxEnergy())
            return;
        if (Scenes.Active.Name.Contains("Home"))
            UIManager.GetPanelByName<HomePlayerInfo>("HomePlayerInfoPanel")?.ChangeAddTimeBtnState(true);
        else
            UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.ChangeAddTimeBtnStatus(true);
    }

    /// <summary>The tips of the loading screen, from low to high.</summary>
    public List<int> GetTipsLanguageIdList()
    {
        if (TipsLanguageIdList.Count == 0)
        {
            TipsLanguageIdList.AddRange(LanguageDic.Keys.Where(id => id / TipsMask == TipKeyMain && id % TipsMask != 0));
            TipsLanguageIdList.Sort();
        }
        return TipsLanguageIdList;
    }

    // What the game's server knows; three go by their older names.
    static readonly HashSet<string> codes =
    [
        "AF", "AR", "EU", "BY", "BG", "CA", "ZH", "CS", "DA", "NL", "EN", "ET", "FO", "FI", "FR", "DE", "EL", "IW", "HU", "IS", "IN", "IT", "JA", "KO",
        "LV", "LT", "NO", "PL", "PT", "RO", "RU", "SH", "SK", "SL", "ES", "SV", "TH", "TR", "UK", "VI",
    ];

    /// <summary>The device's language for the game's server, whatever is chosen in the game.</summary>
    public static string Get2LetterIsoCodeFromSystemLanguage()
    {
        var code = Platform.Device.Locale.Split('-', '_')[0].ToUpperInvariant() switch
        {
            "BE" => "BY",
            "HE" => "IW",
            "ID" => "IN",
            "NB" or "NN" => "NO",
            "SR" or "HR" or "BS" => "SH",
            var other => other,
        };
        return codes.Contains(code) ? code : "EN";
    }
}
