namespace Tobrellan.Game.CommonDefine;

/// <summary>Numbers and long texts made short.</summary>
public static partial class Common
{
    const int Thousand = 1000;
    const int Million = 1000000;

    /// <summary>"999", "1k".</summary>
    public static string TransCurrentToThousandString(int amount) => amount < Thousand ? $"{amount}" : $"{amount / Thousand}k";

    /// <summary>"999998", "1.2m". Never more than there is.</summary>
    public static string TransCurrentToMillionString(int amount)
    {
        if (amount < UIGeneralShowAssets)
            return $"{amount}";
        // The first amount of this form is one short of a million and would read as 0.9.
        var tenths = Math.Max(amount, Million) / (Million / 10);
        return $"{tenths / 10}.{tenths % 10}m";
    }

    public static string FixedDiscountStr(int discount) => discount < 0 ? "" : PackSale.DiscountText(discount);

    /// <summary>Shows the text, or what of it fits with "…" behind.</summary>
    public static bool SetTextWithEllipsis(Label label, string text)
    {
        label.Text = text;
        if (label.CharsThatFit is not (> 0 and var count) || count >= text.Length)
            return false;
        var kept = count - 1;
        if (kept > 0 && char.IsHighSurrogate(text[kept - 1]))
            kept--;
        label.Text = text[..kept] + "…";
        return true;
    }
}
