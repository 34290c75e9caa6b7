namespace Tobrellan.Engine;

/// <summary>What is wrong in a content file, and where.</summary>
public readonly record struct TemplateError(string File, int Line, string Text)
{
    public override string ToString() => $"{File}({Line}): {Text}";
}
