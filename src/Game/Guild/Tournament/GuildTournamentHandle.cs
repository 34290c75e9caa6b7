namespace Tobrellan.Game.GuildTournamentSystem;

public static partial class GuildTournamentHandle
{
    /// <summary>The aim by which the server scores, as its name here; empty for an unknown one.</summary>
    public static string HandleActivityConvertAim(string? value) => value switch
    {
        "LEVEL" => "Victory",
        "DISH" => "Plate",
        "CUSTOMER" => "Customer",
        _ => "",
    };
}
