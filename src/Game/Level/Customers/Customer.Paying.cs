/*
 * Plays what a paying customer gives. OnFrame calls PlayPayAnim once after mToPlayPayAnima is set,
 * and each reward flies only if its own condition holds. Tip must have been worked out by CalTips
 * before that. The tip's object comes from a pool and stays in uiTip and tipAnim, so that
 * PauseTipAnim can freeze it for a tutorial and SetTipSpeed can let it go on.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// What flies from a happy customer: tip, like, hearts, ingot, gold.
public partial class Customer
{
    const float bigTipFrom = 0.75f;

    public SceneObject? uiTip;
    public StateClips? tipAnim;

    public void PlayPayAnim()
    {
        if (GameModeBase.IsTips && Tip > 0)
            PayTipAnimation();
        if (IsDemandGood && IsGetGood)
            PayGoodAnimation();
        PayRainbowHeartAnimation();
        if (!IsGetIngot)
            return;
        ActivityFlipCardDataMgr.Instance.RewardLevelIngot();
        PayIngotAnimation();
    }

    public void PayTipAnimation()
    {
        var isBig = SatisfactionSlider.Shown >= bigTipFrom;
        // The increase is tipIncrease * 0.1 and has to round above 0: 6 gives 0.6 and counts, 4
        // gives 0.4 and does not.
        var special = MathF.Round(CheckTipInCrease()) > 0 ? (isBig ? SpecialBigTipPrefab : SpecialTipPrefab) : null;
        // A special customer without a template of its own falls back to the ordinary one, and
        // special is then null for all that follows.
        if ((special ?? (isBig ? BigTipPrefab : TipPrefab)) is not { } template)
            return;

        var tip = uiTip = PoolTools.GetObj(template);
        // The offset is relative to the customer's menu, so the tip is placed there first and then
        // moved to the canvas root with its world place kept.
        tip.SetParent(ui.Child("MenuCanvas"));
        tip.LocalPosition = isBig ? CusManager.BigTipOffSet : CusManager.TipOffSet;
        tip.LocalScale = Vector3.One;
        if (isBig)
            tip.Child("Armature")?.Get<SpineAnimCtrl>()?.PlaySpineAnim("xiaofeijinbidaliang", false);
        tipAnim = tip.Get<StateClips>();
        tip.SetParent(canvasRoot, keepWorld: true);
        WriteTip(tip, special is not null);
        tipAnim?.Play(special is null ? "CustomerTip" : isBig ? "SpecialCustomerTip2" : "SpecialCustomerTip3");

        var trigger = IsSpecialCustomer && CustomerId == 46 ? TriggerType.VIPCustomerRewardTip : TriggerType.RewardTip;
        var guide = BeginnerGuideManager.Instance;
        guide.CheckTutorial(trigger, null, tip, () => SetTipSpeed(1), null);
        // Stops the tip at the end of its clip only if the tutorial highlights this very one; the
        // callback above sets it going again.
        if (guide.IsOptTutorialOpen(trigger) && guide.CurHighLightGo == tip)
            tip.Get<SimpleAnimHandle>()?.SetEndCallback(PauseTipAnim, true);
    }

    static void WriteTip(SceneObject tip, bool isSpecial)
    {
        if (!isSpecial)
        {
            if (tip.Child("TipImg")?.Get<Image>() is { } picture)
                picture.Alpha = 0;
            if (tip.Child("TipTxt")?.Get<Label>() is { } text)
                text.Text = "";
            return;
        }
        var texts = new List<Label>();
        tip.AllBelow(texts, true);
        foreach (var text in texts)
            text.Text = "+2";
    }

    public void PauseTipAnim()
    {
        var guide = BeginnerGuideManager.Instance;
        // Asked again, since the tutorial may have closed before the clip ended.
        if (guide.IsOptTutorialOpen(TriggerType.RewardTip) || guide.IsOptTutorialOpen(TriggerType.VIPCustomerRewardTip))
            SetTipSpeed(0);
    }

    void SetTipSpeed(float speed)
    {
        if (tipAnim.Live() is { } tip)
            tip.Speed = speed;
        if (uiTip.Live()?.GetBelow<Rig>(true) is { } rig)
            rig.Speed = speed;
    }

    public void PayGoodAnimation()
    {
        DemandFlight.Start(DemondType.Good, GoodImg.Object.Position, GoodImg.Object);
        GoodImg.Object.Shown = false;
    }

    public void PayRainbowHeartAnimation()
    {
        if (IsDemandOK && GameModeBase.DemandRainbowHeart > 0 && GetRainbowHeartScore() > 0)
            DemandFlight.Start(DemondType.RainbowHeart, GoodImg.Object.Position, GoodImg.Object);
    }

    public void PayGoldAnimation(SceneObject from) => PlayGoldFlyAnim(from);

    public void PlayGoldFlyAnim(SceneObject from) => DemandFlight.Start(DemondType.Gold, from.Position, PayGold, from);

    public void PayProductAnimation(SceneObject from) => DemandFlight.Start(DemondType.Dish, from.Position);

    public void PayIngotAnimation()
    {
        IngotImg.Object.Shown = false;
        // The flight ends at index 3, so without the panel or with fewer than four targets the
        // ingot just disappears.
        if (UIManager.GetPanelByName<PlayerInfoPanel>("PlayerInfoPanel")?.GetTargetTransform() is { Count: > 3 } targets)
            AnimationHelp.ShowFlipCardIngotAnim(targets[3], IngotImg.Object.Position, 0.4f, 0.5f, 1, true);
    }
}
