namespace Tobrellan.Engine;

public sealed partial class SceneObject
{
    /// <summary>Calls the named operation on every component that has it, hidden or not. True when one had it.</summary>
    public bool Send(string operation) => Send(operation, false, null);

    public bool Send(string operation, object? value) => Send(operation, true, value);

    bool Send(string operation, bool withValue, object? value)
    {
        var heard = false;
        for (var i = 0; i < Components.Count; i++)
        {
            var component = Components[i];
            if (!Operations.Has(component, operation))
                continue;
            try
            {
                heard |= withValue ? Operations.Call(component, operation, value) : Operations.Call(component, operation);
            }
            catch (Exception error)
            {
                heard = true;
                Guard.Report(error, component);
            }
            if (Gone)
                break;
            // One that removed itself must not hide the next.
            if (i >= Components.Count || !ReferenceEquals(Components[i], component))
                i--;
        }
        return heard;
    }
}
