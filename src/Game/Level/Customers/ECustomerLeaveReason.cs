/*
 * Names why a customer goes; ChangeCustomersDemandStatusOnSeat passes CLR_MaxCombo2 for everyone
 * seated.
 */
namespace Tobrellan.Game;

public enum ECustomerLeaveReason
{
    CLR_DemandOK = 0,
    CLR_GoalOK = 1,
    CLR_SatisfactionZero = 2,
    CLR_MaxCombo2 = 3,
    CLR_Fail = 4,
}
