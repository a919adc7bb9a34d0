using Orvex;
using static Orvex.Nodes;

namespace Common.AvatarWidget;

partial class AvatarWidget
{
    /// <summary>More than half of any avatar's width, so that the mask is a circle.</summary>
    private const float Round = 1000;

    protected override Node Build() => Box(
        Box(New(out _avatarSpriteWidget).Fill(), New(out _animatedAvatarWidget).Fill())
            .Fill().With<Mask>(mask => mask.cornerRadius = cornerRadius));
}
