/*
 * Finds the two event bars, remembers where they rest, and slides them out past the sides or back;
 * it also passes hiding and showing on to the home menu. FindSideBars must run before a slide, or
 * there are no bars to move.
 */
namespace Tobrellan.Game;

// The bars of events at both sides of a city, and the yacht's menu.
public partial class HiddenTopUI
{
    const float SideWay = 600;

    public SceneObject? ActivityPanel;
    SceneObject? actLeftPanel, actRightPanel;
    Vector2 leftV2, rightV2;

    void FindSideBars()
    {
        ActivityPanel = UIManager.GetPanelByName("ActivityPanelNew")?.Object;
        actLeftPanel = ActivityPanel?.Child("LeftPanel");
        actRightPanel = ActivityPanel?.Child("RightPanel");
        // Taken as the resting place, so the bars must not be slid out when this is read.
        leftV2 = actLeftPanel?.Box?.Offset ?? default;
        rightV2 = actRightPanel?.Box?.Offset ?? default;
    }

    public void CityScenceActivityPanel(bool isOpen)
    {
        // The bars part: a left one resting at -400 goes to -1000, a right one at 400 to 1000.
        Slide(actLeftPanel, isOpen ? leftV2.X : leftV2.X - SideWay);
        Slide(actRightPanel, isOpen ? rightV2.X : rightV2.X + SideWay);
    }

    static void Slide(SceneObject? bar, float x)
    {
        if (bar.Live() is not { Box: not null } living)
            return;
        // A slide still running the other way would pull against the new one.
        Tweens.Kill(living);
        living.OffsetXTo(x, 0.5).Ease(Ease.InOutBack);
    }

    public void HomeHideSpecial(bool hide)
    {
        if (UIManager.GetPanelByName<HomeMenuPanel>("HomeMenuPanel") is not { } menu)
            return;
        if (hide)
            menu.SpecialRevive();
        else
            menu.SpecialOpen();
    }
}
