/*
 * Tells how a fetch stands; OnLoading joins one that is Loading.
 */
namespace Tobrellan.Game;

public enum DataLoadingStatus
{
    None = 0,
    Loading = 1,
    Success = 2,
    Failure = 3,
}
