/*
 * Asks for announcements with the members of SendReviewRequest, so changes there apply here.
 */
namespace Tobrellan.Game.TobrellanApi;

public class GetAnnouncementRequest : SendReviewRequest;
