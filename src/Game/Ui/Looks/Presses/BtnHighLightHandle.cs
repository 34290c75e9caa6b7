/*
 * Answers a press with light, a smaller size and a lock on moving the map, and takes all three
 * back on release. OnCreate prepares the effect that Light changes later. OnHide does the work of
 * a release that may not come, but at once and without the spring.
 */
namespace Tobrellan.Game;

/// <summary>Lights up and shrinks a button while it is pressed, and holds the map meanwhile.</summary>
public class BtnHighLightHandle : Component, IPress
{
    public const string contHighLightMatName = "cbtn_highlight";

    const string HighLight = "Assets/Materials/LogoBtnHighLight";
    const string Strength = "_Strength";

    static readonly string[] maps = ["Home", "City", "ActivityMap"];

    public SceneObject? root;           // what shrinks
    public bool CtrlMaterial = true;

    Button? button;
    bool isHeld;

    public override void OnCreate()
    {
        // Presses use root unchecked, so it has to be filled in before the first one.
        root = root.Live() ?? Object;
        button = Get<Button>();
        if (Get<Image>() is not { } image)
        {
            Log.Info(Object.Name + " have not image component");
            return;
        }
        // An image that already has an effect keeps it, and Light then writes its strength there.
        if (image.Effect is not null)
            return;
        image.Effect = Effects.New(HighLight);
        if (button is not null)
            button.Look = Look.Clip;
    }

    public void OnPress(PointerData pointer)
    {
        if (button is not { Enabled: true })
            return;
        isHeld = true;
        OnPressBegin();
        Light(0.2f);
        root!.ScaleTo(0.9f, 0.3);
        // The map is held only if no panel is open at that moment.
        if (IsMap && MultiPanelCtrl.Instance.GetPanelShowListCount() == 0)
            TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, nameof(BtnHighLightHandle), false);
    }

    public void OnRelease(PointerData pointer)
    {
        if (button is not { Enabled: true })
            return;
        isHeld = false;
        OnPressEnd();
        Light(0);
        var body = root!;
        // Springs past its size to 1.1, then settles at 1, in 0.4 seconds together.
        body.ScaleTo(1.1f, 0.3).OnDone(() => body.ScaleTo(1, 0.1));
        // Open panels are not asked about here: one opened by this very press would otherwise keep
        // the map held.
        if (IsMap)
            TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, nameof(BtnHighLightHandle), true);
    }

    // Hidden under the finger, it would come back small and the map would stay held.
    public override void OnHide()
    {
        if (!isHeld)
            return;
        isHeld = false;
        Light(0);
        // Has to come before the scale is set, or a running tween would go on to overwrite it.
        Tweens.Kill(root);
        root!.LocalScale = Vector3.One;
        TouchEventsManager.SetMoveable(TouchEventsType.OpenPanel, nameof(BtnHighLightHandle), true);
    }

    public void OnPressBegin() { }

    public void OnPressEnd() { }

    /// <summary>
    /// Part of the scene's name is enough: "HomeNight" counts as "Home".
    /// </summary>
    static bool IsMap => Array.Exists(maps, Scenes.Active.Name.Contains);

    void Light(float strength)
    {
        // Without CtrlMaterial only the light is left out; scaling and the map lock go on.
        if (CtrlMaterial && Get<Image>()?.Effect is { } light)
            light[Strength] = strength;
    }
}
