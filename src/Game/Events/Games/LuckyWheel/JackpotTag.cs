/*
 * Fills a hanging sign with the last jackpot winner and slides it in and out. Fill has to run
 * before ComeDown, because it notes the resting height and parks the sign 900 above it. ComeDown
 * hides the sign if no winner is known, and GoUp leaves a hidden sign alone. A photo that is not
 * at hand is downloaded and set later by ShowPhoto.
 */
using Tobrellan.Game.CommonDefine;
using Tobrellan.Game.DmJackpotLuckyWheel;

namespace Tobrellan.Game;

/// <summary>A sign that comes down from above and tells who has won the jackpot last. Without such a player it stays away.</summary>
public sealed class JackpotTag : Component
{
    const float Away = 900;

    // From the template
    public SceneObject PhotoNode = null!;
    public Label NameText = null!, Count = null!;

    float rest;
    bool isPlaced;

    public void Fill()
    {
        // Noted only once: a later Fill may find the sign parked, and would take rest + 900 for
        // its resting height.
        if (!isPlaced)
            (rest, isPlaced) = (Object.LocalPosition.Y, true);
        // A move that still runs would overwrite the position set next.
        Tweens.Kill(Object);
        Place(rest + Away);
        if (JackpotLuckyWheelManager.LastGetJackpotUser is not { } winner)
            return;
        NameText.Plain = true;   // typed by somebody
        NameText.Text = winner.displayName ?? "";
        Common.CheckPlayerNameColor(NameText, winner.avatarFrame, isMiddle: true);
        // Looked up by the winner's stage in the present event's wheels, so it is 0 if they have
        // no such stage.
        Count.Text = $"{JackpotLuckyWheelManager.GetThJackPotBigRewardCount(winner.stage)}";
        if (!Common.CheckAndSetPlayerLocalPhoto(PhotoNode, winner.avatarUrl, winner.userId, winner.avatarFrame))
            JackpotLuckyWheelManager.DownLoadJackpotPlayerPic(ShowPhoto);
    }

    public void ComeDown()
    {
        Object.Shown = JackpotLuckyWheelManager.LastGetJackpotUser is not null;
        if (Object.Shown)
            Object.MoveLocalTo(new Vector3(Object.LocalPosition.X, rest, 0), 0.4).Ease(Ease.OutBack);
    }

    public void GoUp()
    {
        if (Object.Shown)
            Object.MoveLocalTo(new Vector3(Object.LocalPosition.X, rest + Away, 0), 0.3).Ease(Ease.InBack);
    }

    void ShowPhoto(string winner)
    {
        // The download can end after the sign is gone, hence the check before the photo is
        // touched.
        if (this.Live() is not null && PhotoNode.Child("Photo/Icon")?.Get<Image>() is { } icon)
            Common.SetPlayerPhotoIsUrlDownLoadPhoto(icon, winner);
    }

    void Place(float y) => Object.LocalPosition = new(Object.LocalPosition.X, y, 0);
}
