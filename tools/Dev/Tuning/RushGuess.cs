namespace Tobrellan.Dev;

/// <summary>What is known of how a level's wins fall with its rush: many curves, each as likely as the tries so far make it.</summary>
sealed class RushGuess
{
    public const double Calmest = 0.3, Hurried = 1.7, Wildest = 3;

    const double Step = 0.02;
    const double Spread = 0.07;   // between sub-levels, when their ease is allowed for
    const double Surprise = 0.0005;   // weight of every curve, whatever others have shown
    const int Shapes = 6;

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
    readonly double[] shown = [.. curves.Select(_ => 1.0)];   // how well each curve explains the tries of this level alone

    RushGuess(Func<Curve, double> weight) => weights = [.. curves.Select(weight)];

    public double Middle => Mean(curve => curve.Middle);

    public static RushGuess Near(double middle, double spread) => new(curve => Math.Exp(-Math.Pow((curve.Middle - middle) / spread, 2) / 2) + Surprise);

    /// <summary>Takes in what the tries of another sub-level have shown, which is so much easier.</summary>
    public void Hear(RushGuess other, double ease)
    {
        var surprise = Surprise * other.shown.Average();
        for (var i = 0; i < weights.Length; i++)
        {
            var (sum, all) = (0.0, 0.0);
            for (var j = i % Shapes; j < weights.Length; j += Shapes)
            {
                var nearness = Math.Exp(-Math.Pow((curves[j].Middle - curves[i].Middle - ease) / Spread, 2) / 2);
                (sum, all) = (sum + (nearness * other.shown[j]), all + nearness);
            }
            weights[i] *= (all > 0 ? sum / all : 0) + surprise;
        }
    }

    public void Learn(double rush, bool isWon)
    {
        var logRush = Math.Log(rush);
        for (var i = 0; i < weights.Length; i++)
        {
            var likely = isWon ? curves[i].Wins(logRush) : 1 - curves[i].Wins(logRush);
            (weights[i], shown[i]) = (weights[i] * likely, shown[i] * likely);
        }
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
