namespace Tobrellan.Game.ConfigureTable;

/// <summary>A word that no name may contain.</summary>
public sealed class ShieldingWordInfo
{
    public int id { get; set; }
    public string shieldingWord { get; set; } = "";   // lower case
}
