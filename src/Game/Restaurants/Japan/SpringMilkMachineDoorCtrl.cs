/*
 * Adds a sound to the plain door and shows the bottles behind it: closing brings them into view
 * and starts the particles, opening hides them and stops the particles.
 */
namespace Tobrellan.Game;

/// <summary>The door of the milk cooler, and the bottles behind it.</summary>
public class SpringMilkMachineDoorCtrl : RestaurantMachineDoorCtrl
{
    public SceneObject? InMachineGo;
    public Particles? coolPs;

    public override void OnFirstFrame()
    {
        itemLevel = Get<DmDevice>()!.GetItemLevel();
        // The base method is called directly so that the level starts without the door's sound.
        // The level must be read first, as the picture depends on it.
        base.OpenDeviceDoor();
        DisplayMilkBottleInMachie(false);
    }

    public override void OpenDeviceDoor()
    {
        VoiceManager.PlayMachineDoorSound(true);
        base.OpenDeviceDoor();
        DisplayMilkBottleInMachie(false);
    }

    public override void CloseDeviceDoor()
    {
        VoiceManager.PlayMachineDoorSound(true);
        base.CloseDeviceDoor();
        DisplayMilkBottleInMachie(true);
    }

    public void DisplayMilkBottleInMachie(bool show)
    {
        InMachineGo?.Shown = show;
        if (show)
            coolPs?.Play();
        else
            coolPs?.Stop();
    }
}
