/*
 * Names how a level ended; Settlement branches on it to win or stop.
 */
namespace Tobrellan.Game;

public enum ECheckResult
{
    ECR_Unknow = 0,
    ECR_Normal = 1,
    ECR_TimeOverWin = 2,
    ECR_TimeOverFail = 3,
    ECR_CustomerOverWin = 4,
    ECR_CustomerOverFail = 5,
    ECR_Abandon = 6,
    ECR_Burned = 7,
    ECR_LastCustomer = 8,
}
