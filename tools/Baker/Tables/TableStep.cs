namespace Tobrellan.Baker.Tables;

/// <summary>The tables for tools that only want to know whether they are right.</summary>
public static class TableStep
{
    /// <summary>Everything wrong in tables, texts and restaurants. Pictures are looked up among the game's assets.</summary>
    public static IReadOnlyList<Fault> Check(string content)
    {
        var faults = new List<Fault>();
        void Report(string file, int line, string text) => faults.Add(new Fault(file, line, text));
        var tables = new TableMaker(content, Report).Make();
        if (faults.Count == 0)
            new TableCheck(tables, Report).Run();
        return [.. faults.Distinct()];
    }
}
