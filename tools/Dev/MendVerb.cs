namespace Tobrellan.Dev;

/// <summary>Mends what needs no thought: formatting and unused usings, also in the scripts that draw.</summary>
static class MendVerb
{
    public static int Run(Arguments arguments)
    {
        Environment.SetEnvironmentVariable("DevCheck", "true");   // the build's switch for style rules
        var code = Project.Run("dotnet", ["format", "Tobrellan.slnx", "--severity", "warn", "--diagnostics", "IDE0005", "IDE0055"], Console.WriteLine);
        DrawingCheck.Mend();
        Console.WriteLine(code == 0 ? "formatting and usings are fine now" : "mend: dotnet format failed");
        return code;
    }
}
