namespace Tobrellan.Game;

// Small services for panels.
public partial class Global
{
    public IEnumerator<Wait> ShowModalPanel(string panel)
    {
        UIManager.OpenPanel(panel);
        yield return Wait.Frame;
    }

    /// <summary>Measures words in a label's letters and cuts them into pieces that are at most so wide.</summary>
    public bool CalculateLengthOfText(Label? text, string? str, float fixWidth, out float totalLength, out List<string> strList)
    {
        (totalLength, strList) = (0, []);
        if (text.Live() is not { } label || str is null)
            return false;

        var (start, width) = (0, 0f);
        for (var i = 0; i < str.Length; i++)
        {
            var advance = label.Advance(str[i]);
            if (width + advance > fixWidth && i > start && !char.IsLowSurrogate(str[i]))
            {
                strList.Add(str[start..i]);
                (start, width) = (i, 0);
            }
            width += advance;
            totalLength += advance;
        }
        if (start < str.Length)
            strList.Add(str[start..]);
        return true;
    }
}
