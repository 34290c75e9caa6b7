/*
 * Derives the city's default camera size from the shared MaxMagni: 2 * 5.5 gives 11.
 */
namespace Tobrellan.Game;

[Pending]
public partial class CityCameraCtrl : Component
{
    public static float MaxMagni = 2;

    public float GetCityDefaultCameraSize() => MaxMagni * 5.5f;
    public void FirstEnterMapMove() { }
}
