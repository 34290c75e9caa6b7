namespace Tobrellan.Game;

/// <summary>Lets a routine wait for a call that answers by one of two callbacks. One serves one call.</summary>
public class AsyncRequest<TRequest, TResult, TError>(AsyncRequest<TRequest, TResult, TError>.AsyncRequestDelegate operation)
{
    public delegate void AsyncRequestDelegate(TRequest request, Action<TResult?> resultCallback, Action<TError?> errorCallback);

    public TResult? RequestResult;
    public TError? RequestError;

    bool done;

    public void PerformOperation(TRequest request) => operation(
        request,
        result => (RequestResult, done) = (result, true),
        error => (RequestError, done) = (error, true));

    public IEnumerator<Wait> SendRequest(TRequest request)
    {
        PerformOperation(request);
        yield return Wait.Until(() => done);
    }
}
