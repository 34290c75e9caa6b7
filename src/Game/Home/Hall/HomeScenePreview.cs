/*
 * Switches the hall between its normal view and a preview of the festival's decorations.
 * PreviewEventDecotation does both directions: it moves the camera, swaps the controls for the
 * description and tells the room manager to dress or restore the items. The reset button ends the
 * preview through End.
 */
namespace Tobrellan.Game;

/// <summary>Shows the whole hall in all decorations of the running festival, until the player has seen enough.</summary>
public sealed class HomeScenePreview : Component
{
    public const float PreviewCameraSize = 8.74f;
    public const float PreviewTime = 0.8f;

    const float DescriptionWay = 300;
    const double ShopDelay = 0.9;

    public SceneObject hideNode = null!;
    public List<Image> previewMaskImgs = [];
    public ActivityRoomManager roomManager = null!;
    public SceneObject normalMask = null!;
    public SceneObject DesTrans = null!;
    public Button resetBtn = null!;
    public float desInitPosY;
    public Vector2 PreViewVec2 = new(7.2f, 18.4f);
    public Vector2 InitVec2 = new(3.59f, 15.6f);
    public bool isGuide;

    public override void OnCreate()
    {
        // The resting height has to be read before the first preview moves the description, as
        // both slides are reckoned from it.
        desInitPosY = DesTrans.Box!.Offset.Y;
        resetBtn.Click.Add(End);
    }

    public void PreviewEventDecotation(bool state, bool isGuide)
    {
        this.isGuide = isGuide;
        previewMaskImgs.ForEach(mask => mask.Tint = state ? new Color(0.5f, 0.5f, 0.5f) : new Color(1, 1, 1));
        CameraHandle.Instance?.MoveToPos(new Vector3(state ? PreViewVec2 : InitVec2, 0), PreviewTime);
        CameraHandle.Instance?.UpdateScreenSize(state ? PreviewCameraSize : ActivityHomeManager.EnteringSize, PreviewTime);
        Object.Shown = normalMask.Shown = state;
        hideNode.Shown = !state;
        UIManager.UIHud.Live()?.Object.Shown = !state;
        if (state)
            roomManager.PreviewEventDecotation(FestivalActivityData.Instance.GetFestivalID());
        else
            roomManager.ResetPreviewEventDecotation();
        Tweens.Kill(DesTrans);
        // The start is set outright because a killed slide may have stopped halfway. With a
        // resting height of 100 it goes from 100 to -200 on entering and back on leaving.
        DesTrans.Box!.Offset = DesTrans.Box.Offset with { Y = state ? desInitPosY : desInitPosY - DescriptionWay };
        DesTrans.OffsetYTo(state ? desInitPosY - DescriptionWay : desInitPosY, PreviewTime);
    }

    public void End()
    {
        VoiceManager.PlayTouch(true);
        if (ActivityHomeManager.instance is { } hall)
        {
            hall.SetTouchState(true);
            // This must be read before the call below, which sets isGuide to false.
            if (isGuide)
                After(ShopDelay, hall.OpenDecoShopPanel);
        }
        PreviewEventDecotation(false, false);
    }
}
