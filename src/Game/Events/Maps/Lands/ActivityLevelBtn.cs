namespace Tobrellan.Game;

/// <summary>A level on a festival's path.</summary>
public class ActivityLevelBtn : Component
{
    const int Open = 1, Passed = 2;

    // From the template
    public List<Sprite> NormalPedestalSpr = [], LockPedestalSpr = [];   // a usual level, one with a gift
    public Image pedestalImg = null!;
    public Breathe pedestalImgAni = null!;
    public Image decorationImg = null!;
    public SceneObject rewardBubbleTrans = null!;
    public Label Number = null!;

    public int level;
    public bool isRewardPoint;

    public void Init(int level)
    {
        this.level = level;
        Number.Text = $"{level}";
        Get<Button>()!.Click.Add(OnClick);
    }

    public int GetLevel() => level;

    public void RefreshLevelBtn(int status, bool isRewardPoint)
    {
        this.isRewardPoint = isRewardPoint;
        Object.Shown = true;
        Get<Button>()!.Usable = status == Open;
        rewardBubbleTrans.Shown = isRewardPoint && status != Passed;
        pedestalImg.Sprite = (status == 0 ? LockPedestalSpr : NormalPedestalSpr)[isRewardPoint ? 1 : 0];
        decorationImg.Object.Shown = status == Passed;
        pedestalImgAni.Enabled = status == Open;
    }

    public void OnClick()
    {
        VoiceManager.PlayTouch(true);
        Object.LocalScale = new Vector3(0.5f, 0.5f, 1);
        Object.ScaleTo(1, 0.2).Ease(Ease.OutBack).OnDone(() => UIManager.CheckOpenActivityLevelPanel(level, false));
    }
}
