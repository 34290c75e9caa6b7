/*
 * Shows one benefit of an upgrade as icon and values. FillInfo switches between the normal layout,
 * with present and next value, and the layout for the top level, with a single one; ClearInfo
 * empties both.
 */
namespace Tobrellan.Game;

/// <summary>A line on what the next level brings: a picture, the value now and the one to come.</summary>
public partial class UpgradeBenefitItem : Component
{
    public const string Icons = "Assets/Common/Textures/PropIcons/Icons/UpgradeIcon/";

    public enum EBenefit
    {
        EB_CookTime,
        EB_UseableCount,
        EB_BurnTime,
        EB_GoldNum,
        EB_None,
    }

    public SceneObject mNormalUpgradeLevelTrans = null!;
    public Image nowImg = null!;
    public Label nowText = null!;
    public Label nextText = null!;
    public SceneObject mMaxLevelTrans = null!;
    public Image maxImg = null!;
    public Label maxText = null!;
    public EBenefit BenefitType = EBenefit.EB_None;
    Color? betterTint;

    public void FillInfo(int upgredeID, EBenefit benefit, bool isMax, string nowMsg, string nextMsg)
    {
        BenefitType = benefit;
        Object.Shown = true;
        mNormalUpgradeLevelTrans.Shown = !isMax;
        mMaxLevelTrans.Shown = isMax;
        // An id that the machine table does not know, or a machine without a tool, gives "" and so
        // the general icons.
        var tool = ConfigureTable.CDManager.Data<ConfigureTable.MachineInfoTable>().MachineInfos.GetValueOrDefault(upgredeID)?.tool ?? "";
        // Only times without a tool are written as seconds; "is ... or ..." forms one pattern, so
        // the tool check covers both kinds.
        var isTime = tool == "" && benefit is EBenefit.EB_CookTime or EBenefit.EB_BurnTime;
        // A tool named "x" gives "remain_x.png" whatever the benefit is.
        var icon = AssetsManager.LoadSpriteFromSpriteAtlas(Icons + (tool == "" ? IconOf(benefit) : "remain_" + tool) + ".png");
        (isMax ? maxImg : nowImg).Sprite = icon;
        (isMax ? maxText : nowText).Text = isTime ? CommonDefine.Common.InSeconds(nowMsg) : nowMsg;
        nextText.Text = isTime ? CommonDefine.Common.InSeconds(nextMsg) : nextMsg;
        nextText.Tint = nowMsg == nextMsg ? nowText.Tint : betterTint ??= nextText.Tint;
    }

    /// <summary>
    /// Gold, like any other kind, falls to the last arm, whose icon is named after the selected
    /// world.
    /// </summary>
    static string IconOf(EBenefit benefit) => benefit switch
    {
        EBenefit.EB_CookTime => "remain_time",
        EBenefit.EB_UseableCount => "remain",
        EBenefit.EB_BurnTime => "burnTime",
        _ => $"{PlayerRuntimeData.PlayerSelectedWorld}",
    };

    /// <summary>
    /// Empties both layouts but leaves the line as visible as it was; FillInfo shows it again.
    /// </summary>
    public void ClearInfo()
    {
        BenefitType = EBenefit.EB_None;
        nowImg.Sprite = maxImg.Sprite = null;
        nowText.Text = nextText.Text = maxText.Text = "";
    }
}
