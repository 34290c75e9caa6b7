namespace Tobrellan.Game;

/// <summary>Has a text's box fit its words in the very first frame.</summary>
public sealed class TextImmediate : Component
{
    public override void OnFirstFrame() => Layout.Now(Object);
}
