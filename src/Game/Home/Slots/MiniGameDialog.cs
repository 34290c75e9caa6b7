/*
 * Offers the slot machine and the doll machine as tiles, with one bubble shared between them. Fill
 * sets the slot tile's picture and new mark from the player's progress. A click on it either
 * closes this panel and opens the machine, or explains in the bubble why not; the doll tile has
 * only the bubble. ToggleBubble remembers in mShowIdx which tile the bubble belongs to.
 */
namespace Tobrellan.Game;

/// <summary>The yacht's games. A tile that cannot be played says why in a bubble.</summary>
public sealed class MiniGameDialog : TopPanel
{
    public const int contLocked = 200236, contWaitUsable = 208232;
    public const float contXOffset = 230;

    const int SlotTile = 0, DollTile = 1;
    const string Tiles = "Assets/Common/Textures/PropIcons/Icons/MiniGame/";

    public SceneObject mNotice = null!, NewMark = null!;
    public Label NoticeText = null!;
    public Button mSlotMachineBtn = null!;
    public int mShowIdx;

    Vector2 mSourcePosi;

    public override void Init()
    {
        base.Init();
        // Kept from before the bubble first moves, so that each later place is counted from here
        // and shifts do not add up.
        mSourcePosi = mNotice.Box!.Offset;
    }

    protected override void Fill()
    {
        (mNotice.Shown, mShowIdx) = (false, SlotTile);
        var isUnlocked = PlayerRuntimeData.IsUnlockedMiniGame(EMiniGameType.EMGT_SlotMachine);
        mSlotMachineBtn.Get<Image>()!.Sprite = AssetsManager.LoadSpriteFromSpriteAtlas(Tiles + (isUnlocked ? "minigame_sm.png" : "minigame_lock.png"));
        NewMark.Shown = isUnlocked && PlayerRuntimeData.IsShowNotice(EGameNoticeType.EGNT_MiniGameSlotMachine);
    }

    public override void Close()
    {
        mNotice.Shown = false;
        base.Close();
    }

    public void onClose() => Close();

    public void OnSlotMachineClick()
    {
        // The mark goes with the first click, even if the machine turns out not to be usable yet.
        PlayerRuntimeData.SetShowFlag(EGameNoticeType.EGNT_MiniGameSlotMachine, 0, 0);
        NewMark.Shown = false;
        if (!PlayerRuntimeData.IsCanUsableMiniGameSlotMachine())
        {
            ToggleBubble(SlotTile, Words.Of(contLocked, $"{PlayerRuntimeData.contUsableMiniGameSlotMacineLevel}-1"));
            return;
        }
        VoiceManager.PlayTouch(true);
        Close();
        UIManager.OpenPanel("SlotMachineDialog");
    }

    public void OnDollMachineClick() => ToggleBubble(DollTile, Words.Of(contWaitUsable));

    void ToggleBubble(int tile, string words)
    {
        // A second click on the same tile hides the bubble, while a click on the other one moves
        // it there with new words.
        if (mNotice.Shown && mShowIdx == tile)
        {
            mNotice.Shown = false;
            return;
        }
        (mShowIdx, NoticeText.Text) = (tile, words);
        // The slot tile, 0, leaves the bubble at its first place; the doll tile, 1, shifts it by
        // 230.
        mNotice.Box!.Offset = mSourcePosi + new Vector2(contXOffset * tile, 0);
        mNotice.Get<LimitItemAni>()!.ShowBtnAni();
        VoiceManager.PlayTouch(true);
    }
}
