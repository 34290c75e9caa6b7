/*
 * Holds the settings of a jump effect for single characters. TargetGo must be assigned before use:
 * null! only quiets the compiler.
 */
namespace Tobrellan.Game;

[Pending]
public partial class TextJumpEffectsPerChar : Component
{
    public float EachCharTime = 0.5f;
    public float FixPosX;
    public float JumpHeight = 50;
    public int LanguageKey = 200008;
    public SceneObject TargetGo = null!;

    public void Init() { }
    public void JumpNextChar() { }
}
