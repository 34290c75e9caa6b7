namespace Tobrellan.Game.ConfigureTable;

/// <summary>A level of a city, an event map, the restaurant challenge or the stock exchange.</summary>
public sealed class LevelInfo
{
    public int id { get; set; }
    public int region { get; set; }   // the restaurant
    public int cityId { get; set; }
    public int lvl { get; set; }   // main level within the city, from 1
    public int subLvl { get; set; }   // 1 to 3
    public int diff { get; set; }
    public int goldCardsNeeded { get; set; }   // keys that open this main level
    public int grindGroup { get; set; }   // neighbours with the same number form a section
    public int repeatMission { get; set; }   // 1: may be played again and again
    public Goals goals { get; set; } = null!;
    public Limits limits { get; set; } = new();
    public bool giveTips { get; set; }
    public List<int>? hintTextId { get; set; }
    public int upgradeRecom { get; set; }
    public bool noBooster { get; set; }
    public Rewards rewards { get; set; } = null!;
    public Orders orders { get; set; } = null!;
    public int specialCusProbability { get; set; }
    public Dictionary<string, int>? specialCusWeight { get; set; }
    public int failureRate { get; set; }   // percent of tries that fail
    public int reStartMark { get; set; }
    public int levelType { get; set; }   // a LevelType, written by the table that hands the level out
    public List<int>? nextId { get; set; }   // on an event map; a second one opens a branch
    public bool checkPoint { get; set; }
    public int checkPointReward { get; set; }   // this and the three below are reward packages
    public int treasureId { get; set; }
    public int generalReward { get; set; }
    public int vipReward { get; set; }
    public int diffControl { get; set; }   // filters the repeated levels

    public GoalType Goal => goals switch
    {
        { gold: not 0 } => GoalType.ForGolds,
        { likes: not 0 } => GoalType.ForLikes,
        { dishes: not 0 } => GoalType.ForDishes,
        { combo: not 0 } => GoalType.ForComboGolds,
        { time: not 0 } => GoalType.ForTime,
        { rainbowHeart: not 0 } => GoalType.ForRainbowHeart,
        _ => GoalType.Undefined,
    };

    public bool HasTime() => limits is { timer: > 0 };

    public bool IsCityLevel() => levelType == (int)LevelType.LT_Normal;

    /// <summary>For generated events, which change a level's numbers: what they do not need is left out.</summary>
    public static LevelInfo DeepClone(LevelInfo levelInfo) => new()
    {
        id = levelInfo.id,
        region = levelInfo.region,
        cityId = levelInfo.cityId,
        lvl = levelInfo.lvl,
        subLvl = levelInfo.subLvl,
        diff = levelInfo.diff,
        goldCardsNeeded = levelInfo.goldCardsNeeded,
        repeatMission = levelInfo.repeatMission,
        goals = Goals.DeepClone(levelInfo.goals),
        limits = Limits.DeepClone(levelInfo.limits),
        giveTips = levelInfo.giveTips,
        upgradeRecom = levelInfo.upgradeRecom,
        noBooster = levelInfo.noBooster,
        rewards = Rewards.DeepClone(levelInfo.rewards),
        orders = Orders.DeepClone(levelInfo.orders),
        failureRate = levelInfo.failureRate,
        levelType = levelInfo.levelType,
        checkPoint = levelInfo.checkPoint,
        checkPointReward = levelInfo.checkPointReward,
        treasureId = levelInfo.treasureId,
        generalReward = levelInfo.generalReward,
        vipReward = levelInfo.vipReward,
    };
}
