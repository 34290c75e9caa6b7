namespace Tobrellan.Game;

/// <summary>A pot or a place that has more to show when food burns in it.</summary>
public interface IBurnsWithFood
{
    void CtrlBurnPs(bool on);
}
