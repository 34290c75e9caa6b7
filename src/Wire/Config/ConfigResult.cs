namespace Tobrellan.Services;

/// <summary>A message that reaches the game unasked.</summary>
public sealed record PushMessage(string From, Dictionary<string, string>? Data);

/// <summary>The values of keys and game parameters are texts that hold JSON.</summary>
public sealed record ConfigResult(Dictionary<string, string> Entries, Dictionary<string, string> Parameters, List<PushMessage> Pushes);
