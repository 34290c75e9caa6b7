namespace Tobrellan.Game;

public enum ECustomerStatus
{
    CS_InPreparation = 0,
    CS_Entering = 1,
    CS_Waiting = 2,
    CS_WaitLeave = 3,
    CS_Leaving = 4,
    CS_WillKilled = 5,
    none = 6,   // stands still while a candy flies to the customer
}
