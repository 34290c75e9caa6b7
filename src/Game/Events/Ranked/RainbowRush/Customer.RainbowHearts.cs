/*
 * Turns a guest's remaining patience into hearts, books them for the level and shows them on
 * screen. Hearts count if the level demands them or the rush is active; otherwise the score is 0.
 * The share of patience is multiplied by five and rounded up, so 41 percent gives 2.05 and thus 3
 * hearts, and no patience still gives 1.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

// Hearts that a happy guest leaves, as a level's goal and for the rainbow rush.
public partial class Customer
{
    public bool CheckNeedShowRainbowHeartUI() => GameModeBase.DemandRainbowHeart > 0 || RainbowRushActivity.Instance.CheckRainbowRushIsActive();

    /// <summary>1 to 5 hearts by the patience left.</summary>
    public int GetRainbowHeartScore() => CheckNeedShowRainbowHeartUI() ? Math.Clamp((int)MathF.Ceiling(Satisfaction / MaxSatisfaction * 5), 1, 5) : 0;

    void BringRainbowHearts()
    {
        // Booked for a level goal too, even when no rush is active; the floating tip below is for
        // the rush alone.
        CusManager.CurLogicManager.AddRainbowRushScore(GetRainbowHeartScore());
        ShowRainbowRushTips();
    }

    /// <summary>
    /// Dresses the gauge for hearts without asking whether they are in play, so that is up to the
    /// caller. The white tint lets the new picture keep its own colours.
    /// </summary>
    public void CheckRainbowHeartSatisfactionUI()
    {
        SetPicture(SatisfactionBg.Get<Image>(), "RainbowRushSliderBg");
        SetPicture(SatisfactionFillImg, "RainbowRushSlider");
        SetPicture(GoodImg, "RainbowRushGood");
        SatisfactionFillImg.Effect = null;
        SatisfactionFillImg.Tint = Color.White;
        SatisfactionFillImg.Box.Offset = Vector2.Zero;
        IngotImg.Box.Offset = new(0, 120);
    }

    static void SetPicture(Image? image, string name)
    {
        // If the image or the sprite is missing, the earlier picture stays.
        if (image is null || AssetsManager.LoadSpriteFromSpriteAtlas($"{gaugePath}{name}.png") is not { } sprite)
            return;
        image.Sprite = sprite;
    }

    public void CheckRainbowHeartSatisfactionBeginner()
    {
        if (CheckNeedShowRainbowHeartUI())
            BeginnerGuideManager.Instance.CheckTutorial(TriggerType.ShowRainbowHeartSatisfactionUI, 2872, SatisfactionBg, null, null);
    }

    public void ShowRainbowRushTips()
    {
        var score = GetRainbowHeartScore();
        // A level goal alone also gives a score, so the rush has to be asked for separately.
        if (score < 1 || !RainbowRushActivity.Instance.CheckRainbowRushIsActive())
            return;
        var tips = AssetsManager.LoadInstance("Assets/Activity/RainbowRush/Prefabs/CustomerRainbowRushTips.prefab", World.Tagged("UICanvas")?.Child("Medium"));
        if (tips is null)
            return;
        tips.LocalScale = Vector3.One;
        tips.Position = SatisfactionBg.Position;
        tips.ToBack();
        tips.Get<CustomerRainbowRushTips>()?.SetData(score);
    }
}
