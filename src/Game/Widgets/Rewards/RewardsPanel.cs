/*
 * Shows the received items over a dark backdrop. Open has Read check and store the parameters,
 * then ShowRewardsPanelAnim and ChosePlayAni set the starting look and use SetEnd to schedule
 * either the gift box or ShowOneByOne, which makes the icons and lets a tap close the panel. The
 * button is off from Init until SetNext gives it a step. propIds, propCount and icons match by
 * index, and the closing flight takes its start positions from icons.
 */
using Tobrellan.Game.ConfigureTable;
using Action = System.Action;

namespace Tobrellan.Game;

/// <summary>Shows what the player has just received, out of a gift box if wanted. It is in stock already.</summary>
public partial class RewardsPanel : WinBase
{
    const int const_twoRowThresdhold = 7;
    const int MostOriginsInLine = 3;
    const float RoomForOrigins = 60;   // between title and two rows
    const float IconScale = 1.6f, SingleIconScale = 2.2f;
    const float ArcDepth = 130;   // the outermost of five rewards lie so much lower than the middle one
    const int EndlessHearts = (int)EItemType.IT_SuperHeart;
    const string ColorBeltMessage = "RewardsPanel_ColorBelt";

    // From the template
    public SceneObject bg = null!;
    public SceneObject title = null!;
    public SceneObject tapContinue = null!;
    public SceneObject rewardItems = null!;
    public SceneObject mColorBeltTrans = null!;
    public SceneObject Place = null!;   // the slot behind a reward
    public Label Origins = null!;       // of what was won some time ago
    public Sprite? RareSlot;
    public Vector3 normalRewardItemsTransPos = new(0, -60, 0);
    public Vector3 showBoxRewardItemsTransPos = new(0, -30, 0);

    public List<int> propIds = [];
    public List<int> propCount = [];
    public bool isTwoRow;

    readonly List<RewardItem> icons = [];
    SceneObject? topParent;
    Button mBGBtn = null!;
    Action? callBack, flyEndCallBack;

    public override void Init()
    {
        IsNeedClickBG = false;
        base.Init();
        topParent = World.Tagged("UICanvas")?.Child("Top");
        Object.SetParent(topParent, keepWorld: false);
        mBGBtn = Get<Button>()!;
        SetNext(null);
    }

    public override void Open()
    {
        // Close has to come before OpenPanel, because it takes this panel out of the dictionary
        // under the name that OpenPanel is given.
        if (IsOpened)
        {
            // More rewards have come: these fly off, and a new panel shows the others.
            Close();
            UIManager.OpenPanel(Name, mParam);
            return;
        }
        base.Open();
        if (mParam is null)
        {
            Log.Warn($"{GetType().Name} was opened without a reward");
            // propIds is still empty here, so closing neither opens the bar nor starts a flight.
            Close();
        }
        else if (Read(mParam) is { } fault)
        {
            DataAnalysis.RecordLogMessage("[Gather Error] RewardsPanel : " + fault);
            Close();
        }
        else
        {
            ShowRewardsPanelAnim();
            MessageManager.Instance.RegisterMessage("UI", ColorBeltMessage, ShowColorBelt);
        }
    }

    /// <summary>Null, or what is wrong with the parameters.</summary>
    string? Read(UIParam told)
    {
        // Read ahead of the checks, so that a panel closed over bad lists still calls back when it
        // leaves.
        callBack = told.GetParam("callback") as Action;
        flyEndCallBack = told.GetParam("flyEndCallBack") as Action;
        // Each id needs a count at the same index: three ids with two counts are refused, while
        // surplus counts are ignored.
        if (told.GetParam("ids") is not List<int> ids || told.GetParam("counts") is not List<int> counts || counts.Count < ids.Count)
            return "\"ids\" or \"counts\" are missing";
        (propIds, propCount) = (ids, counts);
        // Seven rewards stay in one row, eight make two.
        isTwoRow = ids.Count > const_twoRowThresdhold;
        if (isTwoRow)
            rewardItems = bg.Child("RewardItemsTwoRow")!;
        if (told.GetParam("from") is List<int> origins)
            ShowOrigins(origins);
        return told.GetParam("showBox") is true ? ReadBox(told) : null;
    }

    void ShowOrigins(List<int> texts)
    {
        // Rounds up to the number of lines, then spreads the texts over them: four texts give two
        // lines of two, not three and one.
        var lines = (texts.Count + MostOriginsInLine - 1) / MostOriginsInLine;
        Origins.Text = string.Join('\n', texts.Select(static text => Words.Of(text)).Chunk((texts.Count + lines - 1) / lines).Select(static line => string.Join("   ·   ", line)));
        // Only two rows are moved here, because ChosePlayAni sets the position of a single row
        // afterwards and would undo it.
        if (isTwoRow)
            rewardItems.LocalPosition -= new Vector3(0, RoomForOrigins, 0);
        Origins.ScaleTo(1, 0.3).Ease(Ease.OutBack).Delay(0.5);
    }

    void ShowRewardsPanelAnim()
    {
        // Leave sends the matching true when the panel goes.
        Global.Instance.Live()?.SetRewardPanel(Object, false);
        Object.Shown = true;
        PanelOpening();
        mPanelImg!.Tint = new(0.02f, 0, 0.04f, 0);
        mPanelImg.FadeTo(0.87f, 0.2);
        bg.LocalScale = Vector3.One;
        bg.Child("Shine")!.Get<Fader>()!.FadeTo(1, 0.5);
        ChosePlayAni();
    }

    void ChosePlayAni()
    {
        // Both start at nothing: PlayTitleAnim grows the title, and the hint only after it.
        title.LocalScale = tapContinue.LocalScale = Vector3.Zero;
        mBgEffectPSTrans.Shown = isShowBox;
        if (!isTwoRow)
            rewardItems.LocalPosition = isShowBox ? showBoxRewardItemsTransPos : normalRewardItemsTransPos;
        if (isShowBox)
        {
            SetEnd(0.3f, PlayGiftAnim);
        }
        else
        {
            VoiceManager.PlayGameWin(true);
            SetEnd(0.3f, ShowOneByOne);
        }
        if (!JumpsFromTarget)
            PlayTitleAnim();
    }

    void ShowOneByOne()
    {
        // All icons are made in this call and only their appearance is delayed, so a tap that
        // closes early still finds the full list. With five rewards the last one starts 1.2
        // seconds in.
        ShowRewards(0.5f, 0.3f);
        ShowColorBelt();
        OpenAnimFinishCallback();
        SetNext(Close);
    }

    void ShowRewards(float duration, float gap)
    {
        // The upper row takes the odd one: nine rewards give perRow 5, so indexes 0 to 4 go to row
        // 0 and 5 to 8 to row 1.
        var perRow = isTwoRow ? (propIds.Count + 1) / 2 : propIds.Count;
        for (var i = 0; i < propIds.Count; i++)
        {
            var place = Place.Copy(isTwoRow ? rewardItems[i / perRow] : rewardItems);
            (place.Name, place.Shown) = ($"{i}", true);
            var slot = place.Child("Slot")!;
            // A parabola around the middle of the row: five rewards lie 130, 32.5, 0, 32.5 and 130
            // lower. The divisor is at least 2, which keeps a single reward from dividing by zero
            // and gives three a flatter arc, with 32.5 at the ends.
            if (isShowBox && !isTwoRow)
                slot.Box!.Offset = new(0, -ArcDepth * MathF.Pow((i - (perRow - 1) / 2f) / Math.Max(2, (perRow - 1) / 2f), 2));
            GetRewardImgBig(propIds[i], propCount[i], slot, duration, gap * i);
        }
        // Long rows get smaller to stay on the screen.
        var shrink = Math.Min(1, const_twoRowThresdhold / (float)Math.Max(1, perRow));
        // Twenty rewards make rows of ten, scaled to 0.7; up to fourteen keep full size. A single
        // row has seven at most and needs no shrinking.
        for (var row = 0; isTwoRow && row < rewardItems.Count; row++)
            rewardItems[row].LocalScale = new(shrink);
    }

    void GetRewardImgBig(int PropID, int Count, SceneObject parent, float duration, float delay)
    {
        var type = CDManager.Data<BoosterInfoTable>().GetType(PropID);
        var isAlone = propIds.Count == 1;
        // A lone avatar is shown larger, and the plate below goes by this scale, so it gets none.
        var scale = isAlone && BoosterInfoTable.IsAvatar(type) ? SingleIconScale : IconScale;
        var item = AssetsManager.LoadInstance("Assets/Common/Prefab/Rewards/RewardImgBig.prefab", parent.Child("Icon"))!.Add<RewardItem>();
        item.Object.LocalPosition = Vector3.Zero;
        item.FillInfo(PropID, Count);
        item.Show(duration, delay, scale);
        // The alternatives all belong to the pattern on type, so each of the three types still has
        // to be alone.
        var isBig = isAlone && type is 14 or 15 or 51;
        if (isBig)
            item.SetBigImage();
        item.SetDynamiconObj(0.54f, true);
        icons.Add(item);

        var plate = parent.Child("Plate")!;
        plate.Shown = scale == IconScale && !isBig;
        if (type == EndlessHearts)
            plate.Get<Image>()!.Sprite = RareSlot;
        parent.LocalScale = Vector3.Zero;
        // The slot grows in half the icon's time with the same delay, so both start together.
        parent.ScaleTo(isAlone ? 1.3f : 1, duration / 2).Ease(Ease.OutBack).Delay(delay);
    }

    void ShowColorBelt() => mColorBeltTrans.Shown = true;

    void PlayTitleAnim()
    {
        // Stops a bounce still running, which would pull at the same scale.
        Tweens.Kill(title);
        Tweens.Steps(title, () => tapContinue.ScaleTo(1, 0.2), (1.2f, 0.2f), (0.85f, 0.16f), (1.05f, 0.16f), (0.95f, 0.16f), (1, 0.16f));
    }

    /// <summary>What the next tap does.</summary>
    void SetNext(Action? next)
    {
        // Cleared first, so that a tap runs one step and not the earlier ones as well. Null leaves
        // the button off.
        mBGBtn.Click.Clear();
        mBGBtn.Usable = next is not null;
        if (next is not null)
            mBGBtn.Click.Add(next);
    }

    /// <summary>One step waits at a time.</summary>
    void SetEnd(float endTime, Action callback)
    {
        // A step set earlier that has not run yet is lost, so only the latest callback follows.
        CancelAll();
        After(endTime, callback);
    }

    public void BGButtonInvoke()
    {
        // The back key comes through here too, so it does nothing while no step is set.
        if (mBGBtn.Usable)
            mBGBtn.Press();
    }

    public override void OnBackKey() => BGButtonInvoke();

    /// <summary>
    /// Read assigns this field as well, null included, so a callback set before Open is
    /// overwritten.
    /// </summary>
    public void SetCallBack(Action? callback) => callBack = callback;
}
