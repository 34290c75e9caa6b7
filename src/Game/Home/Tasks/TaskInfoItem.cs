/*
 * Shows one task as a row with its picture, price and reward, and plays its arrival and departure.
 * Show must run first: it sets TaskID and ComplTaskCount, from which Cost, Reward, Subject and
 * Kind are looked up in the table at each use. It also decides whether the button pays or only
 * explains that the room is locked. When the dialog has paid a finished task, DisplayCompletedTask
 * and MovetoBound take the row away and report back through the callback.
 */
using Tobrellan.Game.ConfigureTable;
using static Tobrellan.Game.Yacht.TaskTarget;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>A task in the dialog's list: what is to be done, the button that pays for it, and the gold that it brings.</summary>
public partial class TaskInfoItem : Component
{
    const int Gold = 100402;
    const int UnbuiltText = 207233;
    const int FirstUnbuiltRoom = 26, LastUnbuiltRoom = 29;

    public SceneObject Plate = null!, DoIt = null!, InDevelopment = null!;
    public Button DoBtn = null!;
    public Label NeedStarTxt = null!, RewardTxt = null!;
    public UIText TaskInfoTxt = null!;
    public Image ItemIcon = null!, DemandStarImg = null!, mCompleteIcon = null!;
    public LimitItemAni LitterHint = null!;
    public Particles Ps = null!;

    public int TaskID;
    public int ComplTaskCount;   // the target that it shows, from 1

    TaskDialog dialog = null!;

    public SceneObject TaskItemObj => Object;

    float mBgWidth => Plate.Box!.Size.X;
    int Cost => Table.GetTaskTargetUsableStar(TaskID, ComplTaskCount);
    /// <summary>
    /// May be negative in the table; PayReward then pays 0.
    /// </summary>
    int Reward => Table.GetTaskRewardDiamons(TaskID, ComplTaskCount);
    /// <summary>
    /// An item or a room, depending on Kind.
    /// </summary>
    int Subject => Table.GetTaskParam(TaskID, ComplTaskCount);
    ETaskTargetType Kind => (ETaskTargetType)Table.GetTaskActionType(TaskID, ComplTaskCount);
    bool OpensRoom => Kind is ETaskTargetType.ETTT_UnlockHome or ETaskTargetType.ETTT_UnlockFloor;

    static TaskInfoTable Table => CDManager.Data<TaskInfoTable>();

    /// <summary>
    /// Meant for one call per row, since each call adds a click handler to DoBtn.
    /// </summary>
    public void Show(TaskDialog owner, int taskId, int finishedTargets)
    {
        (dialog, TaskID) = (owner, taskId);
        // With 1 of 3 targets finished the second is shown; with all 3 finished, 4 is cut back to
        // 3. It must be set before the price and the reward are read.
        ComplTaskCount = Math.Min(finishedTargets + 1, Table.GetTaskTargetCount(taskId));
        (NeedStarTxt.Text, RewardTxt.Text) = ($"{Cost}", $"+{Reward}");
        TaskInfoTxt.ChangeKey(Table.GetTaskNameID(taskId), true);
        var isDone = YachtTaskManager.Instance.GetTaskStatus(taskId) == Yacht.Task.ETaskStatus.ETS_WaitFinish;
        ShowIcon(isDone);
        (DoBtn.Object.Shown, mCompleteIcon.Object.Shown) = (!isDone, isDone);
        // A negative price or a Subject from 26 to 29 locks the row: its click leads to the hint
        // and not to the payment.
        var isUnbuilt = Cost < 0 || Subject is >= FirstUnbuiltRoom and <= LastUnbuiltRoom;
        DoBtn.Click.Add(isUnbuilt ? RoomTaskLock : SumbitBtnClick);
        if (!isUnbuilt)
            return;
        var grey = DoBtn.Get<Image>()!.Effect = WinBase.InstantiateMaterial(WinBase.ESpecialMaterialType.ESMT_Grey);
        grey["_Strength"] = 1;
        (DemandStarImg.Object.Shown, DoIt.Shown, InDevelopment.Shown) = (false, false, true);
    }

    // What is done has the style that the player chose.
    void ShowIcon(bool isDone)
    {
        // A finished item with UsingSkinIndex 3 shows the picture of skin 3; an index of 0, an
        // open task or a room gives 1.
        var chosen = isDone && !OpensRoom && HomeSceneManager.instance.Live()?.GetYachtItemByItemID(Subject) is { UsingSkinIndex: > 0 } item ? item.PictureOf(item.UsingSkinIndex) : 1;
        var room = $"Assets/Home/HomeRes/Texture/HomeTask/{TaskID}.png";
        // A room without a picture of its own falls back to the icon for Subject. If that is
        // missing too, the old sprite stays.
        if ((OpensRoom && Assets.Has(room) ? AssetsManager.LoadSpriteFromSpriteAtlas(room) : YachtItem.IconOf(Subject, chosen)) is { } icon)
            ItemIcon.Sprite = icon;
        else
            Log.Warn($"The yacht's task {TaskID} has no picture");
    }

    public void RoomTaskLock()
    {
        LitterHint.Child("LimitTxt")!.Get<Label>()!.Text = LanguageManager.Instance.GetText(UnbuiltText);
        LitterHint.Toggle();
    }

    public void Appear()
    {
        VoiceManager.PlayTurnOver(true);
        // Starts from nothing; the first stretch brings height and depth to 1, and only the width
        // overshoots to 1.05, dips to 0.95 and settles.
        Object.LocalScale = Vector3.Zero;
        Plate.Get<Fader>()!.Alpha = 0;
        Plate.Get<Fader>()!.FadeTo(1, 0.6);
        Tweens.Line(Object).Then(Stretch(1.05f, 0.3)).Then(Stretch(0.95f, 0.1)).Then(Stretch(1, 0.1));

        Tween Stretch(float width, double seconds) => Object.ScaleTo(new Vector3(width, 1, 1), seconds);
    }

    // Completed

    public void PayReward() => PlayerRuntimeData.PlayerGolds(Math.Max(0, Reward), true, HomePlayerInfo.GoldCity, EExpendTargetType.Undefined, 0, 0);

    /// <summary>The tick swells, the gold flies to the top bar, and the row leaves.</summary>
    public void DisplayCompletedTask(Action callback)
    {
        dialog.EnableCloseButton(false);
        var tick = mCompleteIcon.Object;
        Tweens.Steps(tick, done: () =>
        {
            mCompleteIcon.FadeTo(0, 0.2);
            // Only for show: the gold was already added by PayReward, and the counter starts to
            // jump through the function passed here.
            AnimationHelp.ShowRewardFlyItemTask(UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!, tick.Position, [Gold], [Reward],
                static () => Global.BeginJumpNum(RewardType.Gold));
            MovetoBound(callback);
        }, (1, 0.4f), (0.6f, 0.2f));
    }

    public void MovetoBound(Action callback)
    {
        VoiceManager.PlayOpenMenu(true);
        Plate.Get<Fader>()!.FadeTo(0, 1).Ease(Ease.InQuad);
        // A plate 600 wide goes to -800, its own width and 200 more.
        Plate.OffsetXTo(-200 - mBgWidth, 1).Ease(Ease.InBack).OnDone(() =>
        {
            // The callback takes this row off the dialog's list and destroys it, so the buttons
            // enabled next are those of the rows that remain.
            callback();
            dialog.LetRowsAct(true);
        });
    }
}
