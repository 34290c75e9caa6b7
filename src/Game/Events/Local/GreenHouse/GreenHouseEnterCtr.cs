using Tobrellan.Game.VezGreenHouse;

namespace Tobrellan.Game;

/// <summary>The hub's icon of the green house. It tells once how many points have come.</summary>
public sealed class GreenHouseEnterCtr : Component
{
    // From the template
    public GetScoreAnimation scoreAnimation = null!;

    public int fractionNum;

    public void RefershEnterState() => ShowFraction();

    void ShowFraction()
    {
        fractionNum = GreenHouseManager.Instance.EnterBtnFraction;
        if (fractionNum > 0)
            scoreAnimation.PlayGetScoreAnim(fractionNum);
        GreenHouseManager.Instance.RefershEnterBtnFraction();
    }
}
