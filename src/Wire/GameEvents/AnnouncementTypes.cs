/*
 * Tells kinds of announcement apart; WireJson writes them as numbers, so keep the values.
 */
namespace Tobrellan.Game.TobrellanApi;

public enum AnnouncementTypes
{
    normal = 0,
    update = 1,
}
