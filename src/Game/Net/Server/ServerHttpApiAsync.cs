/*
 * Turns the callback calls of ServerApi into tasks. RequestApiByUniTask completes a task from
 * whichever callback runs, and the named methods wrap it in OrNothing, so their callers get null
 * instead of an exception when a call fails.
 */
namespace Tobrellan.Game.TobrellanApi;

/// <summary>The same calls for code that awaits.</summary>
public static partial class ServerHttpApiAsync
{
    /// <summary>Fails with a <see cref="ServerHttpException"/>.</summary>
    public static Task<TResult> RequestApiByUniTask<TRequest, TResult>(Action<TRequest, Action<TResult>, Action<ResultError>> call, TRequest request)
    {
        // Code that awaits this may continue inside the server callback, because the source is
        // created without asynchronous continuations.
        var answer = new TaskCompletionSource<TResult>();
        // The Try forms let the first callback win and ignore a later one. A call refused at once
        // gives a task that has already failed on return.
        call(request, result => answer.TrySetResult(result), error => answer.TrySetException(new ServerHttpException(error)));
        return answer.Task;
    }

    public static Task<GetAnnouncementResult?> GetAnnouncementsAsync(GetAnnouncementRequest request) =>
        OrNothing(RequestApiByUniTask<GetAnnouncementRequest, GetAnnouncementResult>(ServerApi.GetAnnouncements, request));

    public static Task<GetUserProfileResult?> GetUserProfileAsync(GetUserProfileRequest request) =>
        OrNothing(RequestApiByUniTask<GetUserProfileRequest, GetUserProfileResult>(ServerApi.GetUserProfile, request));

    public static Task<GetInstallReferralsResult?> GetInstallReferralsAsync(GetInstallReferralsRequest request) =>
        OrNothing(RequestApiByUniTask<GetInstallReferralsRequest, GetInstallReferralsResult>(ServerApi.GetInstallReferrals, request));

    public static Task<ResultEmpty?> ClaimReferralRewardsAsync(ClaimReferralRewardsRequest request) =>
        OrNothing(RequestApiByUniTask<ClaimReferralRewardsRequest, ResultEmpty>(ServerApi.ClaimReferralRewards, request));

    public static Task<ResultEmpty?> SendReviewAsync(SendReviewRequest request) =>
        OrNothing(RequestApiByUniTask<SendReviewRequest, ResultEmpty>(ServerApi.SendReview, request));

    /// <summary>
    /// The call was started before this method is entered, so it catches what the task carries, not
    /// what starting the call throws. The log is where the cause can still be seen.
    /// </summary>
    static async Task<TResult?> OrNothing<TResult>(Task<TResult> call) where TResult : class
    {
        try
        {
            return await call;
        }
        catch (Exception problem)
        {
            Log.Info($"{problem}");
            return null;
        }
    }
}
