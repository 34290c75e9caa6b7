/*
 * Handles one picture of the pair: it prepares the areas, shows hints and found marks by area
 * index, and turns a tap on the picture itself into a mistake. OnShow and OnHide join and leave
 * the message channel, through which hints and the tap block arrive and on which a mistake is sent
 * out as DFinderTouchError.
 */
namespace Tobrellan.Game;

/// <summary>One of the two pictures. What it hears itself are taps beside all differences.</summary>
public sealed class DFinderItem : Component, IClick
{
    public const string Messages = "UI";
    /// <summary>
    /// Compared with a squared distance, so the real limit is 0.00001: practically any movement
    /// between press and release makes it a drag and not a tap.
    /// </summary>
    const float SamePlace = 1e-10f;

    // From the template
    public List<FindAera> FindAeras = [];
    public SceneObject ImageLeft = null!, ImageRight = null!;
    public DoubleFingerAmplification TouchManager = null!;
    public Image ErrorImage = null!;

    public bool IsLeft;
    bool _isBlockPointClick;

    public override void OnShow()
    {
        MessageManager.Instance.RegisterMessage<int>(Messages, "DFinderItemShowTips", ShowFindAeraTiips);
        MessageManager.Instance.RegisterMessage(Messages, "BlockDFinderOnClick", BlockOnPointClick);
    }

    public override void OnHide()
    {
        // Name, type and handler match those in OnShow; a handler left behind would go on hearing
        // messages while the picture is hidden.
        MessageManager.Instance.RemoveMessage<int>(Messages, "DFinderItemShowTips", ShowFindAeraTiips);
        MessageManager.Instance.RemoveMessage(Messages, "BlockDFinderOnClick", BlockOnPointClick);
    }

    public void InitFindItem(bool isLeft)
    {
        IsLeft = isLeft;
        ImageLeft.Shown = isLeft;
        ImageRight.Shown = !isLeft;
        TouchManager.Enabled = isLeft;   // it moves its partner too
        foreach (var area in FindAeras)
        {
            area.InitFindAera();
            area.Isleft = isLeft;
        }
    }

    public void SetMoveAdditional(SceneObject additionalTrans) => TouchManager.AdditionalTrans = additionalTrans;

    public void OnClick(PointerData pointer) => OnPointerClick(pointer);

    public void OnPointerClick(PointerData pointer)
    {
        if (Vector2.DistanceSquared(pointer.PressPoint, pointer.Point) >= SamePlace)
            return;
        // The block swallows one tap and is then used up. Drags have returned above, so they leave
        // it waiting.
        if (_isBlockPointClick)
        {
            _isBlockPointClick = false;
            return;
        }
        // Each mistake gets its own copy of the mark, so quick taps can fade side by side, and
        // each copy destroys itself after half a second.
        var mark = ErrorImage.Object.Copy(Object);
        var place = Object.Box!.FromScreen(pointer.PressPoint);
        mark.LocalPosition = new(place, 0);
        mark.Shown = true;
        mark.Get<Image>()!.FadeTo(0, 0.5).OnDone(mark.Destroy);
        MessageManager.Instance.DispatchMessage(Messages, "DFinderTouchError");
    }

    public void ShowFindAeraTiips(int findAeraIndex) => ShowTipsImageByIndex(findAeraIndex);
    public void ShowTipsImageByIndex(int finderAeraIndex) => Area(finderAeraIndex)?.ShowTips();
    public void ShowAeraImageByIndex(int finderAeraIndex) => Area(finderAeraIndex)?.ShowSelectImage();
    public void BlockOnPointClick() => _isBlockPointClick = true;

    /// <summary>
    /// Searches by AeraIndex and not by place in the list. An unknown index gives null, and the
    /// callers then do nothing.
    /// </summary>
    FindAera? Area(int index) => FindAeras.Find(area => area.AeraIndex == index);
}
