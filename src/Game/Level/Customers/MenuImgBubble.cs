namespace Tobrellan.Game;

/// <summary>Marks order bubbles in templates.</summary>
public class MenuImgBubble : Component;
