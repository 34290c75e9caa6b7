namespace Tobrellan.Game;

/// <summary>
/// One piece of data from the server, with the state of its fetch and whoever waits for it. The one who fetches asks
/// <see cref="OnLoading"/>, sends only when that is true, and ends with <see cref="OnSuccess"/> or <see cref="OnFailure"/>.
/// </summary>
public class DataLoadingAttribute<T> : IDataLine
{
    readonly OrderedDictionary<string, Action> _dicCallbackSuccess = [];
    readonly OrderedDictionary<string, Action> _dicCallbackFailure = [];
    int unnamed;

    public DataLoadingStatus Status { get; set; }

    /// <summary>A key names one who waits: the second action under it is not taken.</summary>
    public void SetSuccessAction(Action? action, string? key) => CallbackDetectionHandle(_dicCallbackSuccess, action, key);

    public void SetFailureAction(Action? action, string? key) => CallbackDetectionHandle(_dicCallbackFailure, action, key);

    /// <summary>Starts a fetch, or joins the one that runs. True: send the request.</summary>
    public bool OnLoading(bool isForce, DataLoadingParameter[]? callbacks)
    {
        if (Status == DataLoadingStatus.Loading)
        {
            CallbackParameterHandle(callbacks);
            return isForce;
        }
        ForgetWaiting();
        CallbackParameterHandle(callbacks);
        Status = DataLoadingStatus.Loading;
        return true;
    }

    public void OnSuccess()
    {
        Status = DataLoadingStatus.Success;
        CallbackExecuteHandle(_dicCallbackSuccess);
        OnSuccessExpand();
    }

    public void OnFailure()
    {
        Status = DataLoadingStatus.Failure;
        CallbackExecuteHandle(_dicCallbackFailure);
        OnFailureExpand();
    }

    /// <summary>As if nothing had ever been fetched. Nobody who waits is told.</summary>
    public void OnNone()
    {
        ForgetWaiting();
        Status = DataLoadingStatus.None;
        OnNoneExpand();
    }

    public virtual void OnNoneExpand() { }
    public virtual void OnSuccessExpand() { }
    public virtual void OnFailureExpand() { }

    public void CallbackParameterHandle(DataLoadingParameter[]? callbacks)
    {
        foreach (var one in callbacks ?? [])
        {
            if (one.Type == DataLoadingParameterType.Success)
                SetSuccessAction(one.Callback, one.Key);
            else if (one.Type == DataLoadingParameterType.Failure)
                SetFailureAction(one.Callback, one.Key);
        }
    }

    public bool CallbackDetectionHandle(OrderedDictionary<string, Action> dic, Action? callback, string? key) =>
        callback is not null && dic.TryAdd(string.IsNullOrEmpty(key) ? $"unnamed {++unnamed}" : key, callback);

    /// <summary>Each action runs once. It may already ask for the next fetch, and none keeps the others from running.</summary>
    public void CallbackExecuteHandle(OrderedDictionary<string, Action> dic)
    {
        Action[] actions = [.. dic.Values];
        ForgetWaiting();
        foreach (var action in actions)
        {
            try
            {
                action();
            }
            catch (Exception error)
            {
                Log.Error($"Somebody who waited for {GetType().Name} failed: {error}");
            }
        }
    }

    void ForgetWaiting()
    {
        _dicCallbackSuccess.Clear();
        _dicCallbackFailure.Clear();
    }
}
