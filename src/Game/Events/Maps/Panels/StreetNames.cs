namespace Tobrellan.Game;

/// <summary>What players call the festivals.</summary>
static class StreetNames
{
    const int First = 907140;

    public static string Of(int festival) => festival < 0 ? "" : LanguageManager.Instance.GetText(First + festival);
}
