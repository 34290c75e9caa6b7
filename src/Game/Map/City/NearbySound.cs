namespace Tobrellan.Game;

/// <summary>A sound that belongs to a place on the map: the further the camera is from it, the less of it is heard.</summary>
public sealed class NearbySound : Component
{
    public float Reach = 9;     // world units
    public float Volume = 0.4f;

    public void Play()
    {
        var way = Object.Position - Camera.Main.Object.Position;
        var share = 1 - new Vector2(way.X, way.Y).Length() / Reach;
        if (share <= 0 || !VoiceManager.SoundState || MultiPanelCtrl.Instance.GetPanelShowListCount() > 0 || Get<SoundSource>() is not { } sound)
            return;
        sound.Volume = Volume * share;
        sound.Play();
    }
}
