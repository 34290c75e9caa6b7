/*
 * Runs a three-reel slot machine inside an item's window. Active starts a spin: CalcItem draws the
 * symbols and the distance each reel has to scroll, and GetResult, which reads that draw, grants
 * the prop at once. OnFrame then uses up the distances until all reels stand, and Rest shows what
 * was won. The text in prize carries the outcome from GetResult to Rest, and is empty when nothing
 * was won.
 */
using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A small slot machine for the window of an item: eight symbols, and props for two or three equal ones.</summary>
public sealed class HomeItemSlotMachineDialog : SpecialHomeItemDialog
{
    const int SlotNumber = 3, SlotItemCount = 8, Multi = 5;
    const float SlotGridHeight = 128, SlotItemPosiOffset = -64, Speed = 1500;
    const float SlotItemHeight = SlotItemCount * SlotGridHeight;

    /// <summary>
    /// One prop for each symbol, in the order of the strip: symbol 1 pays the first entry. Its
    /// length must match SlotItemCount.
    /// </summary>
    public int[] RewardItems = [2002, 2001, 1001, 1002, 1003, 1004, 1006, 1007];
    public readonly int[] RandomItems = new int[SlotNumber];
    public readonly float[] ScrollDists = new float[SlotNumber];

    public ClipPlayer Lights = null!;
    public SceneObject Prize = null!;   // what was won, over the reels
    public Image PrizePicture = null!;
    public Label PrizeCount = null!;

    (SceneObject? Lower, SceneObject? Upper)[] SlotItems = [];
    string prize = "";

    public override void OnCreate()
    {
        Prize.Shown = false;
        SceneObject? Strip(int reel, int strip) => Child($"SlotMachineBg/Slot{reel}/Slot{reel}_Bg_{strip}");
        // Each reel has two strips that Place stacks one strip height apart, so that the second
        // fills the window where the first runs out.
        SlotItems = [.. Enumerable.Range(1, SlotNumber).Select(reel => (Strip(reel, 1), Strip(reel, 2)))];
    }

    public override void OnFirstFrame()
    {
        for (var reel = 0; reel < SlotNumber; reel++)
            Place(reel, 0);
    }

    public override bool Active(int HomeItemID)
    {
        if (base.Active(HomeItemID))
        {
            IsRunning = true;
            Prize.Shown = false;
            Lights.Play("spin", times: 0);
            VoiceManager.PlaySlotMachineVoice(true);
            CalcItem();
            GetResult();
        }
        return false;
    }

    public void CalcItem()
    {
        for (var reel = 0; reel < SlotNumber; reel++)
        {
            RandomItems[reel] = Rand.Int(1, SlotItemCount + 1);
            // Symbol 3 gives 3 * 128 + 5 * 1024 = 5504, about 3.7 seconds at full speed. Higher
            // symbols travel farther, so their reels stop later.
            ScrollDists[reel] = RandomItems[reel] * SlotGridHeight + Multi * SlotItemHeight;
        }
    }

    /// <summary>Grants what the drawn symbols pay. It is announced when the reels stand.</summary>
    public void GetResult()
    {
        prize = "";
        // Among three reels only one symbol can occur twice or more, so the largest group is never
        // in doubt. Draws of 2, 5 and 2 give symbol 2 with two equal, which pays prop 2001.
        var (symbol, equal) = RandomItems.CountBy(static drawn => drawn).MaxBy(static group => group.Value);
        if (equal < 2)
            return;
        var id = RewardItems[symbol - 1];
        var count = (id, equal) switch
        {
            (2001, 3) => Rand.Int(8, 13),
            (2001, _) => Rand.Int(2, 6),
            (2002, 3) => Rand.Int(1000, 3001),
            (2002, _) => Rand.Int(300, 801),
            (_, 3) => 3,
            _ => 1,
        };
        PropManager.AddProp(id, count, false);
        var props = CDManager.Data<BoosterInfoTable>();
        prize = $"{Words.Of(props.GetPropNameID(id))} x{count}";
        PrizePicture.Sprite = LevelIcons.BigProp(props.GetInfoItem(id)!.id);
        PrizeCount.Text = $"x{count}";
    }

    public override void OnFrame()
    {
        if (!IsRunning)
            return;
        // Cleared first and set again by any reel with distance left. Once all stand it remains
        // false, so Rest runs just once for a spin.
        IsRunning = false;
        for (var reel = 0; reel < SlotNumber; reel++)
        {
            // Stopping at exactly 0 makes the reel land on its drawn symbol, whatever the length
            // of the last frame.
            ScrollDists[reel] = Math.Max(0, ScrollDists[reel] - Clock.Delta * Speed);
            Place(reel, SlotGridHeight * (RandomItems[reel] - 1) - ScrollDists[reel]);
            IsRunning |= ScrollDists[reel] > 0;
        }
        if (!IsRunning)
            Rest();
    }

    void Rest()
    {
        VoiceManager.PlaySlotMachineVoice(false);
        Lights.Play(prize == "" ? "idle" : "win", times: 0);
        if (prize == "")
            return;
        Prize.Shown = true;
        Prize.LocalScale = Vector3.Zero;
        Prize.ScaleTo(1, 0.45).Ease(Ease.OutBack);
        VoiceManager.PlayGameWin(true);
        MessageDig.MakeMessage(World.Find(HomeItemDialog.HomeMainUI) ?? World.Tagged("UICanvas"), prize);
    }

    void Place(int reel, float turned)
    {
        // Floor, unlike %, also brings a negative turn into the strip's height, and turns are
        // negative for most of a spin. A turn of -5248 becomes 896, so the lower strip lies at
        // -960 and the upper at 64.
        var y = SlotItemPosiOffset - (turned - SlotItemHeight * MathF.Floor(turned / SlotItemHeight));
        SlotItems[reel].Lower?.LocalPosition = new Vector3(0, y, 0);
        SlotItems[reel].Upper?.LocalPosition = new Vector3(0, y + SlotItemHeight, 0);
    }
}
