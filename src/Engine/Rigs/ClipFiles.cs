using System.Reflection;

namespace Tobrellan.Engine;

/// <summary>Looks over all rigs and clips that authors wrote.</summary>
public static class ClipFiles
{
    /// <summary>Reads every file and tells all mistakes at once. A clip's event must name an operation that some component has.</summary>
    public static List<TemplateError> CheckAll()
    {
        var errors = new List<TemplateError>();
        var operations = Operations();
        foreach (var path in ContentFiles.All())
        {
            if (ContentFiles.Get(path) is not { } source || source.Root.Name is not ("rig" or "clips"))
                continue;
            var file = RigReader.Read(source);
            errors.AddRange(file.Errors);
            foreach (var clip in file.Clips)
            {
                foreach (var happens in clip.Events)
                {
                    if (happens.Call != "" && !operations.Contains(happens.Call))
                        errors.Add(new TemplateError(file.Name, happens.Line, $"clip \"{clip.Name}\" calls \"{happens.Call}\", which no component has"));
                }
            }
        }
        return errors;
    }

    static HashSet<string> Operations()
    {
        const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        return [.. ClassNames.All(typeof(Component)).SelectMany(type => type.GetMethods(Any)).Where(method => method.GetParameters().Length < 2).Select(method => method.Name)];
    }
}
