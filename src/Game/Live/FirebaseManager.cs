/*
 * Holds the messaging token, which is null until something sets it.
 */
namespace Tobrellan.Game;

[Pending]
public static partial class FirebaseManager
{
    public static string? MessagingToken;
}
