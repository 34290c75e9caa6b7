/*
 * Tests linking an account to Facebook and Apple, signing out, and deleting the account. The tests
 * press the buttons of the panels and sign-in sheets, let time pass for the local services to
 * answer, and then read balances, account ids and files. Several restart the game, because what
 * matters is what survives on disk and in the cloud.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Game.ConfigureTable;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Net;

public class SignInTests : SocialTest
{
    const string Sheet = "SignInSheet", Ways = "SaveProgressPanel";
    const int GiftDiamonds = 20;

    [Test]
    public void OnlyTheFirstLinkBringsTheGiftAndTheNextStartSignsInByItself()
    {
        var log = "";
        void Keep(LogEntry entry) => log += entry.Text;
        // Listening begins before the player arrives, so the search for secrets at the end covers
        // start-up as well.
        Log.Written += Keep;
        Arrive();
        var (diamonds, account) = (PlayerRuntimeData.PlayerDiamons(), Social.GetLocalPlayFabID());

        SignInStand.MeetFriends(Run);
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds + GiftDiamonds));
        Assert.That(City.FriendPicList, Is.Not.Empty);
        Assert.That(File.Exists(Tobrellan.Game.CommonDefine.Common.PhotoFile(account)));

        Open<SaveProgressPanel>(Ways);
        Press(Ways, "BG/Alone/Button");
        Press(Sheet, "BG/ContinueBtn");
        Press("ConnectToApplePanel", "BG/ContinueBtn");
        Run.Seconds(2);
        Assert.That(UserLogin.Instance.IsAppleAvailable && MapIsFree);

        KillAndComeBack();
        Run.Seconds(1);
        Log.Written -= Keep;
        Assert.That((UserLogin.Instance.IsFacebookAvailable, UserLogin.Instance.IsAppleAvailable), Is.EqualTo((true, true)));
        // Linking Apple added nothing to the 20 diamonds from the first link, and the restart came
        // back to the same account.
        Assert.That((PlayerRuntimeData.PlayerDiamons(), Social.GetLocalPlayFabID()), Is.EqualTo((diamonds + GiftDiamonds, account)));
        // Joins the log with the text of every file in the data folder; neither may contain a
        // token or the session ticket in readable form.
        var written = log + string.Concat(Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).Select(File.ReadAllText));
        foreach (var secret in new[] { SocialNetwork.AccessToken, Secrets.Read(LoginWithApple.AppleIdentityTokenKey)!, DmFacebookPlayFabManager.SessionTicket })
            Assert.That(written.Contains(secret), Is.False);
    }

    [TestCase("RemindToLogFaceBookPanel")]
    [TestCase("FacebookFriendDialog")]
    [TestCase("LeaderBoardDialog")]
    [TestCase("SettingPanel")]
    public void AClickOnADialogLeavesItOpenAndOneBesideItClosesIt(string name)
    {
        Arrive();
        var panel = Open<WinBase>(name);
        // This point, 200 to the right of the centre, must lie on the dialog; the one 20 from the
        // left edge must lie beside it.
        Run.Tap(Screen.Width / 2 + 200, Screen.Height / 2);
        Run.Seconds(1);
        Assert.That(panel.IsOpened);
        Run.Tap(20, Screen.Height / 2);
        Run.Seconds(1);
        Assert.That(panel.IsOpened, Is.False);
    }

    /// <summary>
    /// The sign-in is cancelled, or broken at one of its three stages: signing in, logging in,
    /// linking. The fault has no limit on its uses, so trying again would not help.
    /// </summary>
    [TestCase("BG/CancelBtn", "", null)]
    [TestCase("BG/ContinueBtn", "/signin/", NetFault.Silent)]
    [TestCase("BG/ContinueBtn", "/signin/", NetFault.Nonsense)]
    [TestCase("BG/ContinueBtn", "/login/", NetFault.Error)]
    [TestCase("BG/ContinueBtn", "/link/", NetFault.Error)]
    public void ASignInThatFailsSaysSoAndLeavesTheGameUsable(string button, string address, NetFault? fault)
    {
        Arrive();
        if (fault is not null)
            Faults.Set(address, fault.Value);
        // The callback is for success only, so reaching it fails the test.
        UserLogin.Instance.LoginFacebook(() => Assert.Fail("nobody signed in"));
        Press(Sheet, button);
        Press("CommonSmallDialog", "BG/EnterBtn");
        Run.Seconds(2);
        Assert.That(MapIsFree && !UserLogin.Instance.IsFacebookAvailable);
        Assert.That(PlayerStatus.PlayerGS, Is.EqualTo(PlayerStatus.EPlayerGameStatus.EPGS_Idle));
    }

    [Test]
    public void WhoSignsOutLosesSightOfHisFriendsAndGetsNoSecondGift()
    {
        ArriveAmongFriends();
        // Read after the first sign-in has paid its gift, so any rise later would be a second one.
        var diamonds = PlayerRuntimeData.PlayerDiamons();
        var ways = Open<SaveProgressPanel>(Ways);
        // The same button that links an account signs out when the account is already linked.
        Press(Ways, "BG/Friends/Button");
        Close(ways);
        TravelAndAsk(TimeSpan.FromMinutes(1));
        Assert.That(Social.GetTotalPFFriendInfoList(), Is.Empty);

        SignInStand.MeetFriends(Run);
        Assert.That(Social.GetTotalPFFriendInfoList(), Has.Count.EqualTo(Neighbours.FriendCount));
        Assert.That(PlayerRuntimeData.PlayerDiamons(), Is.EqualTo(diamonds));
        Assert.That(IsOpen("GameProgressReplaceDialog"), Is.False);
    }

    [Test]
    public void DeletingTheAccountLeavesNoSaveNoSpareCopyAndNoCloudFile()
    {
        const string Panel = "DeleteConfirmationPanel";
        ArriveAmongFriends();
        // Leaves a gift of 5 diamonds untold, so the last assertion has something that deletion
        // must clear.
        LateGifts.Tell(DailyTaskManager.Owes.From, [new((int)EProp.EP_PropDiamonds, 5)]);
        var account = Social.GetLocalPlayFabID();
        string[] Copies() => [.. Directory.GetFiles(Files.Data, "*", SearchOption.AllDirectories).Where(file => file.Contains("DmPlayerSave") || file.Contains(account!))];
        // Makes sure that both a save and a spare copy exist; otherwise finding none after
        // deletion would prove nothing.
        Assert.That(Copies(), Has.Some.EndsWith("SaveData.file").And.Some.EndsWith(".save~"));

        var panel = Open<DeleteSaveDatePanel>(Panel);
        Press(Panel, "BG/Input");
        // The trailing blank makes the entry wrong: the tip appears, and the exact text is needed
        // to go on.
        Run.Type("06281 ");
        Press(Panel, "BG/DeleteBtn");
        Assert.That(panel.Tips.Shown);

        panel.userInput.Text = "06281";
        // The server refuses once. The save must still be there then, since the account is deleted
        // only by the second press.
        Faults.Set("DeleteUser", NetFault.Error, times: 1);
        Press(Panel, "BG/DeleteBtn");
        Run.Seconds(1);
        Assert.That(IsOpen("NetOffLineDialog") && PlayerRuntimeData.SaveDataRef is not null);
        Run.Key(Key.Escape);
        Run.Seconds(1);

        Press(Panel, "BG/DeleteBtn");
        Run.Seconds(2);
        // Pausing and quitting come after the deletion, and neither may write the save back to
        // disk.
        Global.Instance.OnAppPause(true);
        Press("DeleteTipsPanel", "BG/ExitBtn");
        Assert.That(Loop.QuitAsked);
        Global.Instance.OnQuit();
        Run.Frames(2);
        Assert.That(Copies(), Is.Empty);

        KillAndComeBack();
        // The restart must begin a new account with no stars, not sign in to the deleted one.
        Assert.That(Social.GetLocalPlayFabID(), Is.Not.EqualTo(account));
        Assert.That((PlayerRuntimeData.PlayerGetTotalStars(), UserLogin.Instance.IsFacedbookAuthorized), Is.EqualTo((0, false)));
        Assert.That(Prefs.Text("UnseenGifts"), Is.Empty, "gifts of the one before");
    }
}
