namespace Tobrellan.Game;

public abstract partial class SingletonMonoBehaviour<T> : Component where T : SingletonMonoBehaviour<T>, new()
{
}
