/*
 * Gives access to the tutorial steps by id and unpacks the nested data of what each one shows.
 * MakeDirectory indexes the rows that are switched on and must run before the lookups, which all
 * read that index. Plain columns come through Of with -1 for an unknown step; display data is
 * reached from the step to its action and on to the dialogue or circle, and a gap anywhere on that
 * path ends in the getter's fallback. The other half of the class follows nextId and lessonId
 * through the same index to work out chains.
 */
namespace Tobrellan.Game.ConfigureTable;

/// <summary>Every step of every tutorial. The thousands of an id tell its kind, a <see cref="TutorialType"/>.</summary>
public sealed partial class TutorialInfoTable : ConfigTable<TutorialInfo>
{
    /// <summary>
    /// Whole division by this leaves the kind: step 4381 / 1000 is 4.
    /// </summary>
    public const int TutorialTypeMask = 1000;
    public const int FirstOwnId = 100_000_000;   // from here on: optional steps that are numbered by their lesson's name
    /// <summary>
    /// A float, so that dividing tenths keeps the fraction: 15 / 10 is 1.5, not 1.
    /// </summary>
    public const float AreaMask = 10;

    /// <summary>
    /// Marks a missing position, because (0, 0) could be a real one.
    /// </summary>
    static readonly Vector2 nowhere = new(-10000, -10000);

    public List<TutorialInfo> TutorialInfo { get => Rows; set => Rows = value; }
    public Dictionary<int, TutorialInfo> TutorialInfos { get; set; } = [];   // without what is switched off

    public override void MakeDirectory()
    {
        // Cleared so that the index can be rebuilt. Rows with flag -1 are dropped before ids are
        // compared, so a step that is switched off may share its id with an active one, but two
        // active steps may not share one.
        TutorialInfos.Clear();
        Index(TutorialInfos, Rows.FindAll(step => step.flag != -1), step => step.id, Repeats.Fail);
    }

    T Of<T>(int id, Func<TutorialInfo, T> value, T missing) => Get(TutorialInfos, id, value, missing);

    // A step
    public TutorialInfo? GetTutorialInfo(int ID) => TutorialInfos.GetValueOrDefault(ID);
    public bool IsHaveID(int ID) => TutorialInfos.ContainsKey(ID);
    /// <summary>
    /// Gives 0 when the row names no next step and -1 when the step is unknown; Prune takes both as
    /// the end of a chain.
    /// </summary>
    public int GetNextID(int ID) => Of(ID, step => step.nextId, -1);
    public int GetGroupID(int ID) => Of(ID, step => step.groupId, -1);
    public int GetTriggerType(int ID) => Of(ID, step => step.trigger, -1);
    public int GetTriggerParameter(int ID) => Of(ID, step => step.triggerParameter, -1);
    public int GetFinishCondition(int ID) => Of(ID, step => step.finishCondition, -1);
    public int GetFinishParameter(int ID) => Of(ID, step => step.finishParameter, -1);
    /// <summary>
    /// Three answers in one number: 1 pauses, 0 does not, -1 means that the step is unknown.
    /// </summary>
    public int GetPause(int ID) => Of(ID, step => step.pause ? 1 : 0, -1);
    public int GetMask(int ID) => Of(ID, step => step.mask, -1);
    public int GetCanSkip(int ID) => Of(ID, step => step.canSkip, -1);
    public int GetDelayTime(int ID) => Of(ID, step => step.delayTime, -1);
    public int GetRollBack(int ID) => Of(ID, step => step.rollback, -1);

    // What it shows
    public Action? GetTriggerActionParameter(int ID) => Of(ID, step => step.action, null);
    public TriggerAction GetActionType(int ID) => (TriggerAction)(GetTriggerActionParameter(ID)?.type ?? 0);
    /// <summary>
    /// Gives -1 only when the step or its action is missing; an action without a text gives its own
    /// 0.
    /// </summary>
    public int GetDialogueContentID(int ID) => GetTriggerActionParameter(ID)?.textId ?? -1;

    // Its line
    public Dialogue? GetTriggerActionDialogParameter(int ID) => GetTriggerActionParameter(ID)?.dialogue;
    public int GetBubbleStyle(int ID) => GetTriggerActionDialogParameter(ID)?.bubblePos ?? -1;
    public int GetNPCType(int ID) => GetTriggerActionDialogParameter(ID)?.npcPos ?? -1;
    public Vector2 GetDialoguePos(int ID) => Point(GetTriggerActionDialogParameter(ID)?.pos, nowhere);
    public string GetDialogueAssetPath(int ID) => GetTriggerActionDialogParameter(ID)?.assetPath ?? "null";

    // Its highlight and hand
    public CircleClick? GetTriggerActionCircleClickParameter(int ID) => GetTriggerActionParameter(ID)?.circleClick;
    public Vector2 GetHandPos(int ID) => Point(GetTriggerActionCircleClickParameter(ID)?.pos, default);
    public HandType GetHandType(int ID) => (HandType)(GetTriggerActionCircleClickParameter(ID)?.handtype ?? 0);
    public GraphicType GetCircleType(int ID) => (GraphicType)(GetTriggerActionCircleClickParameter(ID)?.circletype ?? 0);
    public string? GetCircleOtherAssetPath(int ID) => GetTriggerActionCircleClickParameter(ID)?.otherAssetPath;
    public float[] GetCircleScale1(int ID) => Size(GetTriggerActionCircleClickParameter(ID)?.scale1);
    public float[] GetCircleScale2(int ID) => Size(GetTriggerActionCircleClickParameter(ID)?.scale2);
    /// <summary>
    /// A circle without an offset gives (0, 0), no shift at all, and only a missing circle gives
    /// nowhere. An offset of 15 and -20 becomes (1.5, -2).
    /// </summary>
    public Vector2 GetCircle1AreaOffset(int ID) => GetTriggerActionCircleClickParameter(ID) is { } circle ? Point(circle.offset1, default) / AreaMask : nowhere;
    public Vector2 GetCircle2AreaOffset(int ID) => GetTriggerActionCircleClickParameter(ID) is { } circle ? Point(circle.offset2, default) / AreaMask : nowhere;

    /// <summary>Steps 4381 to 4383 point at something of the running season.</summary>
    public string? GetCircleAssetPath(int ID)
    {
        // For these three steps the path is a format pattern that takes the id of the running
        // event; other paths are returned as they are, so braces in them have no effect.
        var path = GetTriggerActionCircleClickParameter(ID)?.assetPath;
        return path is not null && ID is >= 4381 and <= 4383 ? string.Format(path, BattlePassActivity.Instance.localEventId) : path;
    }

    /// <summary>
    /// Needs at least two numbers and ignores any further ones; null or a shorter list gives the
    /// caller's fallback.
    /// </summary>
    static Vector2 Point(List<int>? list, Vector2 missing) => list is [var x, var y, ..] ? new Vector2(x, y) : missing;

    /// <summary>
    /// Turns tenths into factors: [15, 20] gives 1.5 and 2, a single [15] gives 1.5 for both sides,
    /// and null or an empty list gives 1 and 1, the unchanged size.
    /// </summary>
    static float[] Size(List<int>? list) => list switch
    {
        [var width, var height, ..] => [width / AreaMask, height / AreaMask],
        [var both] => [both / AreaMask, both / AreaMask],
        _ => [1, 1],
    };
}
