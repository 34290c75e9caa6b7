namespace Tobrellan.Game.Tb;

/// <summary>Does its work once a second, in every scene.</summary>
public interface Updatable
{
    void RuntimeUpdate();

    /// <summary>Stays the same for the object's life.</summary>
    int GetUpdatorID();

    void Pause(bool value);

    /// <summary>Paused: is passed over.</summary>
    bool IsPending();
}
