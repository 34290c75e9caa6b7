namespace Tobrellan.Engine;

/// <summary>What tags say about a stretch of text. A size of 0 and a missing colour are the label's own.</summary>
readonly record struct TextStyle(float Size = 0, Color? Color = null, bool Bold = false, bool Italic = false);
