/*
 * Chooses whether CallbackParameterHandle files a callback under success or failure.
 */
namespace Tobrellan.Game;

public enum DataLoadingParameterType
{
    Success = 0,
    Failure = 1,
}
