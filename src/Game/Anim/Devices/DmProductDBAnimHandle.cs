namespace Tobrellan.Game;

/// <summary>Plays the clips of food and machines, and stands still with the level.</summary>
public partial class DmProductDBAnimHandle : Component
{
    GameLogicManager? level;
    float speed = 1;

    protected IPlaysClips? Player { get; private set; }

    /// <summary>A rig is drawn in the layer and order of the picture that it belongs to.</summary>
    protected virtual bool LiesWithPicture => true;

    public bool isInited { get; private set; }

    public override void OnFirstFrame()
    {
        if (!isInited)
            Init();
    }

    public virtual void Init()
    {
        isInited = true;
        Player = Get<IPlaysClips>();
        if (LiesWithPicture && Get<Rig>() is { } rig && Object.GetAbove<SceneSprite>() is { } picture)
            (rig.Layer, rig.Order) = (picture.Layer, picture.Order);
        SetPauseListen();
    }

    public virtual void SetPauseListen()
    {
        if (level is not null || GameLogicManager.InScene is not { } found)
            return;
        level = found;
        level.AddGamePauseListener(Hold);
        level.AddGameRRuningEventListener(GoOn);
    }

    public virtual void DelPauseListen()
    {
        StopAnim();
        StopListening();
    }

    void StopListening()
    {
        level.Live()?.DelGamePauseListener(Hold);
        level.Live()?.DelGameRRuningEventListener(GoOn);
    }

    void Hold() => SetTimeScale(0);
    void GoOn() => SetTimeScale(1);

    /// <summary>Times: 0 without end, -1 as often as the clip says. Without a name it goes on.</summary>
    public virtual void PlayDrangonAnimation(string? aniname, int playtimes)
    {
        if (!isInited)
            Init();
        if (aniname is null)
            Player?.Play();
        else
            Player?.Play(aniname, playtimes);
    }

    public virtual void StopAnim()
    {
        if (!isInited)
            Init();
        Player?.Stop();
    }

    public void SetTimeScale(float scale)
    {
        speed = scale;
        if (Player is not null)
            Player.Speed = scale;
    }

    /// <summary>Only what runs at its usual speed is held.</summary>
    public void PauseAnim()
    {
        if (speed == 1)
            SetTimeScale(0);
    }

    public void StartAnim()
    {
        if (speed == 0)
            SetTimeScale(1);
    }

    public override void OnDestroy() => StopListening();
}
