namespace Tobrellan.Game;

/// <summary>Hangs over a machine whose fire has gone out while it works, and asks for wood.</summary>
static class ColdSign
{
    const float Smallest = 0.9f;

    public static void Show(SceneObject sign, bool isCold)
    {
        if (sign.Shown == isCold)
            return;
        Tweens.Kill(sign);
        (sign.Shown, sign.LocalScale) = (isCold, Vector3.One);
        if (isCold)
            sign.ScaleTo(Smallest, 0.5).Loops(backAndForth: true);
    }
}
