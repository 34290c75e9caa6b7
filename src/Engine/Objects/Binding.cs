namespace Tobrellan.Engine;

/// <summary>What files can bind operations to.</summary>
interface IBindable
{
    void Bind(Binding binding);

    void CopyBound(IBindable to, Copier copier);

    void Clear();
}

/// <summary>An operation that a file has bound to a signal, with the file's own argument when it gives one.</summary>
sealed class Binding(Living target, string operation, object? value = null)
{
    public Living Target => target;

    public Binding For(Copier copier) => new(copier.Of(target)!, operation, copier.Of(value));

    public void Call()
    {
        if (value is null)
            Operations.Call(target, operation);
        else
            Operations.Call(target, operation, value);
    }

    /// <summary>Hands on what the signal tells, unless the file has its own argument.</summary>
    public void Call<T>(T told) => Operations.Call(target, operation, value ?? told);

    public void Call<T1, T2>(T1 first, T2 second) => Call(first);

    public override string ToString() => $"{target}.{operation}";
}
