/*
 * Shows one level of the path as locked, open or passed and opens its panel when tapped. Init has
 * to run before RefreshLevelBtn, which uses isRewardPoint to choose the picture and the gift
 * bubble.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A level on a festival's path.</summary>
public class ActivityLevelBtn : Component
{
    /// <summary>
    /// Status 0 is a level that is still locked.
    /// </summary>
    protected const int Open = 1, Passed = 2;

    // From the template
    public List<Sprite> NormalPedestalSpr = [], LockPedestalSpr = [];   // a usual level, one with a gift
    public Image pedestalImg = null!;
    public Breathe pedestalImgAni = null!;
    public Image decorationImg = null!;
    public SceneObject rewardBubbleTrans = null!;
    public Label Number = null!;

    public int city;
    public int level;
    public LevelInfo? levelInfo;
    public int status;
    public bool isRewardPoint;

    public void Init(int city, int level)
    {
        (this.city, this.level) = (city, level);
        levelInfo = CDManager.Data<LevelInfoTable>().GetLevelInfo(city, level, 0);
        // A gift belongs to a checkpoint and to the path's last level, which has no next one and
        // is not a repeat mission.
        isRewardPoint = levelInfo is { } info && (info.checkPoint || info.nextId is not { Count: > 0 } && info.repeatMission == 0);
        Number.Text = $"{level}";
        Get<Button>()!.Click.Add(OnClick);
    }

    public int GetLevel() => level;

    public bool IsSelectedLevel() => status == Open;
    public bool IsPassedLevel() => status == Passed;
    public bool IsUnPassLevel() => status == 0;

    public void RefreshLevelBtn(int status)
    {
        this.status = status;
        Object.Shown = true;
        Get<Button>()!.Usable = TakesTaps;
        rewardBubbleTrans.Shown = isRewardPoint && status != Passed;
        // Both lists need two sprites, since a gift level takes index 1.
        pedestalImg.Sprite = (status == 0 ? LockPedestalSpr : NormalPedestalSpr)[isRewardPoint ? 1 : 0];
        decorationImg.Object.Shown = status == Passed;
        pedestalImgAni.Enabled = status == Open;
    }

    /// <summary>
    /// A subclass can let other levels take taps.
    /// </summary>
    protected virtual bool TakesTaps => status == Open;

    public virtual void OnClick()
    {
        VoiceManager.PlayTouch(true);
        // The panel opens when the bounce has ended, after 0.2 seconds.
        Bounce().OnDone(() => UIManager.CheckOpenActivityLevelPanel(level, false));
    }

    protected Tween Bounce()
    {
        // Ends a running bounce first, so that two do not pull at the same scale.
        Tweens.Kill(Object);
        Object.LocalScale = new Vector3(0.5f, 0.5f, 1);
        return Object.ScaleTo(1, 0.2).Ease(Ease.OutBounce);
    }
}
