using SkiaSharp;
using Tobrellan.Engine;

namespace Tobrellan.Desktop;

/// <summary>A tool that shares the game's window.</summary>
interface IOverlay
{
    void BeforeFrame();

    /// <summary>True: the game does not hear of it.</summary>
    bool Take(in InputEvent happened);

    /// <summary>Draws over the game, in canvas units from the upper left corner.</summary>
    void Draw(SKCanvas canvas);
}
