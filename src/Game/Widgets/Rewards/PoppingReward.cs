/*
 * Binds its parts by child name and sets their first look in Fill, then plays the entrance in
 * Show; the counting, the tick's growth and the effect begin only when that entrance ends. Count
 * and isJump must be set before Fill, which picks the first text from them.
 */
namespace Tobrellan.Game;

/// <summary>A reward as a large icon: it pops up, may count, and gets its tick.</summary>
public abstract class PoppingReward : Component
{
    public Image RewardImg = null!;
    public Label RewardTxt = null!;
    public JumpNumberText? RewardJumpTxt;
    public SceneObject? markImg;
    public SceneObject? Ps;
    public int PropID;
    public int Count;
    public bool isJump;

    protected void Fill(Image picture, Sprite? sprite, bool isShowCheckmark, bool isFromSave)
    {
        RewardImg = picture;
        RewardTxt = Child("RewardTxt")!.Get<Label>()!;
        RewardJumpTxt = RewardTxt.Get<JumpNumberText>();
        markImg = Child("DuigouImg");
        Ps = Child("Ps");
        Paint(sprite);
        RewardImg.Object.LocalScale = Vector3.One;
        // A label that will count starts at 0 and reaches Count after Show; with isFromSave it
        // reads Count from the start.
        SetRewardTxt(isJump && !isFromSave ? 0 : Count);
        markImg?.Shown = isShowCheckmark;
    }

    protected void Paint(Sprite? sprite)
    {
        RewardImg.Sprite = sprite;
        RewardImg.Enabled = sprite is not null;
        RewardImg.NativeSize();
    }

    public void SetRewardTxt(int num) => RewardTxt.Text = $"x{num}";

    public void Show(float Duration, float DelayTime, float scale)
    {
        markImg?.LocalScale = Vector3.Zero;
        Object.LocalScale = Vector3.Zero;
        Object.ScaleTo(scale, Duration).Ease(Ease.OutElastic).Delay(DelayTime).OnDone(() =>
        {
            if (isJump)
                RewardJumpTxt?.ChangeTargetWithAnim(Count, SetRewardTxt);
            markImg?.ScaleTo(1, 0.5).Ease(Ease.OutElastic);
            Ps?.Shown = true;
        });
    }
}
