namespace Tobrellan.Game;

/// <summary>Its first child exists only while it can be seen.</summary>
public class AutoHideObject : Component
{
    public bool isEnableActive = true;

    public void SetAutoHide(bool enable) => isEnableActive = enable;

    public override void OnInView(bool inView)
    {
        if (Object.Count > 0 && (isEnableActive || !inView))
            Object[0].Shown = inView;
    }
}
