namespace Tobrellan.Game;

/// <summary>Lets the letters of a text hop one after another.</summary>
public partial class TextJumpEffectsPerChar : Component
{
    public float EachCharTime = 0.5f;   // seconds
    public float FixPosX;
    public float JumpHeight = 50;
    public int LanguageKey = 200008;
    public SceneObject TargetGo = null!;

    HoppingLetter? hop;
    float _curTime;   // left of this hop

    public override void OnFirstFrame()
    {
        if (TargetGo.Live()?.Get<Label>() is not { } text)
            return;
        text.Text = LanguageManager.Instance.GetText(LanguageKey);
        hop = TargetGo.Add<HoppingLetter>();
        hop.ShiftX = FixPosX;
        Init();
    }

    public void Init()
    {
        _curTime = 0;
        if (hop.Live() is { } letter)
            letter.Letter = -1;
    }

    public override void OnFrame()
    {
        if (hop.Live() is not { } letter)
            return;
        if (_curTime <= 0)
        {
            JumpNextChar();
            return;
        }
        var part = (EachCharTime - _curTime) / EachCharTime * 2;
        letter.Hop(JumpHeight * Eases.At(Ease.InOutQuad, part > 1 ? 2 - part : part));
        _curTime -= Clock.Delta;
    }

    public void JumpNextChar()
    {
        hop.Live()?.Next();
        _curTime = EachCharTime;
    }
}
