namespace Tobrellan.Game;

/// <summary>What a prize wheel does.</summary>
public enum ETurntableState
{
    ETS_None,
    ETS_Idle,
    ETS_Spin,
    ETS_Result,
}
