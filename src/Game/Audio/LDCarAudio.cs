namespace Tobrellan.Game;

/// <summary>The sounds and pictures of a car on the map.</summary>
public class LDCarAudio : Component
{
    public Sprite[] sprites = [];

    public void PlayCarVoice(int count)
    {
        if (VoiceManager.SoundState && count >= 0 && count < Object.Count)
            Object[count].Get<SoundSource>()?.Play();
    }

    public void ChangeSprite(int index)
    {
        if (Get<SceneSprite>() is { } picture && index >= 0 && index < sprites.Length)
            picture.Sprite = sprites[index];
    }
}
