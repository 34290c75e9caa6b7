namespace Tobrellan.Game;

/// <summary>Lets a routine wait for a call that answers by one of two callbacks. One serves one call.</summary>
public class AsyncRequest<TRequest, TResult, TError>(AsyncRequest<TRequest, TResult, TError>.AsyncRequestDelegate operation)
{
    public delegate void AsyncRequestDelegate(TRequest request, Action<TResult?> resultCallback, Action<TError?> errorCallback);

    public TResult? RequestResult;
    public TError? RequestError;

    readonly AsyncRequestDelegate _asyncRequestOperation = operation;
    bool _isDone;

    public void PerformOperation(TRequest request) => _asyncRequestOperation(
        request,
        result => (RequestResult, _isDone) = (result, true),
        error => (RequestError, _isDone) = (error, true));

    public IEnumerator<Wait> SendRequest(TRequest request)
    {
        PerformOperation(request);
        yield return Wait.Until(() => _isDone);
    }
}
