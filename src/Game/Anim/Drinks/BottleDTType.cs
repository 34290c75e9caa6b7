/*
 * Gives DrinkInTurnSpineAniCtrl.ChangeBottleNodeController its choice of pause, play or fade.
 */
namespace Tobrellan.Game;

public enum BottleDTType
{
    BDTT_Pause,
    BDTT_Play,
    BDTT_DOFadeOut,
    BDTT_DOFadeIn,
}
