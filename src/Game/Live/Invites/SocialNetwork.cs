/*
 * Does no work: Init calls done at once and leaves hidden uncalled, and IsInitialized stays false.
 */
namespace Tobrellan.Game;

/// <summary>The social network's own services.</summary>
[Pending]
public static partial class SocialNetwork
{
    public static bool IsInitialized => false;

    public static void Init(Action done, Action<bool> hidden) => done();

    public static void ActivateApp() { }
}
