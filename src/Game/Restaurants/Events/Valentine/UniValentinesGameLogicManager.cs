namespace Tobrellan.Game;

/// <summary>The same café on an event map.</summary>
public class UniValentinesGameLogicManager : ValentineKitchen;
