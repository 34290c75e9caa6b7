namespace Tobrellan.Game;

public abstract partial class MonoSingleton<T> : Component where T : MonoSingleton<T>, new()
{
}
