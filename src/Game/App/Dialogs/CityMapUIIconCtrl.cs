namespace Tobrellan.Game;

/// <summary>Marks an icon of the city map.</summary>
public class CityMapUIIconCtrl : Component;
