/*
 * Keeps the flags of notices and first steps, the "new" marks of props, the result of the last
 * level and the bits of unlocked mini-games and finished deeds. IsShowNotice, GetShowFlag and
 * SetShowFlag reach the fields of FirstInfo through one table of getters and setters. SetShowFlag
 * also informs the map's red point or changes the marks of props, which lie in the prop nodes and
 * not in FirstInfo. UnlockMiniGame raises a notice and then sets the game's bit. GameResult is a
 * plain static value that is not written to the save here.
 */
using static Tobrellan.Game.CommonDefine.Common;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// Notices that wait, steps taken only once, and the mini-games.
public static partial class PlayerRuntimeData
{
    /// <summary>
    /// These pairs of city and level are the conditions that IsPassed checks: the task button needs
    /// level 1 of city 1, and the mini-game button level 9.
    /// </summary>
    public const int contShowMiniGameCity = 1;
    public const int contShowTaskLevel = 1;
    public const int contShowMiniGameLevel = 9;
    public const int contUsableMiniGameSlotMacineCity = 1;
    public const int contUsableMiniGameSlotMacineLevel = 9;

    public static bool sIsShowMiniBtnAnima;

    public enum EGameResult
    {
        None,
        GameWin,
        GameFailed,
    }

    /// <summary>How the last level ended.</summary>
    public static EGameResult GameResult { get; set; }

    public static void SetGameResult(EGameResult e) => GameResult = e;

    static FirstInfo? Firsts => Read(save => save.FI);

    /// <summary>Notices wait while their flag is above 0; first steps are due while theirs is not.</summary>
    public static bool IsShowNotice(EGameNoticeType eType)
    {
        // Checked before the record, so the first start is noticed even when no save is loaded.
        if (eType == EGameNoticeType.EGNT_FirstEnterGame && !Files.Exists(DmFileManager.SaveFile))
            return true;
        if (Firsts is not { } first)
            return false;
        // The range below compares the numeric values of the enum, so the order of its members
        // decides which types count as waiting notices. Types not named in any case are treated as
        // first steps.
        return eType switch
        {
            EGameNoticeType.EGNT_All => first.firstAchievement > 0 || first.firstTakeBoost > 0 || first.firstHome > 0 || first.firstMap > 0
                || first.firstMiniGameSlot > 0 || first.firstMiniGameDoll > 0,
            >= EGameNoticeType.EGNT_Achi and <= EGameNoticeType.EGNT_MiniGameDollMachine => Flag(first, eType) > 0,
            EGameNoticeType.EGNT_Boost or EGameNoticeType.EGNT_FirstWatchAD => false,
            _ => Flag(first, eType) < 1,
        };
    }

    /// <summary>
    /// Reading and writing share this table, so a type cannot be read from one field and written to
    /// another. A new flag needs an entry here to be stored at all.
    /// </summary>
    static readonly Dictionary<EGameNoticeType, (Func<FirstInfo, int> Get, Action<FirstInfo, int> Set)> flags = new()
    {
        [EGameNoticeType.EGNT_Achi] = (first => first.firstAchievement, (first, value) => first.firstAchievement = value),
        [EGameNoticeType.EGNT_Home] = (first => first.firstHome, (first, value) => first.firstHome = value),
        [EGameNoticeType.EGNT_Map] = (first => first.firstMap, (first, value) => first.firstMap = value),
        [EGameNoticeType.EGNT_MiniGameSlotMachine] = (first => first.firstMiniGameSlot, (first, value) => first.firstMiniGameSlot = value),
        [EGameNoticeType.EGNT_MiniGameDollMachine] = (first => first.firstMiniGameDoll, (first, value) => first.firstMiniGameDoll = value),
        [EGameNoticeType.EGNT_FirstEnterGame] = (first => first.firstEnterGame, (first, value) => first.firstEnterGame = value),
        [EGameNoticeType.EGNT_FirstOpenSlotMachine] = (first => first.firstOpenSlotMachine, (first, value) => first.firstOpenSlotMachine = value),
        [EGameNoticeType.EGNT_FirstActiveNew] = (first => first.firstActiveNew, (first, value) => first.firstActiveNew = value),
        [EGameNoticeType.EGNT_FirstChargePackage] = (first => first.firstChargePackage, (first, value) => first.firstChargePackage = value),
        [EGameNoticeType.EGNT_FirstCharge] = (first => first.firstCharge, (first, value) => first.firstCharge = value),
        [EGameNoticeType.EGNT_FirstQuestionnaire] = (first => first.firstQuestionnaire, (first, value) => first.firstQuestionnaire = value),
        [EGameNoticeType.EGNT_FirstCheckEmoji] = (first => first.firstCheckEmoji, (first, value) => first.firstCheckEmoji = value),
    };

    /// <summary>
    /// A type without an entry counts as 1, so a first step that is missing from the table reads as
    /// done.
    /// </summary>
    static int Flag(FirstInfo first, EGameNoticeType type) => flags.TryGetValue(type, out var flag) ? flag.Get(first) : 1;

    public static int GetShowFlag(EGameNoticeType eType)
    {
        if (Firsts is not { } first)
            return -1;
        // Worked out from the props and not from firstTakeBoost.
        var boost = IsHaveShowBoost() ? 1 : 0;
        // For EGNT_All each flag sets the bit numbered by its value, so the result shows which
        // values occur. All flags at 0 give 1, all at 1 give 2, and a mixture gives 3.
        return eType switch
        {
            EGameNoticeType.EGNT_All => 1 << boost | 1 << first.firstAchievement | 1 << first.firstHome | 1 << first.firstMap
                | 1 << first.firstMiniGameSlot | 1 << first.firstMiniGameDoll,
            EGameNoticeType.EGNT_Boost => boost,
            >= EGameNoticeType.EGNT_Achi and <= EGameNoticeType.EGNT_MiniGameDollMachine => Flag(first, eType),
            _ => -1,
        };
    }

    /// <summary>
    /// The param matters only for EGNT_Boost, where it is the id of the prop. A value of 1 marks
    /// that prop as new, and any other value clears the mark, or all marks when the id is 0.
    /// </summary>
    public static void SetShowFlag(EGameNoticeType eType, int value, int param)
    {
        // The flag is stored before the red point is notified, so whoever reads it in response
        // sees the new value. If storing fails, nothing else happens.
        if (!WriteLater(save => save.FI, first => SetFlag(first, eType, value)))
            return;
        if (eType == EGameNoticeType.EGNT_Map)
            RedPointEventSystem.Instance.NotifySubject(ESubjectType.ENET_NewMap);
        else if (eType == EGameNoticeType.EGNT_Boost && value == 1)
            SetBoostFrist(param);
        else if (eType == EGameNoticeType.EGNT_Boost)
            ClearBoostFrist(param);
    }

    static void SetFlag(FirstInfo first, EGameNoticeType type, int value)
    {
        // Sets firstTakeBoost too, which has no entry in the table. The marks on the props
        // themselves stay as they are.
        if (type == EGameNoticeType.EGNT_All)
            first.firstMap = first.firstHome = first.firstTakeBoost = first.firstAchievement = first.firstMiniGameSlot = first.firstMiniGameDoll = value;
        else if (flags.TryGetValue(type, out var flag))
            flag.Set(first, value);
        if (type == EGameNoticeType.EGNT_FirstCheckEmoji)
            Log.Info("Set EGNT_FirstCheckEmoji value is: " + value);
    }

    // "New" marks of props
    public static bool IsHaveShowBoost() => Read(save => save.PropInfos)?.PropInfoNodes.Exists(prop => prop is { First: > 0, Count: > 0 }) == true;
    /// <summary>
    /// True for a prop that has no node yet or whose mark is 0, and false once the mark is set.
    /// Without a save it is false as well.
    /// </summary>
    public static bool IsFristTakeBoost(int boostID) => SaveDataRef is not null && GetPropInfoFromID(boostID) is not { First: not 0 };
    public static void SetBoostFrist(int boostID) => Write(_ => GetPropInfoFromID(boostID), prop => prop.First = 1);

    /// <summary>Without an id: of all props.</summary>
    public static void ClearBoostFrist(int boostID)
    {
        // Id 0 is the sign for all props, so it cannot name a single one.
        if (boostID != 0)
            Write(_ => GetPropInfoFromID(boostID), prop => prop.First = 0);
        else
            Write(save => save.PropInfos, props => props.PropInfoNodes.ForEach(prop => prop.First = 0));
    }

    // Mini-games
    public static int GetMiniGameStatus() => Read(save => save.UnlockedMiniGame, 0);

    /// <summary>
    /// The number of the enum member chooses the bit, here and in IsUnlockedMiniGame. Renumbering
    /// the enum would change the meaning of existing saves.
    /// </summary>
    public static void SetMiniGameStatus(EMiniGameType gType, bool status) =>
        Write(save => save.UnlockedMiniGame = WithBit(save.UnlockedMiniGame, (int)gType, status));

    public static bool IsUnlockedMiniGame(EMiniGameType gType) => HasBit(GetMiniGameStatus(), (int)gType);

    public static bool UnlockMiniGame(EMiniGameType gType)
    {
        // True is returned only by the call that really unlocks the game, so a repeated call does
        // not raise the notice again.
        if (SaveDataRef is null || IsUnlockedMiniGame(gType))
            return false;
        SetShowFlag(EGameNoticeType.EGNT_MiniGameSlotMachine, 1, 0);
        SetMiniGameStatus(gType, true);
        return true;
    }

    /// <summary>
    /// The status has to be above LS_Usable; a level that is merely open to play does not count.
    /// </summary>
    static bool IsPassed(int city, int level) => PlayerLevelInfoByCity(city, level) > (int)ELevelStatus.LS_Usable;

    public static bool IsShowTaskBtnInMenu() => IsPassed(contShowMiniGameCity, contShowTaskLevel);
    public static bool IsShowMiniGameBtnInMenu() => IsPassed(contShowMiniGameCity, contShowMiniGameLevel);
    public static bool IsCanUsableMiniGameSlotMachine() => IsPassed(contUsableMiniGameSlotMacineCity, contUsableMiniGameSlotMacineLevel);
    /// <summary>
    /// Returns the number last stored by SlotPlayed, and 0 without a save.
    /// </summary>
    public static int IsSlotFirstPlay() => Read(save => save.SlotPlayed, 0);
    public static void SlotPlayed(int isPlayed) => WriteLater(save => save.SlotPlayed = isPlayed);

    // Deeds done once
    public static void SetSpecialDoneFlag(SthSpecialDoneFlag flag) => Write(save => save.SpecailDoneFlag = WithBit(save.SpecailDoneFlag, (int)flag, true));
    /// <summary>
    /// Without a save no deed counts as done. The bits follow the numbers of the enum, as with the
    /// mini-games.
    /// </summary>
    public static bool GetSpecialDoneFlag(SthSpecialDoneFlag flag) => HasBit(Read(save => save.SpecailDoneFlag, 0), (int)flag);
}
