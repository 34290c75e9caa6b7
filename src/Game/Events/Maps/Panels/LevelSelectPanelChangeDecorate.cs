namespace Tobrellan.Game;

/// <summary>Shows the decoration that fits the difficulty of the chosen level.</summary>
public class LevelSelectPanelChangeDecorate : Component
{
    public List<SceneObject> changeImage = [];

    public override void OnFirstFrame()
    {
        var shown = Math.Clamp(PlayerRuntimeData.LevelInfo?.diff ?? 0, 0, Math.Max(0, changeImage.Count - 1));
        for (var i = 0; i < changeImage.Count; i++)
            changeImage[i].Shown = i == shown;
    }
}
