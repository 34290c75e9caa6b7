namespace Tobrellan.Game;

/// <summary>Gives a city's own pictures back when it is left. They stay while the player cooks: he will be back in a minute.</summary>
public sealed class CityPictures : Component
{
    public List<string> Folders = [];

    public override void OnDestroy()
    {
        if (Global.NextSceneName?.StartsWith("GameScene", StringComparison.Ordinal) == true)
            return;
        foreach (var folder in Folders)
            Assets.Release(folder);
    }
}
