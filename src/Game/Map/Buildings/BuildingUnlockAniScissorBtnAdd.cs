namespace Tobrellan.Game;

/// <summary>The scissors open the building that they lie before.</summary>
public partial class BuildingUnlockAniScissorBtnAdd : Component
{
    public Button? ScissorBtn;

    public override void OnFirstFrame()
    {
        ScissorBtn = Child("QusetBG/Quset")?.Get<Button>();
        if (Object.GetAbove<CityBuilding>() is { } building)
            ScissorBtn?.Click.Add(building.UnlockClick);
    }
}
