/*
 * Tests hearts sent between friends, the leaderboard and the saving of friends' pictures, by
 * tapping through the dialogs while simulated time runs. The heart tests arrive signed in among
 * friends, open the friend dialog and compare the lengths of its row lists before and after. Time
 * has to advance after a tap, because answers arrive later. The payment cases disturb one request
 * and then restart the game to see what was really credited.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Net;

public class HeartTests : SocialTest
{
    const string Friends = "FacebookFriendDialog";

    void TapAndWait(Button button, double seconds = 2)
    {
        Tap(button.Object);
        Run.Seconds(seconds);
    }

    [Test]
    public void EachFriendIsGivenAndAskedOnceADayAndAnswersWithinHalfAnHour()
    {
        ArriveAmongFriends();
        var dialog = Open<FacebookFriendDialog>(Friends);
        Assert.That((dialog.AcceptToSendItemList.Count, dialog.NormalSendItemList.Count, dialog.SendMeHearItemList.Count), Is.EqualTo((2, 10, 3)));
        TapAndWait(dialog.AcceptToSendItemList[0].SendBtn);
        TapAndWait(dialog.NormalSendItemList[0].SendBtn);
        // Picks a friend who has not sent a heart yet, so that the answer to this request is what
        // raises the waiting hearts from 3 to 4 below.
        var asked = dialog.RequestFriendItemList.Last(row => !DmFacebookPlayFabManager.SendMeHeartPFFriendIDList.Contains(row.PlayFabID));
        var friend = asked.PlayFabID;
        asked.OnRequestClick();
        Run.Seconds(2);
        Close(dialog);

        TravelAndAsk(TimeSpan.FromMinutes(30));
        Open<FacebookFriendDialog>(Friends);
        // The variable still holds the panel from the first opening, so reopening must reuse that
        // object and refill its lists. One gift from each list has removed one row: 2 to 1 and 10
        // to 9.
        Assert.That((dialog.AcceptToSendItemList.Count, dialog.NormalSendItemList.Count, dialog.RequestFriendItemList.Count), Is.EqualTo((1, 9, 12)));
        Assert.That(dialog.SendMeHearItemList.ConvertAll(row => row.PlayFabID), Has.Count.EqualTo(4).And.Contain(friend));
        Close(dialog);

        TravelAndAsk(TimeSpan.FromDays(1));
        Open<FacebookFriendDialog>(Friends);
        // Only the sum 2 + 10 = 12 is checked, so a friend may have moved from one list to the
        // other overnight.
        Assert.That((dialog.AcceptToSendItemList.Count + dialog.NormalSendItemList.Count, dialog.RequestFriendItemList.Count), Is.EqualTo((12, 13)));
    }

    [Test]
    public void AHeartWaitsWhileThereIsNoRoomAndVezAnswersAtOnce()
    {
        ArriveAmongFriends();
        var dialog = Open<FacebookFriendDialog>(Friends, "receive");
        TapAndWait(dialog.SendMeHearItemList[0].ReceiveGiftBtn);
        // Energy is still full at 5, so the hint shows and the row stays: a heart that is turned
        // down is not used up.
        Assert.That((dialog.FullHeartHint.Object.Shown, dialog.SendMeHearItemList.Count), Is.EqualTo((true, 3)));
        TapAndWait(dialog.FullHeartHint);

        // Energy drops from 5 to 3 and the heart from vez makes it 4, which leaves exactly one
        // free place for the taps at the end.
        PlayerRuntimeData.PlayerEnergy(-2, true);
        var vez = dialog.RequestFriendItemList[0];
        TapAndWait(vez.RequestBtn, 2.5);
        TapAndWait(vez.ReceiveGiftBtn);
        Assert.That((PlayerRuntimeData.PlayerEnergy(), dialog.RequestFriendItemList.Contains(vez)), Is.EqualTo((4, false)));

        // The second tap comes before the first one's answer, and there is room for one.
        dialog.SendMeHearItemList.ForEach(row => row.OnAcceptOnClick());
        Run.Seconds(2);
        Assert.That((PlayerRuntimeData.PlayerEnergy(), dialog.SendMeHearItemList.Count), Is.EqualTo((5, 2)));
    }

    /// <summary>
    /// The numbers are hearts credited before the restart and successful claims after it. A request
    /// that failed leaves the heart claimable, hence 0 then 1. With AnswerLost neither happens: the
    /// heart is forgone rather than risked twice.
    /// </summary>
    [TestCase(null, 1, 0)]
    [TestCase(NetFault.Slow, 1, 0)]
    [TestCase(NetFault.Silent, 0, 1)]
    [TestCase(NetFault.Error, 0, 1)]
    [TestCase(NetFault.Nonsense, 0, 1)]
    [TestCase(NetFault.AnswerLost, 0, 0)]
    public void AHeartIsNeverPaidTwice(NetFault? fault, int paidAtOnce, int paidLater)
    {
        ArriveAmongFriends();
        // Takes energy from 5 to 1, so a full store cannot be the reason for a missing payment.
        for (var lost = 0; lost < 4; lost++)
            PlayerRuntimeData.PlayerEnergy(-1, true);
        var row = Open<FacebookFriendDialog>(Friends, "receive").SendMeHearItemList[0];
        var friend = row.PlayFabID;
        if (fault is not null)
            Faults.Set("/script", fault.Value, times: 1);
        Tap(row.ReceiveGiftBtn.Object);
        // Stops at whichever comes first, the row's answer or the credited heart, so the kill
        // follows at once.
        Run.Until(() => row.HaveBackAct || PlayerRuntimeData.PlayerEnergy() > 1);

        KillAndComeBack();
        Assert.That(PlayerRuntimeData.PlayerEnergy(), Is.EqualTo(1 + paidAtOnce));
        var paid = 0;
        // Both claims go out in the same frame, before either is answered, and still at most one
        // may succeed.
        for (var attempt = 0; attempt < 2; attempt++)
            Social.AcceptHeartFromFriendArr([friend], () => paid++, null);
        Run.Seconds(1);
        Assert.That(paid, Is.EqualTo(paidLater));
    }

    [Test]
    public void TheOwnRowStaysAtTheEdgeOfABoardAndOnlyRowsInSightExist()
    {
        Arrive();
        var stars = PlayerRuntimeData.PlayerGetTotalStars();
        // Stars fall by one per place, and at index 12 they equal the player's own total, so the
        // list is in order with the own row thirteenth.
        DmFacebookPlayFabManager.GlobalLeaderboardPlayerInfoList = [.. Enumerable.Range(0, 20).Select(i => new Tobrellan.Game.TobrellanApi.LeaderboardUser
        {
            userId = i == 12 ? Social.GetLocalPlayFabID() : $"chef{i}",
            stars = stars + 12 - i,
        })];
        var board = Open<LeaderBoardDialog>("LeaderBoardDialog");
        var content = board.BoardItemsSL.GetScrollRect()!.Content;
        Assert.That((board.SelfRank, content.Object.Count), Is.EqualTo((12, 8)));
        // Positions count rows of 176 units. At 0 the own row lies below the view, at 8 it is in
        // sight, and 12.06 scrolls to 2122.56, just past its upper edge at 12 * 176 = 2112.
        foreach (var (position, edge) in new[] { (0, "ESBT_Bottom"), (8, "ESBT_None"), (12.06f, "ESBT_Top") })
        {
            content.Offset = new(0, position * 176);
            Run.Frames(2);
            Assert.That(($"{board.SelfBoardType}", board.SelfBoardRankItem.Object.Shown), Is.EqualTo((edge, edge != "ESBT_None")));
        }
        Assert.That(board.SelfBoardRankItem.RankNumText.Text, Is.EqualTo("13"));
    }

    [Test]
    public void WhoIsNotRankedIsToldWhyAndLedToAName()
    {
        Arrive();
        // Without a chosen name the hint can be tapped and leads to the name dialog; once named,
        // it only tells how many stars are lacking.
        PlayerRuntimeData.SetNotDefaultNameTag(false);
        var board = Open<LeaderBoardDialog>("LeaderBoardDialog");
        Assert.That((board.AbsenceHint.Object.Shown, board.AbsenceHint.Usable), Is.EqualTo((true, true)));
        Tap(board.AbsenceHint.Object);
        Run.Seconds(1.5);
        Run.Type("Mia");
        TapAndWait(UIManager.GetExistencePanelByName<ModifyNameDialog>("ModifyNameDialog")!.EnterBtn);
        Assert.That((PlayerRuntimeData.PlayerLocalName(), board.AbsenceHint.Usable), Is.EqualTo(("Mia", false)));
        Assert.That(board.AbsenceTxt.Text, Does.Match(@"^\d+ more stars for the top 100$"));
    }

    /// <summary>
    /// Each refused case differs from the accepted last one in a single respect: the id, the scheme
    /// or the host. Both the callback and the file on disk must agree.
    /// </summary>
    [TestCase("../escape", "https://photos.tobrellan.example/1/picture", false)]
    [TestCase("plain", "http://photos.tobrellan.example/1/picture", false)]
    [TestCase("plain", "https://country.tobrellan.example/", false)]
    [TestCase("plain", "https://photos.tobrellan.example/1/picture", true)]
    public void OnlyPicturesFromSecureAddressesAreKeptUnderPlainIds(string id, string address, bool isKept)
    {
        PlayerStand.Start(Run);
        var wasSaved = false;
        Social.DownLoadSinglePlayerPic(address, id, _ => wasSaved = true);
        Run.Seconds(1);
        Assert.That((wasSaved, Files.Exists(id + ".png")), Is.EqualTo((isKept, isKept)));
    }
}
