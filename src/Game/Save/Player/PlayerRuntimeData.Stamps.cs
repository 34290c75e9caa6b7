/*
 * Gives access to single values of the record: time stamps, settings, the player's name and
 * picture, and visits to the yacht home. Most pairs share one name, where the overload without a
 * parameter reads and the other one writes. Setters that use Write save at the end of the frame,
 * while those that use WriteLater only mark the record for the next save. Without a record the
 * setters do nothing and the getters answer a default.
 */
using System.Globalization;

namespace Tobrellan.Game;

// When things happened last, the settings, and the player's name.
public static partial class PlayerRuntimeData
{
    // Compared with the copy in the cloud
    public static double GetTimeStamp() => Read(save => save.Version, -1.0);
    /// <summary>
    /// The invariant culture keeps the decimal point the same whatever language the device uses.
    /// </summary>
    public static void SetSaveTimeStamp() => Write(save => save.SaveTimeStamp = SecondsSince1970().ToString(CultureInfo.InvariantCulture));
    public static string? GetSaveTimeStamp() => Read(save => save.SaveTimeStamp);
    public static void SetLocalSaveTimeStamp(string? timestamp) => Write(save => save.LocalSaveTimeStamp = timestamp);
    public static string? GetLocalSaveTimeStamp() => Read(save => save.LocalSaveTimeStamp);
    /// <summary>
    /// WriteFile calls this just before it writes, so the time is part of that same write. The mark
    /// it sets is then replaced by the outcome of the write.
    /// </summary>
    public static void SetPlayLastSaveTime() => WriteLater(save => save.LastSaveTime = DateText.Write(Global.GetLocalTime()));
    public static string? GetPlayLastSaveTime() => Read(save => save.LastSaveTime);

    // Left, last new day, first start
    public static string PlayerLastExitTime() => Read(save => save.LastExitGameTime) ?? DateText.Unset;
    public static void PlayerLastExitTime(string TimeStamp) => WriteLater(save => save.LastExitGameTime = TimeStamp);
    public static string PlayerResettingTime() => Read(save => save.LastResettingTime) ?? DateText.Unset;
    public static void PlayerResettingTime(string TimeStamp) => WriteLater(save => save.LastResettingTime = TimeStamp);
    /// <summary>
    /// CreateTime comes first when it is not empty; only otherwise is the record asked.
    /// </summary>
    public static string? GetCreateTime() => CreateTime != "" ? CreateTime : Read(save => save.CreateTime);
    /// <summary>
    /// Changes only the record, so GetCreateTime shows the new value only while CreateTime is
    /// empty.
    /// </summary>
    public static void SetCreateTime(string timestamp) => Write(save => save.CreateTime = timestamp);
    public static string? FirstEnterDate() => Read(save => save.FirstEnterDate);

    // Settings; 0 is on, 1 is off
    public static int PlayerSoundSet() => Read(save => save.SoundSet, 0);
    public static void PlayerSoundSet(int Value) => WriteLater(save => save.SoundSet = Value);
    public static int PlayerMusicSet() => Read(save => save.MusicSet, 0);
    public static void PlayerMusicSet(int Value) => WriteLater(save => save.MusicSet = Value);
    /// <summary>
    /// -1 means there is no record to ask, unlike sound and music, which then count as on.
    /// </summary>
    public static int PlayerLanguage() => Read(save => save.LanguageType, -1);
    public static void PlayerLanguage(int Languagetype) => Write(save => save.LanguageType = Languagetype);

    // Name and picture
    public static string? AvatarUrl { get => Read(save => save.AvatarUrl); set => WriteLater(save => save.AvatarUrl = value); }
    public static void SetNotDefaultNameTag(bool notDefaultTag) => Write(save => save.NotDefaultNameTag = notDefaultTag);
    public static void SetNameCorrection(bool nameCorrection) => Write(save => save.NameCorrection = nameCorrection);
    public static bool CheckNameIsCorrection() => Read(save => save.NameCorrection, false);

    public static void PlayerLocalName(string name, bool needUp)
    {
        if (SaveDataRef is not { } save)
            return;
        // "Robot" is stored only while there is no name yet, so it can't replace one the player
        // has.
        if (name != "Robot" || string.IsNullOrEmpty(save.LocalName))
            save.LocalName = name;
        Save();
        Global.FBPFmanager?.UpdatePlayFabDisplayName(name);
    }

    // Visits to the yacht home
    public static int GetEnterHomeCount() => Read(save => save.EnterHomeCount, -1);
    /// <summary>
    /// Sets the total and does not add to it; the caller does the counting.
    /// </summary>
    public static void SetEnterHomeCount(int Count) => WriteLater(save => save.EnterHomeCount = Count);
}
