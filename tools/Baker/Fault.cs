namespace Tobrellan.Baker;

/// <summary>Something an author has to mend. Line 0: the file as a whole.</summary>
public sealed record Fault(string File, int Line, string Text)
{
    public override string ToString() => Line > 0 ? $"{File}({Line}): {Text}" : $"{File}: {Text}";
}

/// <summary>The bake could not be finished. Names everything that is wrong, not just the first.</summary>
public sealed class BakeException(IReadOnlyList<Fault> faults) : Exception(string.Join('\n', faults))
{
    public IReadOnlyList<Fault> Faults => faults;
}
