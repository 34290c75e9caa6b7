/*
 * Holds a renderer and three picture arrays for cotton candy; SetCottonCandySprite changes nothing
 * here.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CandyLandCottonCandySpriteCtrl : Component
{
    public SceneSprite? spriteRenderer;
    public Sprite[] xinSpriteArray = [];
    public Sprite[] zhuaSpriteArray = [];
    public Sprite[] xiongSpriteArray = [];

    public void SetCottonCandySprite(int slot_1, int slot_2) { }
}
