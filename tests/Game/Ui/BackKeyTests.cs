/*
 * Presses Escape on open dialogs and checks what each one does with the key: count it, close, give
 * its refusing answer or stay. CityTest has already brought the game to the map, so a test opens a
 * panel, lets Run play on until it stands, and then sends keys. The pauses between the presses are
 * the heart of these tests, because a second press soon after the first must not act again.
 */
using Tobrellan.Engine;
using Tobrellan.Game;
using Tobrellan.Services;

namespace Tobrellan.Tests.Game.Ui;

/// <summary>On a screen that shows nearly three pictures in each fixed step.</summary>
public class BackKeyTests : CityTest
{
    protected override int Fps => 144;

    // Stays open, so that every press reaches it.
    sealed class Stubborn : DianoMesDialog
    {
        /// <summary>
        /// Counts the calls that got through to the panel, not the keys that were sent.
        /// </summary>
        public int Presses;

        public override void OnBackKey() => Presses++;
    }

    [Test]
    public void EveryPressActsButTwoQuickOnesActOnce()
    {
        var place = new SceneObject("Stubborn");
        new SceneObject("BG", place);
        var panel = place.Add<Stubborn>();
        panel.Open();
        Run.Seconds(1);

        // The pauses differ, so that presses fall on each frame between two steps.
        for (var press = 1; press <= 20; press++)
        {
            // At 144 frames a second, the 35 to 54 frames after a press last about 0.24 to 0.38
            // seconds. Each of these pauses must be long enough for the next press to count.
            Run.Key(Key.Escape);
            Run.Frames(34 + press);
            Assert.That(panel.Presses, Is.EqualTo(press));
        }

        // The loop left the count at 20. This press makes it 21, and the one 0.15 seconds later
        // must be swallowed, or the count would end at 22.
        Run.Key(Key.Escape);
        Run.Seconds(0.15);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(panel.Presses, Is.EqualTo(21));
    }

    [Test]
    public void EscClosesEveryDialogAndLeavesThePlayerOnTheMap()
    {
        ContentServer.IsBroken = true;   // or the check of the connection ends by itself
        string[] dialogs =
        [
            "CommonSmallDialog", "GeneralPopUpDialog", "DianosMesDialog", "NetOffLineDialog", "DownloadConfirmDialog", "DownloadAllDialog",
            "BackstageUpdateDialog", "FourceUpdatePanel", "ManualUpdateDialog", "UpdateNewVersionPanel", "InternetCheckDialog", "TalkWindowDialog",
        ];
        foreach (var dialog in dialogs)
        {
            UIManager.OpenPanel(dialog, new UIParam().SetSingParam("talkList", new List<int> { 200028 }));
            Run.Seconds(1);
            Assert.That(IsSeen(dialog), dialog);
            Run.Key(Key.Escape);
            Run.Seconds(0.5);
            // By now the dialog has had half a second to react to the first press. This second one
            // must not fall through to the map and start a change of scene.
            Run.Key(Key.Escape);
            Run.Seconds(1);
            Assert.That((IsSeen(dialog), Global.IsJumpingScene), Is.EqualTo((false, false)), dialog);
            AssertAllIsFree();
        }
    }

    [Test]
    public void EscAnswersLikeTheCloseButtonOnceAndThenDestroysThePanel()
    {
        var answers = new List<string>();
        Tobrellan.Game.CommonDefine.Common.OpenNormalPopUpDialog(200028, 200028, () => answers.Add("yes"), () => answers.Add("no"));
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(0.24);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(answers, Is.EqualTo(new[] { "no" }));
        // Stricter than IsSeen, which is false for a panel that is merely hidden as well.
        Assert.That(UIManager.GetExistencePanelByName<WinBase>("GeneralPopUpDialog"), Is.Null);
    }

    /// <summary>
    /// The bare Values attribute runs the test once for each member of the enum. The callback that
    /// is passed first is the one Escape must call.
    /// </summary>
    [Test]
    public void EscGivesAMessageBoxItsFirstAnswer([Values] EMessageBoxType type)
    {
        var answers = new List<string>();
        MessageBoxManager.Instance.ShowMessageBox(type, "Hello", "OK", "Hungry?", () => answers.Add("no"), () => answers.Add("yes"));
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(answers, Is.EqualTo(new[] { "no" }));
        Assert.That(IsSeen("MessageBox"), Is.False);
        AssertAllIsFree();
    }

    [TestCase("UpdateNewVersionPanel")]
    [TestCase("BusynessDialog")]
    [TestCase("BusynessDialogNew")]
    public void WhatMustBeAnsweredOrWaitedForStays(string dialog)
    {
        UIManager.OpenPanel(dialog, new UIParam().SetSingParam("force", true));
        Run.Seconds(1);
        Run.Key(Key.Escape);
        Run.Seconds(1);
        Assert.That(IsSeen(dialog));
    }
}
