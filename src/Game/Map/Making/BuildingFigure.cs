namespace Tobrellan.Game;

/// <summary>One path answers for the figures of all buildings: this puts in the one for a restaurant or for a sight, where there is one.</summary>
public sealed class BuildingFigure : Component
{
    public string File = "";

    public override void OnCreate()
    {
        if (Object.GetAbove<CityBuilding>() is { } building)
            MapTemplates.Make($"map/{(building.IsRestaurant ? "restaurant" : "sight")}/{File}", Object);
    }
}
