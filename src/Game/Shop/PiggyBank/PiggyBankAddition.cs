namespace Tobrellan.Game.ActivityForPiggyBank;

/// <summary>The last deposit, until the hub has counted it up.</summary>
public readonly record struct PiggyBankAddition(int original, int addition);
