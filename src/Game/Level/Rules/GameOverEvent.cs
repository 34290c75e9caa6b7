namespace Tobrellan.Game;

/// <summary>Tells how a level ended.</summary>
public class GameOverEvent : Signal<ECheckResult>;
