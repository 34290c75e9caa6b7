namespace Tobrellan.Game;

/// <summary>Which pet sits where in the yacht home.</summary>
public sealed class HomePetData
{
    public Dictionary<int, int> HomePetDic { get; set; } = [];
}
