namespace Tobrellan.Game;

/// <summary>The broth of a noodle pot. It simmers all night, also without noodles.</summary>
public class NoodleSoupDBCtrl : MovingPart
{
    public override void OnFirstFrame() => PlayDBAnimOnLevel(Get<DmProductContainer>()!.GetDeviceLevel());

    public void PlayDBAnimOnLevel(int level) => Motion?.Play("idle" + level);
}
