namespace Tobrellan.Game;

/// <summary>Vez speaks when her clip has brought her in.</summary>
public sealed class CongratulatePassedLevelGirlImgCtrl : Component
{
    public void GirlImgArrived() => Object.GetAbove<CongratulatePassedLevel>()?.GirlDialogImgCtrl(true);
}
