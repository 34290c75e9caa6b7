namespace Tobrellan.Game;

/// <summary>A machine that makes one ingredient by itself.</summary>
public partial class BaseProductManager : Component
{
    public delegate void ProductMakeDelegate();

    public enum EMachineState
    {
        EMS_Idle = 1,
        EMS_Working = 2,
        EMS_Done = 3,
        EMS_Empty = 4,
    }
}
