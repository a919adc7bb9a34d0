using Art.Table;
using Orvex;

namespace Common.Core.Visualizers.Cue;

/// <summary>A whole cue lying on a canvas, its tip at the left.</summary>
public sealed class CuePreview(CueLook look) : KelvoBehavior
{
    // on a screen of the reference size
    private const float Length = 795;
    private const float Width = 18.4f;

    public CueLook look { get; } = look;

    public static Sprite CreatePicture(CueLook look) => new CuePicture(look).ToSprite(Length, Width);

    protected override Node Build() => Nodes.Image(CreatePicture(look)).Size(Length, Width);
}
