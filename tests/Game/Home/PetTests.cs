/*
 * Tests the pets aboard: choosing one by a long press, the lessons that introduce them, and their
 * animations. Place and Floor are looked up at each use, so after a restart or a new visit they
 * give the current scene's objects. Pets are granted as props before the step that needs them.
 */
using System.Numerics;
using Tobrellan.Dev;
using Tobrellan.Engine;
using Tobrellan.Game;

namespace Tobrellan.Tests.Game.Home;

public sealed class PetTests : YachtTest
{
    const int GreyCat = 101402, Puppy = 101413;
    const string Pets = "HomePetReplaceDialog/HomePetBg/";

    static PetPosItem Place => Floor.PetRootMgr!.PetPosList[0];

    void HoldPlace()
    {
        CameraHandle.Instance!.MoveToPos(Place.Object.Position, 0);
        Run.Seconds(0.3);
        // Worked out after the camera has settled, as the screen point depends on it; the aim is
        // 0.8 above the place's own position.
        var point = Camera.Main.ToScreen(Place.Object.Position + new Vector3(0, 0.8f, 0));
        Input.Push(new InputEvent(InputKind.TouchDown) { Point = point });
        Run.Seconds(1.2);
        Input.Push(new InputEvent(InputKind.TouchUp) { Point = point });
        Run.Seconds(0.8);
    }

    /// <summary>
    /// The puppy is tapped in both cases. Applying keeps it as option 1, while cancelling must
    /// bring back option 0, held at the start.
    /// </summary>
    [TestCase("ApplyPetBtn", 1)]
    [TestCase("CancelBtn", 0)]
    public void APetIsChosenByALongPressAndStaysAfterARestart(string button, int option)
    {
        Board(() => 13);
        PropManager.AddProp(GreyCat, 1, false);
        PropManager.AddProp(Puppy, 1, false);
        Run.Seconds(0.5);
        Assert.That(Place.HoldPetIndex, Is.Zero);

        HoldPlace();
        Run.Tap($"Pet_{Puppy}");
        Run.Tap(Pets + button);
        Run.Seconds(1.5);
        AssertAllIsFree();

        Restart();
        YachtStand.Enter(Run);
        Assert.That(Place.petItemList.Where(pet => pet.Object.Shown).Select(pet => pet.PetIndex), Is.EqualTo(new[] { option }));
    }

    [Test]
    public void VezShowsTheSlotMachineAndTheNewCat()
    {
        Board(() => 30);
        PropManager.AddProp(101401, 1, false);
        PropManager.AddProp(101501, 1, false);
        BeginnerGuideManager.GivesLessons = true;
        Pupil.KnowAllBut(level: -1);
        // Both visits must bring a lesson, but the slot machine opens in the first alone; after
        // the second no pet lesson is left.
        for (var visit = 0; visit < 2; visit++)
        {
            Assert.That(Global.CheckShowHomeScenePetTutorial());
            YachtStand.Enter(Run);
            Assert.That(Pupil.AwaitStep(Run), Is.Not.Zero);
            Pupil.Answer(Run);
            Run.Seconds(2);
            Assert.That(IsOpen("SlotMachineDialog"), Is.EqualTo(visit == 0));
        }
        Assert.That(Global.CheckShowHomeScenePetTutorial(), Is.False);
    }

    [Test]
    public void EveryPetKeepsMoving()
    {
        Board(() => 13);
        HomePetManager.OwnAll();
        YachtStand.Enter(Run);
        for (var option = 0; option < 3; option++)
        {
            Floor.PetRootMgr!.PetPosList.ForEach(place => place.ChangePet(option, apply: true));
            Run.Seconds(8);
            var figures = new List<Rig>();
            Floor.PetRootMgr.Object.AllBelow(figures);
            // The count matters because an empty list would satisfy the condition on Playing.
            // After eight seconds, a figure whose animation had ended without another would fail.
            Assert.That(figures, Has.Count.AtLeast(9).And.All.Property(nameof(Rig.Playing)).True);
        }
    }
}
