/*
 * Handles one spot in one of the two pictures: its click, its hint and its mark. A click enters
 * the index in the list shared by both pictures, shows the mark and sends a message to the panel.
 * ShowSelectImage shows the mark at once, without counting or sending anything.
 */
namespace Tobrellan.Game;

/// <summary>A place where the two pictures differ.</summary>
public sealed class FindAera : Component
{
    // From the template
    public Button BtnAera = null!;
    public Image ImageSelect = null!, ImageTips = null!;
    public Particles LightSpine = null!;
    public int AeraIndex;

    public bool Isleft;
    bool _isInTips;

    static List<int> Found => DFinderManager.Instance.AeraList;

    public void InitFindAera()
    {
        ImageSelect.Object.Shown = true;
        ImageSelect.Alpha = 0;
        ImageTips.Object.Shown = false;
        BtnAera.Click.Add(BtnAeraOnClick);
    }

    public void ShowTips()
    {
        _isInTips = true;
        ImageTips.Object.Shown = true;
        ImageTips.Object.LocalScale = Vector3.One;
        ImageTips.Object.ScaleTo(1.2f, 1).Loops(0, backAndForth: true);
    }

    public void BtnAeraOnClick()
    {
        // The list is shared, so a spot found in one picture is dead in the other.
        if (Found.Contains(AeraIndex))
            return;
        // Must come before the message, since the panel counts this list when it receives it.
        Found.Add(AeraIndex);
        LightSpine.Play();
        HideTips();
        var mark = ImageSelect.Object;
        ImageSelect.FadeTo(1, 0.15);
        mark.LocalScale = new(1.2f);
        Tweens.Steps(mark, null, (0.8f, 0.2f), (1, 0.1f));
        MessageManager.Instance.DispatchMessage(DFinderItem.Messages, "DFinderClickSelectAera", BtnAera.Object, AeraIndex, Isleft);
        // Only the hinted spot ends the hint; finding another leaves it open.
        if (!_isInTips)
            return;
        _isInTips = false;
        MessageManager.Instance.DispatchMessage(DFinderItem.Messages, "DFinderClickTips");
    }

    public void ShowSelectImage()
    {
        HideTips();
        _isInTips = false;
        ImageSelect.Object.LocalScale = Vector3.One;
        ImageSelect.Alpha = 1;
    }

    void HideTips()
    {
        // Hiding alone would leave the repeating scale tween running.
        Tweens.Kill(ImageTips.Object);
        ImageTips.Object.Shown = false;
    }
}
