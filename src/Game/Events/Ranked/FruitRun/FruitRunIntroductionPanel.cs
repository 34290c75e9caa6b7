/*
 * Shows the time left in the current phase, and on a tap closes itself before it opens the race.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Tells that the race is on, and leads to it.</summary>
public class FruitRunIntroductionPanel : OfferPanel
{
    // From the template
    public Button ContinueBtn = null!;
    public Countdown TimeTxt = null!;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(ContinueBtnClick);
    }

    protected override void Fill()
    {
        FruitRunActivity.Instance.isShowedIntroductionPanel = true;
        TimeTxt.Ask(static () => FruitRunActivity.Instance.GetRemainSecond(), Common.GetActivityRemainTimeTxt);
    }

    public void ContinueBtnClick()
    {
        if (!IsOpened)
            return;
        Close();
        // Only a parameter that is exactly true keeps the race shut; a missing one leads on to it.
        if (mParam?.GetParam("justForNotice") is not true)
            FruitRunActivity.Instance.ActivityUIIconBtnOnClick(isEnterBtn: false);
    }
}
