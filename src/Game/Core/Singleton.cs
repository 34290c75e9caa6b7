/*
 * Creates one shared T when Instance is first read.
 */
namespace Tobrellan.Game;

public class Singleton<T> where T : class, new()
{
    static T? instance;

    public static T Instance => instance ??= new T();
}
