namespace Tobrellan.Game;

/// <summary>Drops the new level onto a card. Its clips call StartShowStarAnim, RefreshItem and, last, AnimEnd.</summary>
public partial class DeviceUpgradeAnimHandle : Component
{
    public Image DropImage = null!;
    public SceneObject IconEffect = null!;
    public SceneObject StarEffect = null!;
    public Particles StarPS = null!;

    UpgradableObject? row;
    SceneObject? borrowed;   // the card's picture, while it shakes with the effect
    Vector3 borrowedFrom;
    Action? refreshCallback;

    StateClips Animator => Get<StateClips>()!;

    public void StartUpgradeAnim(UpgradableObject uo)
    {
        row = uo;
        UpgradableObject.IsUpgrading = true;
        uo.BeginItemUpgrade();
        StartUpgradeAnim(uo.GetUpgradeTarget(), uo.GetItemIcon(), uo.GetDropItemSpr(), uo.ItemUpgrade, uo.IsPlayDropAnim);
    }

    public void StartUpgradeAnim(SceneObject target, SceneObject icon, Sprite? dropSpr, Action refreshCb, bool isPlayDropAnim)
    {
        ReturnPicture();
        Object.Shown = true;
        (borrowed, borrowedFrom) = (icon, icon.LocalPosition);
        Object.SetParent(target, keepWorld: false);
        (Object.LocalScale, Object.LocalPosition) = (Vector3.One, Vector3.Zero);
        icon.SetParent(IconEffect, keepWorld: false);
        DropImage.Sprite = dropSpr;
        DropImage.Object.Box!.Size = icon.Box!.Size;
        refreshCallback = refreshCb;
        Animator.Speed = 1;
        Animator.Play(isPlayDropAnim ? "DeviceUpgrade" : "DeviceChange", 0.01f);
    }

    public void RefreshItem()
    {
        var call = refreshCallback;
        refreshCallback = null;
        call?.Invoke();
    }

    /// <summary>Before the card shows its new level: the star that will light. The top level has none.</summary>
    public void StartShowStarAnim()
    {
        var star = row.Live() is { } item && item.ItemLevel < item.MaxLevel - 1 ? item.GetCurItemStar() : null;
        StarEffect.Shown = star is not null;
        if (star is not null)
            StarEffect.Position = star.Position;
        StarPS.Play();
    }

    public void AnimEnd()
    {
        Animator.Speed = 0;
        ReturnPicture();
        Object.Shown = false;
        UpgradableObject.IsUpgrading = false;
    }

    /// <summary>A new tap, another page or the panel's end: the card shows its new level at once.</summary>
    public void ForceClose()
    {
        RefreshItem();
        AnimEnd();
    }

    void ReturnPicture()
    {
        if (borrowed.Live() is { } picture && Object.Parent is { } card)
        {
            picture.SetParent(card, keepWorld: false);
            picture.LocalPosition = borrowedFrom;
            picture.ToBack();
        }
        borrowed = null;
    }
}
