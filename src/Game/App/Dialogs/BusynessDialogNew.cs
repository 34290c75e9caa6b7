using static Tobrellan.Game.PlayerStatus;

namespace Tobrellan.Game;

/// <summary>Says what the game is busy with, until it no longer is.</summary>
public class BusynessDialogNew : WinBase
{
    public override void Init()
    {
        base.Init();
        UseLayer(UIManager.EUIRootType.EURT_Top);
    }

    public override void Open()
    {
        base.Open();
        ChangeGameStatus(EPlayerGameStatus.EPGS_Busyness);
        if (Child("BG/Info")?.Get<Label>() is { } info)
            info.Text = mParam?.GetParam("info") as string ?? Words.Of(203004);
        if (Get<Image>() is { } back)
            back.Tint = new Color(0.5f, 0.5f, 0.5f);
        // No animation brings the box in here.
        if (mBaseBg.Live() is { } box)
            box.LocalScale = Vector3.One;
        Object.Shown = true;
    }

    public override void OnFrame()
    {
        if (IsOpened && PlayerGS == EPlayerGameStatus.EPGS_Idle)
            Close();
    }

    public override void Close()
    {
        base.Close();
        Object.Shown = false;
    }
}
