using static Tobrellan.Game.DremloFile.DmSaveData;

namespace Tobrellan.Game;

// How the record is read and changed.
public static partial class PlayerRuntimeData
{
    /// <summary>How often the save file was written.</summary>
    public static int TimesWritten;

    static bool lastWriteFailed, toldOfFailedWrite;

    /// <summary>Has the record written when the frame is over: once, however often it is asked for.</summary>
    public static void Save()
    {
        if (ForbidSaveData || SaveDataRef is null)
            return;
        PlayerNeedSave = true;
        if (writeIsDue)
            return;
        writeIsDue = true;
        Loop.AtEnd(WriteSave);
    }

    static void WriteSave()
    {
        try
        {
            if (!ForbidSaveData && SaveDataRef is { } save)
                WriteFile(save);
        }
        finally
        {
            // One save that fails must not be the last one.
            writeIsDue = false;
        }
    }

    static void WriteFile(TableItem save)
    {
        SaveAchievement();
        YachtTaskManager.Instance.Save();
        YachtItemManager.Instance.Save();
        save.Version = SecondsSince1970();
        save.TbAppVersion = Platform.AppVersion;
        SetPlayLastSaveTime();
        PlayerNeedSave = !WriteWithTicketsOnTheWay(save);
        lastWriteFailed = PlayerNeedSave;
        TimesWritten++;
    }

    // Tickets for a task of the yacht that is not done yet are the player's still, should the game be cut off now.
    static bool WriteWithTicketsOnTheWay(TableItem save)
    {
        var held = save.PlayerTickets;
        save.PlayerTickets += CommonDefine.Common.TicketCount;
        try
        {
            return DmFileManager.Instance.Write(DmFileManager.SaveFile);
        }
        finally
        {
            save.PlayerTickets = held;
        }
    }

    // Once a run, and never into the middle of a level or a change of scene.
    static void TellOfFailedWrite()
    {
        if (!lastWriteFailed || toldOfFailedWrite || Global.IsJumpingScene || GameLogicManager.InScene is not null)
            return;
        toldOfFailedWrite = true;
        UIManager.OpenPanel("SaveFailedDialog");
    }

    static double SecondsSince1970() => (Clock.DeviceLocal - DateTime.UnixEpoch).TotalSeconds;

    static T Read<T>(Func<TableItem, T?> member, T otherwise) where T : struct =>
        SaveDataRef is { } save && member(save) is { } value ? value : otherwise;

    static T? Read<T>(Func<TableItem, T?> member) where T : class => SaveDataRef is { } save ? member(save) : null;

    /// <summary>Changes the record and saves it.</summary>
    static bool Write(Action<TableItem> change)
    {
        if (SaveDataRef is not { } save)
            return false;
        change(save);
        Save();
        return true;
    }

    /// <summary>Changes the record. The next save writes it, at the latest when the game is left.</summary>
    static bool WriteLater(Action<TableItem> change)
    {
        if (SaveDataRef is not { } save)
            return false;
        change(save);
        PlayerNeedSave = true;
        return true;
    }

    /// <summary>Changes a part of the record and saves. False, and no save, when the record lacks that part.</summary>
    static bool Write<T>(Func<TableItem, T?> part, Action<T> change) where T : class
    {
        if (Read(part) is not { } found)
            return false;
        change(found);
        Save();
        return true;
    }

    static bool WriteLater<T>(Func<TableItem, T?> part, Action<T> change) where T : class
    {
        if (Read(part) is not { } found)
            return false;
        change(found);
        PlayerNeedSave = true;
        return true;
    }

    /// <summary>Puts a value into a list that lacks it, and saves. Whether it did.</summary>
    static bool AddOnce(List<int>? list, int value)
    {
        if (list is null || list.Contains(value))
            return false;
        list.Add(value);
        Save();
        return true;
    }

    static int Within(int amount) => Math.Clamp(amount, 0, CommonDefine.Common.PlayerMaxAssets);

    static bool HasBit(int bits, int bit) => (bits >> bit & 1) == 1;

    static int WithBit(int bits, int bit, bool on) => on ? bits | 1 << bit : bits & ~(1 << bit);
}
