namespace Tobrellan.Services;

/// <summary>Ends a request without storing anything.</summary>
sealed class Refusal(int status, string text, int code = 0) : Exception(text)
{
    public int Status => status;
    public int Code => code;
}
