using Tobrellan.Services;
using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

/// <summary>How a sign-in sheet has ended: with a grant, or with an error.</summary>
public sealed record SignInAnswer(SocialGrant? Grant, string Error)
{
    public const string CancelText = "Canceled";

    public bool Cancelled => Error == CancelText;
}

/// <summary>The sheet of both sign-ins: it asks for the player's consent, and the service hands out the token.</summary>
public class SignInSheet : TopPanel
{
    const string Busy = "BusynessDialog";

    // From the template
    public Button ContinueBtn = null!, CancelBtn = null!;

    bool isAgreed;

    /// <summary>The game is busy during a sign-in, but not while the sheet waits for a tap.</summary>
    public static IEnumerator<Wait> Ask(SocialWay way, string[] permissions, Action<SignInAnswer> answered)
    {
        var wasBusy = UIManager.CheckPanelOpeningByName(Busy);
        ShowBusy(false);
        var sheet = UIManager.OpenPanel(nameof(SignInSheet)) as SignInSheet;
        yield return Wait.Until(() => sheet.Live() is not ({ IsOpened: true } or { IsAnimationing: true }));
        ShowBusy(wasBusy);

        SignInAnswer? answer = null;
        if (sheet is { isAgreed: true })
            SocialClient.Call<SocialGrant>($"signin/{way}", new SocialSignInRequest(permissions), (grant, error) => answer = new(grant, error));
        else
            answer = new(null, SignInAnswer.CancelText);
        yield return Wait.Until(() => answer is not null);
        answered(answer!);
    }

    static void ShowBusy(bool isBusy)
    {
        ChangeGameStatus(isBusy ? EPlayerGameStatus.EPGS_Busyness : EPlayerGameStatus.EPGS_Idle);
        if (isBusy)
            UIManager.OpenPanel(Busy);
        else
            UIManager.ClosePanel(Busy);
    }

    public override void Init()
    {
        base.Init();
        ContinueBtn.Click.Add(() => Answer(true));
        CancelBtn.Click.Add(() => Answer(false));
    }

    protected override void Fill() => isAgreed = false;

    void Answer(bool agrees)
    {
        VoiceManager.PlayTouch(true);
        isAgreed = agrees;
        Close();
    }
}
