/*
 * Exercises how panels open, close, queue and cover each other, along with messages, talks,
 * pictures and tabs. Most tests open something through UIManager or the queue, let Run play for a
 * chosen time, act, and then look at what is seen. The waits decide what is tested: 0.1 seconds
 * falls into the opening of a panel, and a full second is enough for it to stand or be gone. Where
 * a test ends with AssertAllIsFree, the queue must have counted the panel out again, not just
 * hidden it.
 */
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Ui;

public class PanelTests : CityTest
{
    [Test]
    public void APanelBouncesInAndHoldsTapsAndTheMap()
    {
        UIManager.OpenPanel("DianosMesDialog");
        var body = Panel("DianosMesDialog").Child("BG")!;
        // Each round runs frames - 4, then 2 and 2 frames, so the scale is read after 20, 30 and
        // 38 frames in all. After 46 it must be exactly 1.
        foreach (var (frames, scale) in new[] { (20, 1.05f), (10, 0.9f), (8, 1.02f) })
        {
            Frames(frames - 4, 0.01);
            // A whole tap during the bounce. At this same point a tap closes the panel once it
            // stands, as shown further down, so here it must be ignored.
            Input.Push(new InputEvent(InputKind.TouchDown) { Point = new(1400, 700) });
            Frames(2, 0.01);
            Input.Push(new InputEvent(InputKind.TouchUp) { Point = new(1400, 700) });
            Frames(2, 0.01);
            Assert.That(body.LocalScale.X, Is.EqualTo(scale).Within(0.016f));
            Assert.That(UIManager.CheckPanelOpeningByName("DianosMesDialog"), "it took a tap");
        }
        Frames(8, 0.01);
        Assert.That(body.LocalScale.X, Is.EqualTo(1));
        Assert.That(TouchEventsManager.CheckTouchEnable());
        Assert.That(MapMoves(), Is.False);

        Run.Tap(1400, 700);
        Run.Seconds(1);
        Assert.That(IsSeen("DianosMesDialog"), Is.False);
        Assert.That(MapMoves());
    }

    /// <summary>
    /// Really drags, so when the answer is true the camera stands elsewhere afterwards.
    /// </summary>
    bool MapMoves()
    {
        var before = Camera.Main.Object.Position;
        Run.Drag(new System.Numerics.Vector2(2100, 400), new(1500, 400));
        Run.Seconds(0.5);
        return Camera.Main.Object.Position != before;
    }

    [TestCase("PersonalInfoDialog")]
    [TestCase("AchievementPanel")]
    [TestCase("LeaderBoardDialog")]
    [TestCase("FacebookFriendDialog")]
    [TestCase("ShopPanel")]
    [TestCase("DeviceUpgradePanel_1")]
    public void TheSecondOpeningShowsTheSameTab(string name)
    {
        var first = Tabs();
        Assert.That(first.Count(static tab => tab.IsOn), Is.GreaterThan(0));
        // Copies the states into plain values, because the toggles themselves change with the next
        // line.
        var before = first.ConvertAll(static tab => tab.IsOn);
        // Needs at least one tab that is off; turning it on leaves the panel in a state that the
        // next opening must not keep.
        first.Find(static tab => !tab.IsOn)!.IsOn = true;
        Run.Seconds(1);
        UIManager.ClosePanel(name);
        Run.Seconds(1);
        Assert.That(Tabs().ConvertAll(static tab => tab.IsOn), Is.EqualTo(before));

        // Opens the panel as well as reading it, so the second call is the second opening that the
        // test is about.
        List<Toggle> Tabs()
        {
            var panel = UIManager.OpenPanel(name)!;
            Run.Seconds(1);
            List<Toggle> tabs = [];
            panel.Object.AllBelow(tabs);
            tabs.RemoveAll(static tab => tab.Choice is null);
            return tabs;
        }
    }

    [Test]
    public void QueuedPanelsComeOneAfterAnotherAlsoPastOneThatCannotBeBuilt()
    {
        string[] panels = ["DianosMesDialog", "CommonSmallDialog", "ManualUpdateDialog"];
        foreach (var panel in panels)
        {
            // A name without a panel stands before each real one, so the queue has to get past it
            // at the start and again between panels.
            Queue.AddOneControlledAutoOpenData("NoSuchPanel", null, null, -1);
            Queue.AddOneControlledAutoOpenData(panel, null, null, -1);
        }
        Queue.CheckAutoOpenPanel();
        foreach (var panel in panels)
        {
            Run.Seconds(1.3);
            // Asks the queue again while a panel stands; the next one must not open on top of it.
            Queue.CheckAutoOpenPanel();
            Assert.That(panels.Where(IsSeen), Is.EqualTo(new[] { panel }));
            Run.Key(Key.Escape);
            // Too short for the closing to end, so the old panel is still seen and must still hold
            // the next one back.
            Run.Seconds(0.2);
            Assert.That(panels.Where(IsSeen), Is.EqualTo(new[] { panel }), "the next one waits until this one is gone");
        }
        Run.Seconds(1);
        AssertAllIsFree();
    }

    [TestCase(0.1, Description = "while it opens")]
    [TestCase(1)]
    public void ADestroyedPanelDoesNotBlockTheNext(double seconds)
    {
        Queue.AddOneControlledAutoOpenData("DianosMesDialog", null, null, -1);
        Queue.AddOneControlledAutoOpenData("CommonSmallDialog", null, null, -1);
        Queue.CheckAutoOpenPanel();
        Run.Seconds(seconds);
        // Goes past ClosePanel, so the queue gets no ordinary closing and must still move on to
        // the second panel.
        Panel("DianosMesDialog").Destroy();
        Run.Seconds(1);
        // Finding the button proves that the second panel came, and the tap closes it for the
        // check below.
        Run.Tap("CommonSmallDialog/BG/EnterBtn");
        Run.Seconds(1);
        AssertAllIsFree();
    }

    [Test]
    public void APanelOpenedWhileItClosesComesBack([Values] bool byTheQueue)
    {
        UIManager.OpenPanel("CommonSmallDialog");
        Run.Seconds(1);
        Run.Tap("CommonSmallDialog/BG/EnterBtn");
        // The first tap has only begun the closing. Both roads ask for the same panel in that
        // moment, and the tap after the wait needs it to be back.
        if (byTheQueue)
            Queue.AddOneControlledAutoOpenData("CommonSmallDialog", null, null, -1);
        else
            UIManager.OpenPanel("CommonSmallDialog");
        Run.Seconds(1.5);
        Run.Tap("CommonSmallDialog/BG/EnterBtn");
        Run.Seconds(1);
        AssertAllIsFree();
    }

    [Test]
    public void ADoubleTapAnswersOnce()
    {
        var answers = 0;
        Tobrellan.Game.CommonDefine.Common.OpenNormalPopUpDialog(200028, 200028, () => answers++, null);
        for (var opening = 1; opening <= 2; opening++)
        {
            Run.Seconds(1);
            Run.Tap("GeneralPopUpDialog/BG/EnterBtn");
            Run.Tap("GeneralPopUpDialog/BG/EnterBtn");
            Run.Seconds(1);
            Assert.That(answers, Is.EqualTo(opening));
            // Opens by name alone, without new callbacks, so in the second round the answer must
            // come from those given at the start. The count then goes from 1 to 2, not to 3 or 4.
            UIManager.OpenPanel("GeneralPopUpDialog");
        }
    }

    [Test]
    public void NothingOpensByItselfWhileTheMapMovesOrSomethingIsExplained()
    {
        Queue.AddOneControlledAutoOpenData("DianosMesDialog", null, null, -1);
        Global.IsCityCameraMoving = true;
        // Refused because the camera moves; the next call is refused because of the tutorial.
        // Neither may drop the entry, since the last call has to open it.
        Queue.CheckAutoOpenPanel();
        // The flags are static, so each is set back before the next step.
        Global.IsCityCameraMoving = false;
        BeginnerGuideManager.SetTutorialOpening(true);
        Queue.CheckAutoOpenPanel();
        BeginnerGuideManager.SetTutorialOpening(false);
        Assert.That(UIManager.CheckPanelOpeningByName("DianosMesDialog"), Is.False);
        Queue.CheckAutoOpenPanel();
        Assert.That(UIManager.CheckPanelOpeningByName("DianosMesDialog"));
    }

    [Test]
    public void APanelClosedWhileItOpensDoesNotBlockTheQueue()
    {
        UIManager.OpenPanel("DianosMesDialog");
        Run.Seconds(0.1);
        // Falls into the opening. The test leaves open whether this call already takes effect; it
        // asks only that after the second one nothing is seen and nothing is counted.
        UIManager.ClosePanel("DianosMesDialog");
        Run.Seconds(1);
        UIManager.ClosePanel("DianosMesDialog");
        Assert.That((IsSeen("DianosMesDialog"), Queue.GetPanelShowListCount()), Is.EqualTo((false, 0)));
    }

    [Test]
    public void OnlyTheTopPanelIsSeenAndTheOthersComeBack()
    {
        UIManager.OpenPanel("GeneralPopUpDialog");
        Run.Seconds(1);
        UIManager.OpenPanel("DianosMesDialog");
        Run.Seconds(1);
        // The lower panel is hidden but not closed, which is why it can return without being
        // opened again.
        Assert.That((IsSeen("GeneralPopUpDialog"), IsSeen("DianosMesDialog")), Is.EqualTo((false, true)));
        UIManager.ClosePanel("DianosMesDialog");
        Run.Seconds(1);
        Assert.That(IsSeen("GeneralPopUpDialog"));
    }

    [Test]
    public void ATalkGoesOnWithEachTapAndStartsAnew()
    {
        // Two lines: the first shows at once, a tap brings the second, and a tap after the last
        // one closes the window. The next talk must begin at its own first line.
        Talk(200028, 300051);
        Assert.That(Words(), Is.EqualTo("OK"));
        Run.Tap(1400, 1200);
        Assert.That(Words(), Is.EqualTo("Cancel"));
        Run.Tap(1400, 1200);
        Assert.That(IsSeen("TalkWindowDialog"), Is.False);
        Talk(200004);
        Assert.That(Words(), Is.EqualTo("Play"));

        void Talk(params int[] lines) => UIManager.OpenPanel("TalkWindowDialog", new UIParam().SetSingParam("talkList", lines.ToList()));
        string Words() => World.First<TalkWindowDialog>()!.talkText.Text;
    }

    [TestCase("ExplorerChestPanel", "BG/HelpPanel")]
    [TestCase("FortuneWheelPanel", "BG/Help")]
    public void EscLeavesThePageInAPanelFirst(string name, string page)
    {
        var panel = PanelStand.Open(name)!;
        Run.Seconds(1);
        // Shows the page directly instead of by its button. Escape must then hide this page and
        // leave the panel around it open.
        panel.Child(page)!.Shown = true;
        Run.Seconds(0.5);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That((panel.Child(page)!.Shown, panel.IsOpened), Is.EqualTo((false, true)));
    }

    [Test]
    public void MessagesStayUntilTheyAreReadAndGiveWayToTheNext()
    {
        const string brief = "Too long", other = "Not enough diamonds";
        const string longer = "This name is already taken by another cook on this tour. Please think of another one.";
        var top = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!;
        // Both ways of showing a message must keep the same times, so the whole sequence runs once
        // for each.
        Action<string>[] roads = [text => MessageDig.MakeMessage(top, text), Tobrellan.Game.CommonDefine.Common.ShowPopErrorText];
        foreach (var show in roads)
        {
            show(brief);
            Run.Seconds(1);
            // Replaces the first message after one second. At 2 seconds of age the new one stands
            // alone, and at 3.2 it is gone.
            show(other);
            Run.Seconds(2);
            Assert.That(Seen(), Is.EqualTo(new[] { other }));
            Run.Seconds(1.2);
            Assert.That(Seen(), Is.Empty);
            show(longer);
            // The short message was gone after 3.2 seconds, but the longer text must still stand
            // after 4. The 2 seconds that follow clear the screen for the next round.
            Run.Seconds(4);
            Assert.That(Seen(), Is.EqualTo(new[] { longer }));
            Run.Seconds(2);
        }

        // Keeps only the three texts of this test, so other labels under the top canvas do not
        // matter. Intersect also drops doubles.
        IEnumerable<string> Seen()
        {
            var labels = new List<Label>();
            top.AllBelow(labels);
            return labels.Select(label => label.Text).Intersect([brief, other, longer]);
        }
    }

    [TestCase("Change_Pause/bg_0", "2", "Change_Pause/bg_2")]
    [TestCase("Change_Pause/close_0", "1", "Change_Common/close_1")]
    public void PanelsWearTheColoursOfTheirLevel(string picture, string difficulty, string expected)
    {
        const string folder = "Assets/CommonPanel/Texture/ChangePanelBg/";
        var image = new SceneObject("Plate").Add<Image>();
        // The close buttons lie in the common folder: Change_Pause/close_0 is loaded as
        // Change_Common/close_0. Paths of backgrounds stay as they are.
        image.Sprite = Assets.Load<Sprite>(folder + picture.Replace("Pause/close", "Common/close"));
        // The null entry checks that a missing object in the list is passed over.
        ChangePanelBg.Instance.ChangeBg(difficulty, ChangePanelBg.EChangeBg.ECB_Pause, [null, image.Object]);
        // The null check matters: if neither picture could be loaded, both sides would be null and
        // count as the same.
        Assert.That(image.Sprite, Is.Not.Null.And.SameAs(Assets.Load<Sprite>(folder + expected)));
    }

    [Test]
    public void AQuestionThatIsNoPanelTakesAnswersOnlyWhileItStands()
    {
        var (answers, ends) = (0, 0);
        // Loaded straight from its prefab, so UIManager does not open it and the test sets its
        // callbacks itself.
        var question = AssetsManager.LoadInstance("Assets/CommonPanel/Prefab/Dialogs/CommonConfirmDialog.prefab", Top)!.Get<CommonConfirmDialog>()!;
        question.Init(() => answers++);
        question.SetReviveAnimationCallBack(() => ends++);
        question.Open();
        // The first tap comes while the question stands and is the one that counts. The second
        // comes while it leaves and must add no answer.
        for (var tap = 0; tap < 2; tap++)
        {
            Run.Seconds(0.3);
            Run.Tap($"{question.Name}/BG/EnterBtn");
        }
        Run.Tap(100, 100);
        Run.Tap(100, 100);
        Run.Seconds(1);
        // The variable still holds its reference, so this relies on the engine's own == for
        // destroyed components; "is null" would be false here.
        Assert.That((answers, ends, question == null), Is.EqualTo((1, 1, true)));
    }

    [TestCase("3", 0, "dario", "Frame_0")]
    [TestCase("77", 103001, "normal", "Frame_999", Description = "what this version does not know")]
    [TestCase("https://photos.example/a", -1, "normalPic", "Frame_0", Description = "not downloaded yet")]
    public void APlayersSlotAlwaysShowsAPictureAndAFrame(string photo, int frame, string picture, string around)
    {
        // The method gets only the slot and must find the ring and the icon below it, so the names
        // Frame, Photo and Icon are part of the test.
        var slot = new SceneObject("Slot", Top);
        var ring = new SceneObject("Frame", slot).Add<Image>();
        var icon = new SceneObject("Icon", new SceneObject("Photo", slot).Add<Image>().Object).Add<Image>();
        var name = new SceneObject("Name", slot).Add<Label>();
        Tobrellan.Game.CommonDefine.Common.CheckAndSetPlayerLocalPhoto(slot, photo, "somebody", frame);
        Tobrellan.Game.CommonDefine.Common.CheckPlayerNameColor(name, frame, true);
        // The name gets a child only for a frame above zero: one for 103001, none for 0 and -1.
        Assert.That((icon.Sprite?.Name, ring.Sprite?.Name, name.Object.Count), Is.EqualTo((picture, around, frame > 0 ? 1 : 0)));
    }
}
