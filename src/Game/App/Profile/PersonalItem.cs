/*
 * Builds the entries of the profile's two lists from the head image and frame tables. Avatars and
 * Frames turn rows into entries, Kind sets the lock from what the player owns, and Open keeps the
 * sources that pass the table's check. The entries are snapshots: only the battle pass frame asks
 * for its state each time, so other changes in ownership show when the lists are built again.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.CommonDefine.Common;

namespace Tobrellan.Game;

/// <summary>A way to an avatar or frame that is open now.</summary>
public readonly record struct LookSource(OutputType Type, int Number, int Text)
{
    /// <summary>
    /// Only keys and cities count as earned; event sources give false, so GiveWhatIsEarned never
    /// hands out a look for them.
    /// </summary>
    public bool IsEarned => Type switch
    {
        OutputType.Keys => PlayerRuntimeData.GetAllPlayerKeys() >= Number,
        OutputType.City => PlayerRuntimeData.GetLastActiveCity() >= Number,
        _ => false,
    };

    public string Advice => Words.Of(Text, Type == OutputType.City ? LanguageManager.Instance.GetCityName(Number) : Number);

    /// <summary>The event's panel; none for what is earned by playing on.</summary>
    public string? Panel => Type switch
    {
        OutputType.BattlePass => BattlePassActivity.Instance.GetBattlePassDialogName(),
        OutputType.MixGiftPack => "MixGiftPackPanel",
        OutputType.PuzzleActivity => "PuzzleActivityPanel",
        _ => null,
    };
}

/// <summary>An avatar or frame that the player has or can get now. Id -1 is the social network's photo, or the plain frame.</summary>
public sealed record PersonalItem(int ItemId, int Prop, bool IsFrame, PersonalItemType ItemType, List<LookSource> Sources)
{
    public const int None = -1;

    public bool IsLocked => ItemType == PersonalItemType.Lock || (ItemType == PersonalItemType.BattlePassFrame && !BattlePassActivity.Instance.GetBattlePassDataTicksState(DremloFile.DmSaveData.NewBattlePassState.PurchaseAll));

    public static List<PersonalItem> Avatars()
    {
        var table = CDManager.Data<HeadImageInfoTable>();
        return table.GetActivatedHeadImages().ConvertAll(head => new PersonalItem(head.id, head.itemID, false,
            Kind(head.itemID == None || table.CheckItemUnLock(head.itemID)), Open(table, head.OutputType, head.OutputTypeParam, head.Access)));
    }

    public static List<PersonalItem> Frames()
    {
        var table = CDManager.Data<FrameInfoTable>();
        // False sorts before true, so the plain frame comes first, and the others keep the table's
        // order because OrderBy is stable.
        var frames = table.GetActiviedFrameList().OrderBy(frame => frame.FrameId != None).Select(frame => new PersonalItem(frame.FrameId, frame.FrameId, true,
            Kind(frame.FrameId == None || PropManager.HaveProp(frame.FrameId)), Open(table, frame.OutputType, frame.OutputTypeParam, frame.Access))).ToList();
        // While a season runs its frame goes in at place 1, right behind the plain one. It has no
        // prop, so its lock depends on the pass.
        if (BattlePassActivity.Instance is { localEventId: not None and var season } pass && pass.CheckIfNotTimeOut())
            frames.Insert(1, new(pass.Frame, None, true, PersonalItemType.BattlePassFrame, [new(OutputType.BattlePass, season, pass.TitleText)]));
        return frames;
    }

    static PersonalItemType Kind(bool isOwned) => isOwned ? PersonalItemType.UnLock : PersonalItemType.Lock;

    /// <summary>
    /// Zip matches the three columns by place and ends with the shortest. The check runs before the
    /// parse, so a number is parsed only if its source passed.
    /// </summary>
    static List<LookSource> Open<TRow>(LookTable<TRow> table, List<int> types, List<string> numbers, List<int> texts) where TRow : class =>
    [
        .. types.Zip(numbers, texts)
            .Where(source => table.CheckOutputType(source.First, source.Second))
            .Select(source => new LookSource((OutputType)source.First, int.Parse(source.Second), source.Third)),
    ];
}
