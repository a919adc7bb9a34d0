using SkiaSharp;

namespace Orvex;

/// <summary>What a window shows. Whatever was drawn on the surface stays there until it is drawn over.</summary>
internal interface IScreen : IDisposable
{
    SKSurface surface { get; }
    void Resize(int width, int height);
    void Present();
}
