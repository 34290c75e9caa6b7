/*
 * Cycles through booster pictures and tells its listeners the name of the one on show when the
 * button is tapped. OnFirstFrame loads the pictures, OnFrame moves idx on, and OnClick reads the
 * same idx, so picture and name agree. Listeners last for one tap; Close only hides the button and
 * keeps them.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>Runs through the boosters; the tap takes the one shown.</summary>
public partial class MaxCombo5But : Component
{
    public delegate void OnClickEvent(string PropsName);

    public static MaxCombo5But? maxComboBut;

    public OnClickEvent? onClickEvent;
    public List<Sprite> PropsSprites = [];
    public Image? ButImage;
    public float changeTime = 0.3f;
    public int idx = -1;
    public double setT;

    public bool IsRuning => Object.Shown;

    public int Idx
    {
        get => idx;
        // Wraps at the end: with 3 pictures, 2 is followed by 3, which becomes 0. Without pictures
        // it stays -1, which OnFrame and OnClick take as nothing to show.
        set => idx = PropsSprites.Count == 0 ? -1 : value < PropsSprites.Count ? value : 0;
    }

    public override void OnCreate()
    {
        maxComboBut = this;
        Get<Button>()?.Click.Add(OnClick);
        ButImage = Child("Image")?.Get<Image>();
        Object.Shown = false;
    }

    public override void OnFirstFrame()
    {
        var boosters = CDManager.Data<BoosterInfoTable>();
        boosters.GetAllItemIDs(out var ids);
        foreach (var id in ids)
        {
            if (boosters.GetPropEffectType(id) == 1 && AssetsManager.LoadSpriteFromSpriteAtlas($"Assets/Common/Textures/PropIcons/Icons/Prop/Normal/prop_{id}.png") is { } picture)
                PropsSprites.Add(picture);
        }
    }

    public override void OnFrame()
    {
        if (Clock.Now - setT <= changeTime)
            return;
        setT = Clock.Now;
        Idx++;
        if (idx >= 0 && ButImage is not null)
            ButImage.Sprite = PropsSprites[idx];
    }

    public void AddEvent(OnClickEvent ClickEvent) => onClickEvent += ClickEvent;
    public void Open() => Object.Shown = true;
    public void Close() => Object.Shown = false;

    public void Open(OnClickEvent clickEvent)
    {
        AddEvent(clickEvent);
        Open();
    }

    public void OnClick()
    {
        if (idx < 0)
            return;   // nothing is shown yet
        var heard = onClickEvent;
        // Emptied before the call, so a listener that adds itself again is kept for the next tap.
        onClickEvent = null;
        heard?.Invoke(PropsSprites[idx].Name);
    }
}
