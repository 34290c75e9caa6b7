namespace Tobrellan.Game.ConfigureTable;

/// <summary>A text in all languages; what is null falls back to another one.</summary>
public sealed class MultiLanguageInfo
{
    public int id { get; set; }
    public string? zh { get; set; }
    public string? en { get; set; }
    public string? de { get; set; }
    public string? ru { get; set; }
    public string? jp { get; set; }
    public string? kr { get; set; }
    public string? pt { get; set; }
    public string? es { get; set; }
    public string? fr { get; set; }
    public string? it { get; set; }
    public string? BIG5 { get; set; }
}
