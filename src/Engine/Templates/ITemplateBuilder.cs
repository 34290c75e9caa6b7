namespace Tobrellan.Engine;

/// <summary>Makes templates in C#, for the paths that content/paths.xml sends to this class.</summary>
public interface ITemplateBuilder
{
    /// <summary>Fills the empty template with children and components. The values come from the rule in paths.xml.</summary>
    void Build(SceneObject template, IReadOnlyDictionary<string, string> values);
}
