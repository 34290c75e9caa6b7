namespace Tobrellan.Game;

/// <summary>The tea that runs into a cup.</summary>
public partial class BlackTeaAniCtrl : Component;
