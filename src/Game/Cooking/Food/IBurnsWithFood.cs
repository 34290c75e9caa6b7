namespace Tobrellan.Game;

/// <summary>A pot above the food that smokes when the food burns.</summary>
public interface IBurnsWithFood
{
    void CtrlBurnPs(bool on);
}
