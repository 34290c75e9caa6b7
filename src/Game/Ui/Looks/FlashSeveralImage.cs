/*
 * Adds up frame time and moves on to the next sprite when the interval is full, starting over
 * after the last.
 */
namespace Tobrellan.Game;

/// <summary>Shows several pictures in turn.</summary>
public class FlashSeveralImage : Component
{
    public List<Sprite> sprits = [];
    public float interval = 0.5f;
    public Image? img;

    float timeCounter;
    int currentSpriteIndex;

    /// <summary>
    /// The index is kept, so the series goes on where it stopped.
    /// </summary>
    public override void OnShow() => timeCounter = 0;

    public override void OnFrame()
    {
        timeCounter += Clock.Delta;
        if (timeCounter < interval)
            return;
        timeCounter = 0;
        if (sprits.Count == 0)
            return;
        // Moves before it shows, so the first change brings entry 1, not 0.
        currentSpriteIndex = (currentSpriteIndex + 1) % sprits.Count;
        if (img.Live() is { } image)
            image.Sprite = sprits[currentSpriteIndex];
    }
}
