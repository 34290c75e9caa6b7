namespace Tobrellan.Game;

/// <summary>A device that moves all the time, as its level has it.</summary>
public partial class DeviceSpineAniCtr : SpineAnimCtrl;
