namespace Tobrellan.Game;

/// <summary>The music player: guests lose their patience more slowly.</summary>
public partial class PropEffectForSatAllBou;
