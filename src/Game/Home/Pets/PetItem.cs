namespace Tobrellan.Game;

/// <summary>A pet or its house: there when it is owned, and grey while its room is locked.</summary>
public sealed class PetItem : Component
{
    public static readonly Color GreyColor = new(90 / 255f, 90 / 255f, 90 / 255f), LightColor = new(1, 1, 1);

    public int RoomID;
    public int propID;
    public SceneObject ItemObj = null!;
    public PetAnimCtrl? aniCtr;
    public int hidePropID;   // who owns this does not see it

    public override void OnCreate()
    {
        ItemObj.Shown = PropManager.HaveProp(propID) && !(hidePropID > 0 && PropManager.HaveProp(hidePropID));
        SetItemColor(PlayerRuntimeData.SaveDataRef?.YachtInfo.IsRoomUnlocked(RoomID) == true);
    }

    public void SetLockedState(int roomId, bool state) => SetItemColor(state && roomId >= RoomID);

    public void SetItemColor(bool unlocked) => ItemObj.GetBelow<SceneVisual>(hidden: true)?.Tint = unlocked ? LightColor : GreyColor;

    public void PlayAppearAnim()
    {
        if (!ItemObj.ShownInTree)
            return;
        aniCtr?.PlayPetUnlockAnim();
        Tweens.Kill(ItemObj);
        ItemObj.LocalScale = Vector3.Zero;
        ItemObj.ScaleTo(1, 0.35).Ease(Ease.OutBack);
    }

    public void ShowPet()
    {
        if (ItemObj.ShownInTree)
            aniCtr?.PlayPetNormalAnim();
    }
}
