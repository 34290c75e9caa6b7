/*
 * Working or paused; working is zero, so unset fields start there.
 */
namespace Tobrellan.Game;

public enum EProductContainerStatus
{
    EPCS_Working = 0,
    EPCS_Pause = 1,
}
