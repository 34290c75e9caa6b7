namespace Tobrellan.Engine;

/// <summary>How the device is connected.</summary>
public enum Reach
{
    None,
    Mobile,
    Local,
}
