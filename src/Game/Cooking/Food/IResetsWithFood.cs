namespace Tobrellan.Game;

/// <summary>Something on a piece of food that is cleaned when the food goes back to the pool.</summary>
public interface IResetsWithFood
{
    void OnReset();
}
