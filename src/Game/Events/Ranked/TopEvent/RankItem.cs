namespace Tobrellan.Game;

/// <summary>A row of the top event's board. The photo of another player comes when the old event server has sent it.</summary>
public sealed class RankItem : ContestRow
{
    const float contDelaySec = 0.5f;

    double next;
    bool mUpdateFinished;

    public override void OnShow() => (next, mUpdateFinished) = (0, false);

    public override void OnFrame()
    {
        if (mUpdateFinished || Clock.RealNow < next)
            return;
        next = Clock.RealNow + contDelaySec;
        if (IsOwn || !int.TryParse(PlayFabId, out var gameId) || PlayerRuntimeData.SActMag.GetPhoto(PlayerRuntimeData.SActMag.GetCurrentServerEventID(), gameId, 128, 128) is not { } photo)
            return;
        mUpdateFinished = true;
        PhotoNode.Child("Photo/Icon")!.Get<Image>()!.Sprite = photo;
    }
}
