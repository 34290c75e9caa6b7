namespace Tobrellan.Game.GuildSystem;

[Pending]
public partial class GuildSignTutorialPanel : Component
{
    public void ShowTutorial(SceneObject stepPos1) { }
}
