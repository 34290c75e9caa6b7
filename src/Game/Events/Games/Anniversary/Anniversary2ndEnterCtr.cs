namespace Tobrellan.Game.Anniversary2nd;

/// <summary>The hub's icon of the anniversary, with the pieces that the last levels brought.</summary>
public sealed class Anniversary2ndEnterCtr : Component
{
    // From the template
    public GetScoreAnimation scoreAnimation = null!;
    public Slider Progress = null!;

    static Anniversary2ndLogicManager Jubilee => Anniversary2ndLogicManager.Instance;

    public override void OnShow() => RefershSliderFill();

    public void RefershEnterState()
    {
        if (Jubilee.enterBtnFraction > 0)
            scoreAnimation.PlayGetScoreAnim(Jubilee.enterBtnFraction);
        Jubilee.RefershEnterBtnFraction();
        RefershSliderFill();
    }

    void RefershSliderFill() => Progress.Value = (Jubilee.GetAnniversaryExistingID()?.Count ?? 0) / Jubilee.totalNumberOfPuzzles;
}
