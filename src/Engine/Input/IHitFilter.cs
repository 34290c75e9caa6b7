using System.Numerics;

namespace Tobrellan.Engine;

/// <summary>Lets taps through parts of the picture on its object: holes in a mask, all around a building.</summary>
public interface IHitFilter
{
    /// <summary>False: whatever lies beneath takes the tap.</summary>
    bool TakesTap(Vector3 world);
}
