namespace Tobrellan.Baker.Sound;

public static class Decibel
{
    public static double ToGain(double decibel) => Math.Pow(10, decibel / 20);
    public static double FromGain(double gain) => gain <= 1e-9 ? -180 : 20 * Math.Log10(gain);
}
