namespace Tobrellan.Game;

/// <summary>A machine above a place whose food does not smoke when it burns, such as a pot with water in it.</summary>
public interface IHoldsSmokeBack
{
    bool HoldsSmokeBack { get; }
}
