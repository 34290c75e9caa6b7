namespace Tobrellan.Game;

/// <summary>The napkin that lies on a place of the shelf while a waffle does.</summary>
public class ProductAddObjCtrl : Component
{
    public SceneSprite AddObjSpr = null!;   // from the scene

    public override void OnCreate() => DisplayAddObjSpr(false);

    public void DisplayAddObjSpr(bool isShow) => AddObjSpr.Enabled = isShow;
}
