namespace Tobrellan.Game;

public partial class VoiceManager
{
    const string MusicFolder = "Musics/";
    const string SoundFolder = "Assets/Audio/Sounds/";
    const int FirstSound = 1001;

    static readonly Dictionary<int, string> tracks = new()
    {
        [1] = "City1_LosAngeles", [2] = "City2_London", [3] = "City3_HongKong", [4] = "GameScene1", [5] = "GameScene2", [6] = "GameScene3",
        [7] = "GameStart", [8] = "Home", [9] = "SlotMachineBg", [11] = "City4_Venice", [12] = "GameScene4", [13] = "City5_Japan",
        [14] = "GameScene5", [15] = "City6_Paris", [16] = "GameScene6", [17] = "City7_Hawaii", [18] = "GameScene7", [19] = "City8_Munich",
        [20] = "GameScene8", [21] = "City9_Bangkok", [22] = "GameScene9", [23] = "City10_Brazil", [24] = "GameScene10", [25] = "City11_Moscow",
        [26] = "GameScene11", [27] = "City12_NewDelhi", [28] = "GameScene12", [29] = "City13_Mexico", [30] = "GameScene13", [31] = "City14_Seoul",
        [32] = "GameScene14", [33] = "City15_Copenhagen", [34] = "GameScene15", [35] = "City16_NewYork", [36] = "GameScene58", [37] = "GameScene59",
        [38] = "GameScene60", [39] = "GameScene61", [101] = "BgMusicInCompetionPanel", [102] = "BgMusicInResultPanel",
        [103] = "ActivityMap1_Christmas", [104] = "GameScene701", [105] = "ActivityMap2_Valentine", [106] = "GameScene702", [107] = "FlipCard",
        [108] = "ActivityMap3_Westworld", [109] = "GameScene703", [110] = "ActivityMap4_Easter", [111] = "GameScene704",
        [112] = "ActivityMap5_CandyLand", [113] = "GameScene705", [114] = "ActivityMap_Event9", [115] = "GameScene726", [116] = "FindDiffBgMusic1",
        [117] = "FindDiffBgMusic2", [118] = "FindDiffBgMusic3", [119] = "FindDiffBgMusic4", [120] = "FindDiffBgMusic5", [121] = "FindDiffBgMusic6",
    };

    // Id 1001 and on, without gaps.
    static readonly string[] sounds =
    [
        "AddWoodSound", "bakedSound", "blenderSound", "buildDiLightSound", "BuildingSitSound", "buildingSound", "Button", "car", "CarSound",
        "Closebutton", "CloseDialog", "CoffeeMachine", "ColaMachine", "Combo", "combo1", "combo2", "combo3", "combo4", "combo5", "combo6", "combo7",
        "combo8", "ConnonGun", "CupSound", "CutBread", "CutFriut", "CutVegetables", "DeviceUnlock", "EarnRewards", "failure", "FireworksSound",
        "FoodCompleteSound", "FoodCrack", "FriedChickenNuggets", "FryingPanSound", "furnitureReplace", "GetAchieve", "GetKeySound", "GetStar",
        "GetStarMAX", "GetTicktSound", "GivingMoney", "GoldFlyFewSound", "GoldFlyMoreSound", "guzhang1", "guzhang2", "HandClapSignleSound",
        "HaveWater", "HomeItemClick", "JumpYacht", "LevelBtnFlySound", "makeNoodle", "MealBurnt", "MixerTurningSound", "OpenMenu", "ovenSound",
        "PouringWater", "PullRodSound", "PutBread", "PutSteak", "ReminderSound", "ReplaceSkin", "se_burst01", "se_shot02", "SeaGull", "ServingSound",
        "ShipHomeMove", "ShipHorn", "ShipWaiting", "SlotMachineVoice", "StewStuff", "StirSound", "Surf", "Throw", "TurnOver",
        "UnlockBuildLightSound", "UpdateSound", "UsePropCandy", "victory", "WaveAndBird1", "WaveAndBird2", "WaveAndBird3", "WinRibbon",
        "WokCookingSound", "makeNoodle_soup", "FireWood", "NoodleInPot", "IceCreamDoorSound", "MachineDoorSound", "CutFruitOnceSound", "makeRice",
        "pourSoup", "DriveTrain", "TrainWarning", "shousi", "shala", "rice_burn", "barbecue", "TopRankMoveDown", "LuckyWheelBgm",
        "LuckyWheelGetReward", "LuckyWheelSpinReplace", "LuckyWheelKAKAKA", "LuckyWheelGetJackPot", "GoldenHatGetScore", "dishwasher", "IceMachine",
        "PiggyBank", "cat1", "cat2", "JumpBox", "FlipCard_SendCard", "FlipCard_XiCard", "Click1", "balloonInflation", "balloonBlast", "CottonCandy",
        "CandyMachine1", "CandyMachine2", "SpecialReward", "SpecialRewardNumChange", "jiaoziji", "OpenBox", "KeyFlyEnd", "BurgerDrop",
        "BurgerFadeout", "FortuneWheelSpin", "Thunder", "milked", "FlowersComplate", "WateringFlowers", "MagicFlower", "FindDiffHeartLose",
        "FindDiffTips", "FindDiffTouchArea", "FindDiffTouchWrong",
    ];

    // A scene has the track of its own name, a kitchen that of its look. These borrow one; any other scene has the first city's.
    static readonly Dictionary<string, string> borrowed = new()
    {
        ["WorldMap"] = "BgMusicInResultPanel",
        ["Home2"] = "Home", ["Home3"] = "Home", ["Home4"] = "Home",
        ["ActivityMap_Event5"] = "ActivityMap4_Easter", ["ActivityMap_Event6"] = "City6_Paris", ["ActivityMap_Event7"] = "City10_Brazil",
        ["ActivityMap_Event8"] = "City4_Venice", ["ActivityMap_Event10"] = "ActivityMap4_Easter", ["ActivityMap_Event11"] = "ActivityMap1_Christmas",
        ["ActivityMap_Event12"] = "City11_Moscow", ["ActivityMap_Event13"] = "ActivityMap2_Valentine", ["ActivityMap_Event14"] = "ActivityMap4_Easter",
        ["ActivityMap_Event15"] = "ActivityMap4_Easter",
    };

    internal static int TrackOf(string scene)
    {
        const string kitchen = "GameScene";
        var track = scene.StartsWith(kitchen, StringComparison.Ordinal) && int.TryParse(scene[kitchen.Length..], out var region)
            ? KitchenFile.Of(region)?.Looks.Music
            : borrowed.GetValueOrDefault(scene, scene);
        return tracks.FirstOrDefault(row => row.Value == track, new(1, "")).Key;
    }

    static Dictionary<int, string> MakePaths()
    {
        var paths = new Dictionary<int, string>();
        foreach (var (id, name) in tracks)
            paths[id] = MusicFolder + name;
        for (var i = 0; i < sounds.Length; i++)
            paths[FirstSound + i] = SoundFolder + sounds[i];
        return paths;
    }
}
