/*
 * Numbers the kinds of festival task as completeType stores them in the rows, so a changed value
 * would no longer match the data; GetSignInID searches for SignIn.
 */
namespace Tobrellan.Game.ConfigureTable;

public enum EActivityTaskType
{
    EDTT_Invalid = 0,
    SignIn = 1,
    Christmas_SweetHouse = 2,
    Christmas_Chicken = 3,
    Christmas_Gingersnap = 4,
    Christmas_GrenadineJuice = 5,
    ChristamsRestOfferDish = 6,
    ServeCustomer = 7,
    ChristmasPassedCheckPoint = 8,
    DailyTaskCompleteNum = 9,
    WinningStreak = 10,
    ReplaceSkin = 11,
    PlaySlot = 12,
    OfferDish = 13,
    GetDiamond = 14,
    WatchAds = 15,
}
