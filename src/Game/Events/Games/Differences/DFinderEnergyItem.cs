/*
 * Holds one full-or-empty flag and an image that fades in when it is gained and out when it is
 * lost. The flag changes at once, so CheckItemIsHaveEnergy gives the new state while the image is
 * still fading.
 */
namespace Tobrellan.Game;

/// <summary>A heart, or a place for a found difference: full or empty.</summary>
public sealed class DFinderEnergyItem : Component
{
    const double Seconds = 0.2;

    // From the template
    public Image ImageEnergy = null!;
    public bool IsHaveEnergy, NeedLight;
    public Particles? SpineLight;

    public void SetEnergy(bool HaveEnergy)
    {
        IsHaveEnergy = HaveEnergy;
        // A fade still running would go on changing the alpha set below.
        Tweens.Kill(ImageEnergy);
        ImageEnergy.Alpha = 1;
    }

    public Tween LostEnergy()
    {
        IsHaveEnergy = false;
        return ImageEnergy.FadeTo(0, Seconds);
    }

    public Tween GetEnergy()
    {
        IsHaveEnergy = true;
        if (NeedLight)
            SpineLight?.Play();
        return ImageEnergy.FadeTo(1, Seconds);
    }

    public bool CheckItemIsHaveEnergy() => IsHaveEnergy;
}
