namespace Tobrellan.Desktop;

/// <summary>Sound as a voice asks for it, bit by bit. With two channels, left and right take turns.</summary>
interface ISamples
{
    int Channels { get; }

    /// <summary>Fills the target; returns less only at the end of what does not loop.</summary>
    int Read(Span<short> target, bool loop);
}
