/*
 * Introduces a ranked event and signs the player up, or only informs when justForNotice is set.
 * Fill prepares the button and the countdown; ContinueBtnOnClick checks connection and name, then
 * asks for the event data. Its callback marks the player as joined, and the board opens once the
 * heart has flown.
 */
using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Tells what a ranked event is about and signs the player up for it.</summary>
public abstract class ContestIntroduction : OfferPanel
{
    protected const int BtnContinueTxtId = 200083, BtnOKTxtId = 200231;

    // From the template
    public Countdown TimeTxt = null!;
    public Button ContinueBtn = null!;
    public Label BtnTxt = null!;
    public SceneObject AnimBubble = null!;

    /// <summary>It only informs.</summary>
    public bool justForNotice;

    protected abstract IRankedContest Contest { get; }
    protected abstract string Board { get; }

    protected override UIManager.EUIRootType Layer => UIManager.EUIRootType.EURT_Top;

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(ContinueBtnOnClick);
        TimeTxt.Over.Add(CloseSignUp);
    }

    protected override void Fill()
    {
        // Without a bool among the parameters the field keeps the value it had.
        if (mParam?.GetParam("justForNotice") is bool isNotice)
            justForNotice = isNotice;
        Contest.SetHavenShownIntroducePanel();
        AnimBubble.Shown = !justForNotice;
        // Signing up and the end of the countdown both turn the button off, so each filling turns
        // it on.
        ContinueBtn.Usable = true;
        BtnTxt.Text = Text(justForNotice ? BtnOKTxtId : BtnContinueTxtId);
        TimeTxt.Ask(() => Contest.GetEndtimeRemainTime(), Common.GetActivityRemainTimeTxt);
    }

    protected override void Clear() => Contest.RefreshCityMapActIconBtn();

    public bool CheckSaveDataLocalName() => ContestSignUp.HasName(Object.Name);

    public virtual void ContinueBtnOnClick()
    {
        VoiceManager.PlayTouch(true);
        if (justForNotice)
        {
            Close();
            return;
        }
        // The connection is checked before the name, and either failure closes the panel without
        // signing up.
        if (!ContestSignUp.IsOnline)
        {
            UIManager.OpenPanel("NetOffLineDialog");
            Close();
            return;
        }
        if (!CheckSaveDataLocalName())
        {
            Close();
            return;
        }
        // Covers the wait for the data; the callback takes it away first.
        UIManager.OpenPanel(EventStateManager.Busy);
        Contest.GetEventUserData(true, () =>
        {
            EventStateManager.Instance.CloseLoadingPanel();
            // Stops a second sign-up while the heart flies.
            ContinueBtn.Usable = false;
            ActivityNotificationManager.Instance.SetJoined(Contest);
            ContestSignUp.GiveHeart();
            ContestSignUp.FlyHeart(AnimBubble, () =>
            {
                Close();
                UIManager.OpenPanel(Board);
            });
        });
    }

    /// <summary>
    /// When time runs out the panel stays open, but its button no longer works.
    /// </summary>
    void CloseSignUp()
    {
        ContinueBtn.Usable = false;
        Contest.RefreshCityMapActIconBtn();
    }
}
