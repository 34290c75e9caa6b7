namespace Tobrellan.Dev;

/// <summary>What is known of how a level's wins fall with its rush: many curves, each as likely as the tries so far make it.</summary>
sealed class RushGuess
{
    public const double Calmest = 0.3, Hurried = 1.7, Wildest = 3;

    const double Step = 0.02;
    const double SubLevelSpread = 0.05;
    const double Surprise = 0.0005;   // weight of every curve, whatever a neighbour has shown

    /// <param name="Middle">Logarithm of the rush at which half of the tries are won.</param>
    /// <param name="Width">How gently that changes.</param>
    /// <param name="Mishaps">Losses at any rush.</param>
    readonly record struct Curve(double Middle, double Width, double Mishaps)
    {
        public double Wins(double logRush) => (1 - Mishaps) / (1 + Math.Exp((logRush - Middle) / Width));
    }

    static readonly Curve[] curves =
    [
        .. from step in Enumerable.Range(-85, 166)
           from width in new[] { 0.05, 0.1, 0.2 }
           from mishaps in new[] { 0.003, 0.03 }
           select new Curve(step * Step, width, mishaps),
    ];

    readonly double[] weights;

    RushGuess(Func<Curve, double> weight) => weights = [.. curves.Select(weight)];

    public double Middle => Mean(curve => curve.Middle);

    public static RushGuess Near(double middle, double spread) => new(curve => Math.Exp(-Math.Pow((curve.Middle - middle) / spread, 2) / 2) + Surprise);

    /// <summary>A first guess at a level that is like this one, and so much easier.</summary>
    public RushGuess Shifted(double ease)
    {
        var middle = Middle;
        return Near(middle + ease, Math.Sqrt(Mean(curve => Math.Pow(curve.Middle - middle, 2)) + Math.Pow(SubLevelSpread, 2)));
    }

    public void Learn(double rush, bool isWon)
    {
        var logRush = Math.Log(rush);
        for (var i = 0; i < weights.Length; i++)
            weights[i] *= isWon ? curves[i].Wins(logRush) : 1 - curves[i].Wins(logRush);
    }

    public double WinsAt(double rush)
    {
        var logRush = Math.Log(rush);
        return Mean(curve => curve.Wins(logRush));
    }

    /// <summary>How far off these wins may be.</summary>
    public double ErrorAt(double rush)
    {
        var (logRush, wins) = (Math.Log(rush), WinsAt(rush));
        return Math.Sqrt(Mean(curve => Math.Pow(curve.Wins(logRush) - wins, 2)));
    }

    public double RushFor(double wins)
    {
        var (low, high) = (Calmest, Wildest);
        while (high - low > 0.004)
        {
            var rush = (low + high) / 2;
            (low, high) = WinsAt(rush) > wins ? (rush, high) : (low, rush);
        }
        return Math.Round(low, 2);
    }

    double Mean(Func<Curve, double> value) => curves.Select((curve, i) => value(curve) * weights[i]).Sum() / weights.Sum();
}
