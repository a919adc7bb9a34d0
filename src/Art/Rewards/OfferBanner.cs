using Art.Theme;
using SkiaSharp;

namespace Art.Rewards;

/// <summary>The ground of an offer's banner in the lobby, with the thing that it is about.</summary>
public sealed record OfferBanner(SKColor color, string icon) : Picture
{
    public override void Paint(SKCanvas canvas, SKRect rect)
    {
        new Poster(color, .7f, .3f, rays: true).Paint(canvas, rect);
        var size = rect.Width * .44f;
        Icons.Icons.Find(icon).Paint(canvas, SKRect.Create(rect.Right - size - Space.Cards, rect.Top + Space.Snug, size, size));
    }
}
