/*
 * Gives names to the numbers that stand for worlds, levels, festivals, sign-ins and other choices
 * in the game. The values are written out, so a new member can be put in without moving the
 * others. Several enums also carry an end mark, and these differ: some repeat the last value,
 * others lie one past it. Check which kind it is before using one as a loop limit.
 */
namespace Tobrellan.Game.CommonDefine;

public static partial class Common
{
    public enum EWebType
    {
        EWT_Facebook = 1,
        EWT_Twitter = 2,
        EWT_Youtube = 3,
        EWT_TermsOfSevice = 4,
        EWT_PrivacyPolicy = 5,
        EWT_Questionnaire = 6,
    }

    public enum ELevelStatus
    {
        LS_Lock = 0,
        LS_Usable = 1,
        LS_Passed1 = 2,
        LS_Passed2 = 3,
        LS_Passed3 = 4,
        /// <summary>
        /// Equal to LS_Passed3: the highest status, not the number of them, which is five with
        /// LS_Lock at 0.
        /// </summary>
        LS_Num = 4,
    }

    public enum EWorldStatus
    {
        WS_Lock = 0,
        WS_Usable = 1,
        WS_Active = 2,
        /// <summary>
        /// The highest status again, the same as WS_Active, though there are three.
        /// </summary>
        WS_Num = 2,
    }

    public enum EWorldType
    {
        WT_La = 1,
        WT_London = 2,
        WT_HongKong = 3,
        WT_Venice = 4,
        WT_Japan = 5,
        WT_Paris = 6,
        WT_Hawaii = 7,
        WT_Munich = 8,
        WT_Bangkok = 9,
        WT_Brazil = 10,
        WT_Moscow = 11,
        WT_NewDelhi = 12,
        WT_Mexico = 13,
        WT_Seoul = 14,
        WT_Copenhagen = 15,
        WT_NewYork = 16,
        /// <summary>
        /// Worlds begin at 1, so this is both the last world and their number; a loop must include
        /// it.
        /// </summary>
        WT_WorldNum = 16,
    }

    /// <summary>
    /// Runs in step with EActivityCityType: city = festival + 71, so Easter is 3 here and 74 there.
    /// A new festival needs its place in both.
    /// </summary>
    public enum FestivalType
    {
        Christmas = 0,
        Valentine = 1,
        Westworld = 2,
        Easter = 3,
        CandyLand = 4,
        GeneralMap_1 = 5,
        GeneralMap_2 = 6,
        GeneralMap_3 = 7,
        GeneralMap_4 = 8,
        GeneralMap_5 = 9,
        GeneralMap_6 = 10,
        GeneralMap_7 = 11,
        GeneralMap_8 = 12,
        GeneralMap_9 = 13,
        GeneralMap_10 = 14,
        GeneralMap_11 = 15,
        GeneralMap_12 = 16,
        /// <summary>
        /// One past the last festival and, as they begin at 0, also their number. It has no partner
        /// in EActivityCityType.
        /// </summary>
        GeneralMap_End = 17,
    }

    /// <summary>
    /// All values lie above 69, so CheckIsActivityWorld says yes to each.
    /// </summary>
    public enum EActivityCityType
    {
        Christmas = 71,
        Valentine = 72,
        Westworld = 73,
        Easter = 74,
        CandyLand = 75,
        GeneralMap_1 = 76,
        GeneralMap_2 = 77,
        GeneralMap_3 = 78,
        GeneralMap_4 = 79,
        GeneralMap_5 = 80,
        GeneralMap_6 = 81,
        GeneralMap_7 = 82,
        GeneralMap_8 = 83,
        GeneralMap_9 = 84,
        GeneralMap_10 = 85,
        GeneralMap_11 = 86,
        GeneralMap_12 = 87,
    }

    public enum EDemandGenMethod
    {
        DGM_Random = 1,
        DGM_Config = 2,
        DGM_Fix = 3,
        DGM_FixConfig = 4,
    }

    public enum ProductSoundType
    {
        None = 0,
        PutBread = 1,
        HaveWater = 2,
        FoodCrack = 3,
    }

    public enum CommonRewardPanelBoxColor
    {
        Yellow = 0,
        Blue = 1,
        Purple = 2,
        Pink = 3,
        Green = 4,
        DarkBlue = 5,
        BigRed = 6,
    }

    public enum PersonalItemType
    {
        FbSelf = 0,
        BattlePassFrame = 1,
        UnLock = 2,
        Lock = 3,
    }

    public enum LoginType
    {
        Facebook = 0,
        Apple = 1,
        Other = 2,
    }

    public enum CityScenes
    {
        City1_LosAngeles = 1,
        City2_London = 2,
        City3_HongKong = 3,
        City4_Venice = 4,
        City5_Japan = 5,
        City6_Paris = 6,
        City7_Hawaii = 7,
        City8_Munich = 8,
        City9_Bangkok = 9,
        City10_Brazil = 10,
        City11_Moscow = 11,
        City12_NewDelhi = 12,
        City13_Mexico = 13,
        City14_Seoul = 14,
        City15_Copenhagen = 15,
        City16_NewYork = 16,
        /// <summary>
        /// One past the last city, unlike WT_WorldNum, which is the last world itself.
        /// </summary>
        MaxLimit = 17,
    }

    public enum EInputError
    {
        EIE_Success = 0,
        EIE_SizeErr = 1,
        EIE_FobiddenErr = 2,
        EIE_EmptyErr = 3,
    }

    public enum ESelfBoardType
    {
        ESBT_None = 0,
        ESBT_Top = 1,
        ESBT_Bottom = 2,
    }
}
