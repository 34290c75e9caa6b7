namespace Tobrellan.Game;

/// <summary>The clock that a run turns.</summary>
public interface IDial
{
    void Show();
    void ShowBurning();
    void Turn(float share);
    void Shake();
    void Hide(bool atOnce);
}
