namespace Tobrellan.Game;

/// <summary>The balloon van of Sweetheart Park.</summary>
public class UniBalloonDiningCarGameLogicManager745 : BalloonCarKitchen;
