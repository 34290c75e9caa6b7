namespace Tobrellan.Game;

/// <summary>Counts the biscuits that lie on their plates.</summary>
public class UniBoxMachineManager : Component
{
    public int myCount;

    public bool IsEmpty() => myCount < 1;
    public void AddCookies() => myCount++;
    public void GetCookies() => myCount--;
}
