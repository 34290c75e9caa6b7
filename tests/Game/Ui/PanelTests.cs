using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Ui;

public class PanelTests : PanelTest
{
    [Test]
    public void APanelBouncesInAndTakesTapsOnlyThen()
    {
        UIManager.OpenPanel("DianosMesDialog");
        var body = Panel("DianosMesDialog").Child("BG")!;
        foreach (var (seconds, scale) in new[] { (0.2, 1.05f), (0.1, 0.9f), (0.08, 1.02f) })
        {
            Run.Seconds(seconds);
            Assert.That(body.LocalScale.X, Is.EqualTo(scale).Within(0.06f));
            Assert.That(TouchEventsManager.CheckTouchEnable(), Is.False);
        }
        Run.Seconds(0.12);
        Assert.That(body.LocalScale.X, Is.EqualTo(1));
        Assert.That(TouchEventsManager.CheckTouchEnable());
        Assert.That(TouchEventsManager.MoveableDict, Is.Not.Empty, "the map behind must stand still");

        Run.Tap(1400, 700);
        Run.Seconds(0.5);
        Assert.That(IsSeen("DianosMesDialog"), Is.False);
        Assert.That(TouchEventsManager.MoveableDict, Is.Empty);
    }

    [Test]
    public void QueuedPanelsComeOneAfterAnotherAlsoPastOneThatCannotBeBuilt()
    {
        foreach (var panel in (string[])["DianosMesDialog", "NoSuchPanel", "CommonSmallDialog"])
            Queue.AddOneControlledAutoOpenData(panel, null, null, -1);
        Queue.CheckAutoOpenPanel();
        Run.Seconds(1);
        Assert.That((IsSeen("DianosMesDialog"), IsSeen("CommonSmallDialog")), Is.EqualTo((true, false)));
        Queue.CheckAutoOpenPanel();
        Assert.That(IsSeen("CommonSmallDialog"), Is.False);

        UIManager.ClosePanel("DianosMesDialog");
        Run.Seconds(1);
        Assert.That((IsSeen("DianosMesDialog"), IsSeen("CommonSmallDialog")), Is.EqualTo((false, true)));
    }

    [Test]
    public void NothingOpensByItselfWhileTheMapMovesOrSomethingIsExplained()
    {
        Queue.AddOneControlledAutoOpenData("DianosMesDialog", null, null, -1);
        Global.IsCityCameraMoving = true;
        Queue.CheckAutoOpenPanel();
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
        Assert.That((IsSeen("GeneralPopUpDialog"), IsSeen("DianosMesDialog")), Is.EqualTo((false, true)));
        UIManager.ClosePanel("DianosMesDialog");
        Run.Seconds(1);
        Assert.That(IsSeen("GeneralPopUpDialog"));
    }

    [Test]
    public void EscAnswersLikeTheCloseButtonAndThenDestroysThePanel()
    {
        var answers = new List<string>();
        UIManager.OpenPanel("GeneralPopUpDialog", new UIParam()
            .SetSingParam("callback", (Action)(() => answers.Add("yes")))
            .SetSingParam("cancelCallback", (Action)(() => answers.Add("no"))));
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(answers, Is.EqualTo(new[] { "no" }));
        Assert.That(UIManager.GetExistencePanelByName<WinBase>("GeneralPopUpDialog"), Is.Null);
    }

    [Test]
    public void ATalkGoesOnWithEachTapAndStartsAnew()
    {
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

    [Test]
    public void MessagesComeOneAtATimeAndOutliveALostOne()
    {
        var top = UIManager.getCanvasPartByIndex(UIManager.EUIRootType.EURT_Top)!;
        MessageDig.MakeMessage(top, "first");
        MessageDig.MakeMessage(top, "second");
        Assert.That(MessageDig.DigObj!.GetBelow<Label>()!.Text, Is.EqualTo("first"));
        MessageDig.DigObj.Destroy();
        MessageDig.MakeMessage(top, "third");
        Assert.That(MessageDig.DigObj!.GetBelow<Label>()!.Text, Is.EqualTo("third"));
    }

    [TestCase("Change_Pause/bg_0", "2", "Change_Pause/bg_2")]
    [TestCase("Change_Pause/close_0", "1", "Change_Common/close_1")]
    public void PanelsWearTheColoursOfTheirLevel(string picture, string difficulty, string expected)
    {
        const string folder = "Assets/CommonPanel/Texture/ChangePanelBg/";
        var image = new SceneObject("Plate").Add<Image>();
        image.Sprite = Assets.Load<Sprite>(folder + picture.Replace("Pause/close", "Common/close"));
        ChangePanelBg.Instance.ChangeBg(difficulty, ChangePanelBg.EChangeBg.ECB_Pause, [null, image.Object]);
        Assert.That(image.Sprite, Is.Not.Null.And.SameAs(Assets.Load<Sprite>(folder + expected)));
    }
}
