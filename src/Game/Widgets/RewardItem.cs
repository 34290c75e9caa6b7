/*
 * Shows one reward icon: FillInfo stores the values, looks up the parts by child name and writes
 * picture and amount, and Show then pops the icon up from nothing. FillInfo has to run first,
 * because Show and SetBigImage work with the parts and the PropID it leaves in the fields. Missing
 * children are tolerated, so a template may lack the text, the check mark or the particles.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A reward at its largest: it pops up and may count.</summary>
public partial class RewardItem : Component
{
    const string Icons = "Assets/Common/Textures/PropIcons/Icons/";
    const int FirstTypeWithoutCount = 13, LastTypeWithoutCount = 15;

    public Image? RewardImg;
    public Label? RewardTxt;
    public JumpNumberText? RewardJumpTxt;
    public SceneObject? markImg;
    public SceneObject? Ps;
    public int PropID;
    public int Count;
    public bool isJump;

    /// <summary>
    /// A cityId of -1 means the selected city, and only gold looks at it.
    /// </summary>
    public void FillInfo(int PropID, int Count, bool isShowCheckmark = true, bool isJump = false, bool isFromSave = false, int cityId = -1)
    {
        (this.PropID, this.Count, this.isJump) = (PropID, Count, isJump);
        RewardImg = Get<Image>();
        RewardTxt = Child("RewardTxt")?.Get<Label>();
        RewardJumpTxt = Child("RewardTxt")?.Get<JumpNumberText>();
        Ps = Child("Ps");
        markImg = Child("DuigouImg");
        var boosters = CDManager.Data<BoosterInfoTable>();
        Paint(PropID == (int)EProp.EP_PropGolds ? $"Gold/{CityOf(cityId)}" : $"Prop/Normal/{boosters?.GetPropUseImgByID(PropID, false)}");
        // Types 13 to 15 show no amount. Without the table or a type the pattern does not match,
        // so the amount is written.
        if (boosters?.GetType(PropID) is >= FirstTypeWithoutCount and <= LastTypeWithoutCount)
            Write("");
        else
            SetRewardTxt(isJump && !isFromSave ? 0 : Count);
        if (markImg is not null)
            markImg.Shown = isShowCheckmark;
    }

    static int CityOf(int city)
    {
        if (city != -1)
            return city;
        var world = PlayerRuntimeData.PlayerSelectedWorld;
        return CommonDefine.Common.CheckIsActivityWorld(world) ? PlayerRuntimeData.CanSelectWorld() : world;
    }

    /// <summary>
    /// The sprite already on the image stays when the picture can't be loaded.
    /// </summary>
    void Paint(string picture)
    {
        if (RewardImg is not null && AssetsManager.LoadSpriteFromSpriteAtlas($"{Icons}{picture}.png") is { } sprite)
            RewardImg.Sprite = sprite;
    }

    void Write(string text)
    {
        if (RewardTxt is not null)
            RewardTxt.Text = text;
    }

    public void SetRewardTxt(int num) => Write($"x{num}");

    public void SetBigImage() => Paint($"Prop/BigProp/prop_big_{PropID}");

    /// <summary>
    /// The steps in OnDone wait for DelayTime and Duration together, so the number runs and the
    /// check mark pops only at full size.
    /// </summary>
    public void Show(float Duration, float DelayTime, float scale)
    {
        Object.LocalScale = Vector3.Zero;
        if (markImg is not null)
            markImg.LocalScale = Vector3.Zero;
        Object.ScaleTo(scale, Duration).Ease(Ease.OutElastic).Delay(DelayTime).OnDone(() =>
        {
            if (isJump)
                RewardJumpTxt?.ChangeTargetWithAnim(Count, SetRewardTxt);
            markImg?.ScaleTo(1, 0.5).Ease(Ease.OutElastic);
            if (Ps is not null)
                Ps.Shown = true;
        });
    }
}
