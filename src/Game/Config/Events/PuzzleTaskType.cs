/*
 * Numbers the kinds of puzzle task; Invalid is -1 and 0 has no name, so an unset number matches no
 * kind.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum PuzzleTaskType
{
    Invalid = -1,
    AccumulatedLogin = 1,
    SpeechesOfTheGuild = 2,
    CompleteCombo = 3,
    ServingCustomers = 4,
    EarnTips = 5,
    GivesEnergyToGuildMembers = 6,
    CompleteLevel = 7,
    Serving = 8,
    UsingProps = 9,
    CompleteDailyTasks = 10,
    UseCandyProps = 11,
    AnyPurchase = 12,
}
