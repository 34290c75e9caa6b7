/*
 * Drives a highlight on a sprite from a coroutine that never ends by itself, so whoever starts it
 * must stop it and clear the sprite's effect.
 */
namespace Tobrellan.Game;

/// <summary>A chosen item of the yacht glows, brighter and darker.</summary>
static class ItemGlow
{
    public const float Seconds = 1.5f;

    const float strength = 0.15f;

    public static IEnumerator<Wait> On(SceneSprite item, float duration)
    {
        var glow = item.Effect = WinBase.InstantiateMaterial(WinBase.ESpecialMaterialType.ESMT_HighLightValue);
        for (var passed = 0f; ; passed = (passed + Clock.Delta) % duration)
        {
            // A triangle wave: with 1.5 seconds it is 0 at the start, 0.15 at 0.75 and 0 again at
            // the end.
            glow["_Strength"] = (1 - MathF.Abs(passed * 2 / duration - 1)) * strength;
            yield return Wait.Frame;
        }
    }
}
