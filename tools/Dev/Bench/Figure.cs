namespace Tobrellan.Dev;

/// <summary>One line of "dev bench": a value and what it should be, at most or at least.</summary>
sealed record Figure(string Name, double Value, string Unit, double Aim, bool AtLeast = false)
{
    public bool IsFine => AtLeast ? Value >= Aim : Value <= Aim;

    public override string ToString() =>
        $"{Name,-52} {Value,10:0.###} {Unit,-12} {(AtLeast ? ">=" : "<=")} {Aim,-8:0.###} {(IsFine ? "ok" : "over")}";
}

/// <summary>Measures something for "dev bench". A class that implements this is found by itself.</summary>
interface IBenchFigure
{
    IEnumerable<Figure> Measure();
}
