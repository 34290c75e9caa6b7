using Tobrellan.Game.CommonDefine;

namespace Tobrellan.Game;

/// <summary>Name and photo of a runner, at the beginning of his lane.</summary>
public class FruitRunPlayerInfoCtr : Component
{
    public const float ANIMATION_DURITION = 0.2f;

    // From the template
    public Label nameText = null!;
    public SceneObject headTr = null!;

    public void InitComponentState()
    {
        Tweens.Kill(Object);
        Object.LocalScale = Vector3.Zero;
    }

    public void SetPlayerInfo(FruitRunPlayerData runner, float delay)
    {
        nameText.Text = runner.name;
        ShowPhoto(this, headTr, runner);
        InitComponentState();
        Object.ScaleTo(1, ANIMATION_DURITION).Delay(delay);
    }

    /// <summary>One that is not here yet is fetched, and shown if there is still somebody to see it.</summary>
    public static void ShowPhoto(Component owner, SceneObject slot, FruitRunPlayerData runner)
    {
        if (!Common.CheckAndSetPlayerLocalPhoto(slot, runner.url, runner.id, runner.framrId) && !string.IsNullOrEmpty(runner.url))
        {
            Global.FBPFmanager.DownLoadSinglePlayerPic(runner.url, runner.id, _ =>
            {
                if (owner.Live() is not null && slot.Child("Photo/Icon")?.Get<Image>() is { } icon)
                    Common.SetPlayerPhotoIsUrlDownLoadPhoto(icon, runner.id);
            });
        }
    }
}
