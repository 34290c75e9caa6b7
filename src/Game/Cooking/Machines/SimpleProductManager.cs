namespace Tobrellan.Game;

/// <summary>A machine that shows what it does in clips.</summary>
public partial class SimpleProductManager : BaseProductManager
{
    public delegate bool DeterminationDelegate();
}
