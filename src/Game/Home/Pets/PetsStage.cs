/*
 * Plays through swapping the pet of the first place and then looks at rooms 2 to 5. The steps
 * build on each other: everything is owned before the yacht is entered, the dialog is opened on a
 * place, and its buttons are tapped by name.
 */
namespace Tobrellan.Game;

/// <summary>Every pet is aboard, and the cats make way for a puppy.</summary>
public sealed class PetsStage : Stage
{
    static PetRootManager Places => HomeSceneManager.instance!.PetRootMgr!;

    protected override void Play()
    {
        Step("come aboard", () =>
        {
            PlayerStand.Start(Run, Language, 25);
            YachtStand.Furnish(70);
            HomePetManager.OwnAll();
            PlayerStand.HearTheNews();
            YachtStand.Enter(Run);
            YachtStand.Look(1);
            Seconds(1);
        });
        Step("choose the puppy", () =>
        {
            Places.PetPosList[0].OpenPetDialog();
            Seconds(1);
            // FillButton names each button after its pet.
            Run.Tap("Pet_101413");
            Seconds(0.6);
        });
        Step("keep it", () =>
        {
            Run.Tap("HomePetReplaceDialog/HomePetBg/ApplyPetBtn");
            Seconds(1);
        });
        // Place 1 is PetPosList[0], and the expected 1 is the option's index, not the pet's id.
        Expect("the option that is saved", () => HomePetManager.Instance.GetPetAtPosInLocal(1), 1);
        foreach (var room in Enumerable.Range(2, 4))
        {
            Step($"visit room {room}", () =>
            {
                YachtStand.Look(room);
                Seconds(2);
            });
        }
    }
}
