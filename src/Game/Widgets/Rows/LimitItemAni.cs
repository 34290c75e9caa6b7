namespace Tobrellan.Game;

/// <summary>Lets a bubble pop up. Bubbles are all named "LimitItem", so that the open one is found and closed.</summary>
public class LimitItemAni : Component
{
    const float AboveLevelScale = 1.6f;   // the rules above a level are drawn small, and their bubbles with them

    public static void CloseOpenBubble()
    {
        if (World.Find("LimitItem") is { } bubble)
            bubble.Shown = false;
    }

    /// <summary>A tap on its owner: closes this bubble, or opens it in place of any other. True when it is open now.</summary>
    public bool Toggle()
    {
        var wasOpen = Object.Shown;
        Object.Shown = false;
        if (wasOpen)
            return false;
        CloseOpenBubble();
        ShowBtn();
        return true;
    }

    public void ShowBtn()
    {
        StartSmall();
        var isRule = Scenes.Active.Name.Contains("Game") && Object.Parent?.Parent?.Name == "Limit";
        Object.ScaleTo(isRule ? AboveLevelScale : 1, 0.5).Ease(Ease.InOutBack).OnFrame(StayUpright);
    }

    public void ShowBtnAni()
    {
        StartSmall();
        Tweens.Steps(Object, null, (1, 0.22f), (0.95f, 0.1f), (1.02f, 0.1f), (1, 0.1f));
    }

    void StartSmall()
    {
        Tweens.Kill(Object);
        Object.LocalScale = Vector3.Zero;
        Object.Shown = true;
    }

    // The ease swings below zero at first, which would show a tiny bubble upside down.
    void StayUpright() => Object.LocalScale = Vector3.Max(Object.LocalScale, Vector3.Zero);
}
