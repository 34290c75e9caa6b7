namespace Tobrellan.Game;

[Pending]
public partial class FirebaseManager : Component
{
    public static string? MessagingToken;
}
