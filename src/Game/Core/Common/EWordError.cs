/*
 * Outcome of a word check: 0 is success, others are failures.
 */
namespace Tobrellan.Game;

public enum EWordError
{
    EWE_Success = 0,
    EWE_Shielding = 1,
    EWE_illegal = 2,
    EWE_LengthErr = 3,
}
