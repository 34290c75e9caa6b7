/*
 * Shows the resting picture at the offset of the device's level, with that level's decoration, and
 * hides the picture on request. Both calls set isTold, so the first frame shows the rest only if
 * neither came before.
 */
namespace Tobrellan.Game;

/// <summary>A device at rest, as its level has it.</summary>
public partial class DeviceIdleAnimHandle : MachineShow
{
    public SceneSprite? AnimRender;
    public List<Vector3> AnimRenderOffsets = [];
    public List<SceneObject> UnlockGos = [];

    bool isTold;

    protected override bool IsHeld => false;

    // The device may already work.
    public override void OnFirstFrame()
    {
        if (!isTold)
            PlayIdleAnim();
    }

    public void PlayIdleAnim()
    {
        isTold = true;
        if (AnimRender.Live() is not { } picture)
            return;
        // Levels count from 1: level 3 takes offset 2.
        var index = Device.Level - 1;
        picture.Object.Shown = true;
        if (index >= 0 && index < AnimRenderOffsets.Count)
            picture.Object.LocalPosition = AnimRenderOffsets[index];
        ShowUnlocked(UnlockGos, index, allBefore: false);
    }

    public void StopIdleAnim()
    {
        isTold = true;
        Show(AnimRender.Live()?.Object, false);
    }
}
