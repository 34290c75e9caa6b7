namespace Tobrellan.Game;

/// <summary>As its base. Figures are built when they are first asked for, whether the scene wants it at the start or not.</summary>
public partial class DragonBonesAnimIsNeedInitHandle : DragonBonesAnimHandle
{
    public bool isStartInit;
}
