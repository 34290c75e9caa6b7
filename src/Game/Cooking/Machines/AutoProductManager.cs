namespace Tobrellan.Game;

/// <summary>Keeps up to three portions ready and refills them.</summary>
public partial class AutoProductManager : BaseProductManager;
