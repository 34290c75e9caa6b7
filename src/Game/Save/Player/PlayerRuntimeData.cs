using System.Text.Json;
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

/// <summary>
/// The player while the game runs: everybody reads and changes the record through these operations. Without a record
/// readers give a neutral answer and writers do nothing.
/// </summary>
public static partial class PlayerRuntimeData
{
    public const string SaveFileSuffix = "*.save";

    static bool writeIsDue;
    static LocalActivityManager? localActivities;
    static ActivityManager? topEvent;

    /// <summary>The record itself, the very object that the save file is written from.</summary>
    public static TableItem? SaveDataRef;

    /// <summary>The copy in the cloud, as soon as it has been fetched.</summary>
    public static TableItem? ServerData;

    public static double NVersion;
    public static double LVersion;

    /// <summary>Something changed that is not in the file yet.</summary>
    public static bool PlayerNeedSave;

    /// <summary>The save was deleted: nothing is written until another one is loaded.</summary>
    public static bool ForbidSaveData;

    /// <summary>The account's creation, until there is a record to keep it in.</summary>
    public static string CreateTime = "";

    public static bool IsOldVersionSaveDate;

    public static LocalActivityManager sLocalActMag => localActivities ??= new();
    public static ActivityManager SActMag => topEvent ??= new();

    /// <summary>Loads the record once. False when there is a save that cannot be read; it is left as it is.</summary>
    public static bool Load(bool isDebugClean)
    {
        if (SaveDataRef is not null)
            return true;
        if (!DmFileManager.Instance.Read(SaveFileSuffix))
            return TakeCloudCopy();
        if (DmFileManager.Instance.GetReadResultFromName(DmFileManager.SaveFile) is not DmSaveData file)
        {
            Log.Error("The save could not be loaded");
            return false;
        }

        ForbidSaveData = false;
        SaveDataRef = file.SaveDataItem;
        if (CreateTime != "")
            (SaveDataRef.CreateTime, CreateTime) = (CreateTime, "");
        PlayerNeedSave = false;
        NVersion = 0;
        LVersion = SaveDataRef.Version;

        CheckIsNeedCorrectSaveData();
        ChangeHomeInfo();
        StartManagers(isDebugClean);
        if (SaveDataRef.PlayerWorldInfos is { Count: > 0 })
            PlayerSelectedWorld = SaveDataRef.LastActiveCity;
        else
            FirstGameInitialize();
        InitLocalActivity();
        FixedCurrentPower();
        CheckOldActivityMapInfo();
        DailyTaskManager.Instance.Load();
        sLocalActMag.Load();   // last: what it pays counts for the daily tasks
        Save();
        return true;
    }

    static void StartManagers(bool isDebugClean)
    {
        VoiceManager.ChangeMusicSet(PlayerMusicSet() == 0, false);
        VoiceManager.ChangeSoundSet(PlayerSoundSet() == 0, false);
        LoadAchievement();
        SetupAcievement(isDebugClean);
        YachtItemManager.Instance.Load();
        YachtTaskManager.Instance.Load();
        ExchangeLastCityGold.ExchangeLastCityGoldManager.Instance.Init();
        sLocalActMag.Setup();
        SActMag.Setup();
    }

    /// <summary>What is left when neither the save nor the copy before it can be read: the cloud's copy, or to stop here.</summary>
    static bool TakeCloudCopy()
    {
        if (Global.Instance.Live() is { } app)
            app.AfterCompareTimeStamp_NeedReplace = false;
        if (ServerData is not null && !Files.IsShut(DmFileManager.SaveFile))
        {
            ReplaceServerDataToLocal(false);
            SetSaveTimeStamp();
            return SaveDataRef is not null;
        }

        if (!Global.GameInitialized)
            LanguageManager.Instance.LoadLanguageConfig();
        UIManager.OpenPanel("SaveErrorPanel");
        return false;
    }

    public static void FirstGameInitialize()
    {
        Log.Info("first game initialize");
        Global.IsFirstEnterGame = true;
        PlayerLocalName("Vez", false);
        SetNotDefaultNameTag(false);
        SetNameCorrection(true);
        PlayerSelectedWorld = 1;
        PlayerLevelInfo(1, 1, true);
        PlayerResettingTime(DateText.Write(Global.GetLocalTime().Date));
        ResetSaveDailyReward();
        WriteLater(save =>
        {
            save.FirstEnterDate = DateText.Write(Clock.DeviceLocal.Date);
            save.TbAppVersion = Platform.AppVersion;
        });
    }

    public static void InitLocalActivity()
    {
        BattlePassActivity.Instance.initBattlePassInfo("");
        ActivityForPiggyBank.ActivityForPiggyBankManager.Instance.ActLocalInit();
        EventStateManager.Instance.ESManagerLocalInit();
    }

    public static void FixedCurrentPower() => Global.CurrentPower = Math.Min(Global.CurrentPower, CommonDefine.Common.GetPlayerMaxEnergy());

    /// <summary>A new week of login rewards. Whoever shows the list goes on with the same one.</summary>
    public static void ResetSaveDailyReward() => WriteLater(save => save.DailyRewards ??= new(), rewards =>
    {
        rewards.IDs.Clear();
        rewards.IDs.AddRange(new int[7]);
    });

    /// <summary>The second part of loading, behind the first loading screen.</summary>
    public static void DelayLoad(bool reloadConfigData, bool reloadBeginnerGuide)
    {
        if (reloadConfigData)
            CDManager.Reload();
        BeginnerGuideManager.Instance.Init(reloadBeginnerGuide);
        Global.SetCurrentPower(PlayerEnergy(), false);
    }

    /// <summary>Makes the cloud's copy the player's record.</summary>
    public static void ReplaceServerDataToLocal(bool isForceOverride)
    {
        if (ServerData is not { } copy)
            return;
        if (isForceOverride)
            DmFileManager.Instance.Read(SaveFileSuffix);
        if (DmFileManager.Instance.GetReadResultFromName(DmFileManager.SaveFile) is not DmSaveData file)
            return;

        // First: loading pays what the copy still owes, and that counts for tasks.
        LateGifts.Forget();
        ActivityTaskManager.Instance.ClearData();
        file.SaveDataItem = copy;
        DmFileManager.IsLoadedSave = true;   // an unreadable file must not be read again instead
        SaveDataRef = null;
        NVersion = LVersion;
        Load(false);
        DelayLoad(false, true);
        SetLocalSaveTimeStamp(copy.SaveTimeStamp);
        EventStateManager.Instance.ClearActivitySaveAndTempData();
        GuildTournamentSystem.GuildTournamentManager.Instance.ManagerDataInit();
    }

    /// <summary>The whole record as text for an upload. The name goes without signs that others could take for orders.</summary>
    public static string PacketUserData()
    {
        if (SaveDataRef is not { } save)
            return "";
        var copy = save.Clone();
        copy.LocalName = SpecialWordManager.ReplSpecialSign(save.LocalName);
        return Rijandel.RijndaelEncrypt(JsonSerializer.Serialize(copy, SaveJson.WithNulls.TableItem), Settings.Key);
    }
}
