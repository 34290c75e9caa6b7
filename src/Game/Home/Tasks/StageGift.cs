using Tobrellan.Game.ConfigureTable;

namespace Tobrellan.Game;

/// <summary>A gift on the bar of a room's tasks. It hops when it can be taken, and before that a tap shows what it holds.</summary>
public sealed class StageGift : Component
{
    public Image GiftImg = null!;
    public SceneObject Taken = null!, GiftBackPS = null!;
    public LimitBoardAni LimitItem = null!;
    public RewardSlots Contents = null!;
    public stageItem? Stage;
    public int State;

    public void Show(int state, bool mayGlow)
    {
        State = state;
        Taken.Shown = state == YachtTaskManager.GiftTaken;
        GiftImg.Effect = Taken.Shown ? WinBase.InstantiateMaterial(WinBase.ESpecialMaterialType.ESMT_Grey) : null;
        GiftImg.Effect?["_Strength"] = 1;
        GiftBackPS.Shown = state == YachtTaskManager.GiftReady && mayGlow;
        Get<ClipPlayer>()!.Play(state == YachtTaskManager.GiftReady ? "ready" : "rest");
    }
}
