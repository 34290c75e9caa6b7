/*
 * Builds animation names from a prefix field and the device level, for work and for idle, and
 * hands them to PlaySpineAnimation.
 */
namespace Tobrellan.Game;

[Pending]
public partial class RestDeviceSpineAnimManager : Component
{
    public SceneSprite? DeviceBaseSprite;
    public string WorkAnimName = "";
    public string IdleAnimName = "";

    public void Init() { }
    /// <summary>
    /// The level follows the prefix directly: "work" and 3 give "work3", and an empty prefix leaves
    /// "3".
    /// </summary>
    public void PlayWorkAnimation(int DeviceLevel, bool isloop) => PlaySpineAnimation(WorkAnimName + DeviceLevel, isloop);
    public void PlayIdleAnimation(int DeviceLevel, bool isloop) => PlaySpineAnimation(IdleAnimName + DeviceLevel, isloop);
    public void PlaySpineAnimation(string aniname, bool isloop) { }
    public void StopAnimation() { }
}
