/*
 * Shows one reward with its icon, count and tick. FillInfo looks up the children and stores the
 * values that Show reads when its animation ends, so it must run before Show. Missing children are
 * skipped.
 */
namespace Tobrellan.Game;

/// <summary>A reward as a large icon that pops in and gets its tick.</summary>
public partial class BuildingRewardItem : Component
{
    const int Gold = 100402;
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";

    public Image? RewardImg;
    public Label? RewardTxt;
    public JumpNumberText? RewardJumpTxt;
    public SceneObject? markImg;
    public SceneObject? Ps;
    public int PropID;
    public int Count;
    public bool isJump;

    public void FillInfo(int PropID, int Count, bool isShowCheckmark = true, bool isJump = false, bool isFromSave = false)
    {
        (this.PropID, this.Count, this.isJump) = (PropID, Count, isJump);
        RewardImg = Child("ItemImg")?.Get<Image>();
        RewardTxt = Child("RewardTxt")?.Get<Label>();
        RewardJumpTxt = RewardTxt?.Get<JumpNumberText>();
        markImg = Child("DuigouImg");
        Ps = Child("Ps");
        if (RewardImg is not null)
        {
            // Gold has a picture for each world: in world 3 it is Gold/3.png, while item 7 is
            // prop_7.png in any world.
            RewardImg.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(
                PropID == Gold ? $"{Icons}Gold/{PlayerRuntimeData.PlayerSelectedWorld}.png" : $"{Icons}Prop/Normal/prop_{PropID}.png");
        }
        // A jumping count starts at "x0" and is counted up by Show; one from the save stands at
        // its full value at once.
        SetRewardTxt(isJump && !isFromSave ? 0 : Count);
        markImg?.Shown = isShowCheckmark;
    }

    public void Show(float Duration, float DelayTime, float scale)
    {
        markImg?.LocalScale = Vector3.Zero;
        Object.LocalScale = Vector3.Zero;
        // The number, tick and particles wait until DelayTime plus Duration has passed; Live
        // guards against children destroyed by then.
        Object.ScaleTo(scale, Duration).Delay(DelayTime).Ease(Ease.OutElastic).OnDone(() =>
        {
            if (isJump)
                RewardJumpTxt?.ChangeTargetWithAnim(Count, SetRewardTxt);
            markImg.Live()?.ScaleTo(1, 0.5).Ease(Ease.OutElastic);
            Ps.Live()?.Shown = true;
        });
    }

    public void SetRewardTxt(int num) => RewardTxt?.Text = "x" + num;
}
