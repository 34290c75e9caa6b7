namespace Tobrellan.Game;

/// <summary>The clock that a run turns.</summary>
public interface IDial
{
    void Start(bool burning);
    void Turn(float share);
    void End();

    /// <summary>What was made is about to burn; told once.</summary>
    void Shake() { }
}
