namespace Tobrellan.Game;

/// <summary>Swings an item of the yacht around while it gets its new look, with stars as large as the item.</summary>
public partial class ReplaceSkinAnimHandle : Component
{
    const string Clip = "ReplaceSkinAnim";   // calls OnAnimationEnd

    SceneObject? target, targetParent;
    Vector3 localEulerAngles;
    Action? endCallback;

    public void SetEndCallback(Action? cb) => endCallback = cb;

    public void PlayReplaceSkinAnim(SceneObject yatchItem)
    {
        if (Object.Count == 0)
            return;
        OnAnimationEnd();   // the item before, if its swing is cut short
        (target, targetParent, localEulerAngles) = (yatchItem, yatchItem.Parent, yatchItem.LocalAngles);
        Object.Position = yatchItem.Position;
        Object.LocalAngles = default;
        var holder = Object[0];
        (holder.LocalPosition, holder.LocalAngles, holder.LocalScale) = (default, default, Vector3.One);
        yatchItem.SetParent(holder, keepWorld: true);
        if (Get<StateClips>()?.Play(Clip) != true)
            After(0, OnAnimationEnd);
        ShowStars(yatchItem.Get<SceneSprite>()?.Sprite?.Size ?? default);
    }

    void ShowStars(Vector2 size)
    {
        if (Child("StarPS") is not { } root)
            return;
        root.LocalPosition = new Vector3(0, size.Y / -450, 0);
        var stars = new List<Particles>();
        root.AllBelow(stars, hidden: true);
        foreach (var star in stars)
        {
            star.Object.LocalScale = new Vector3(size.X / 200, Math.Max(size.X / 200, size.Y / 280), 1);
            star.Play();
        }
        VoiceManager.PlayFurnitureReplace(true);
    }

    public void OnAnimationEnd()
    {
        if (target.Live() is not { } item || targetParent.Live() is not { } parent)
            return;
        item.SetParent(parent, keepWorld: true);
        (item.LocalAngles, item.LocalScale) = (localEulerAngles, Vector3.One);
        target = null;
        var call = endCallback;
        endCallback = null;
        call?.Invoke();
    }
}
