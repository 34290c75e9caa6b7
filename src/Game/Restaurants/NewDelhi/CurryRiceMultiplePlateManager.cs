namespace Tobrellan.Game;

/// <summary>A platter of one sweet; its cooker fills it again when the last piece is gone.</summary>
public class CurryRiceMultiplePlateManager(Stock stock, SceneObject platter) : MultiplePlateManager(stock, platter);
