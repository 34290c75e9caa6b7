namespace Tobrellan.Game;

/// <summary>The balloon van of Maple Woods.</summary>
public class UniBalloonDiningCarGameLogicManager : BalloonCarKitchen;
