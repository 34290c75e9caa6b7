namespace Tobrellan.Game;

/// <summary>The hearts that a guest leaves behind; they rise above him.</summary>
public class CustomerRainbowRushTips : Component
{
    const float LivesFor = 4;

    // From the template
    public Label CountText = null!;

    public void SetData(int score)
    {
        CountText.Text = $"+{score}";
        CDoTween.Common.delayCallLinkObj(Object, LivesFor, Object.Destroy);
    }
}
