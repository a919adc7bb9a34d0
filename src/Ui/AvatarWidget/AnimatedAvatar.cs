/*
 * Builds the figure of the given animal on an epic picture field and loops its idle clip.
 */
using Art.Theme;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.AvatarWidget;

/// <summary>An avatar that breathes, blinks and turns its head.</summary>
public sealed class AnimatedAvatar(string animal) : KelvoBehavior
{
    private const float Size = 256;

    protected override Node Build()
    {
        // The offsets follow Size: 4% of 256 is 10.24, once positive and once negative.
        var figure = Figures.Figure(animal, Size).Fill(0, Size * .04f, 0, -Size * .04f);
        return Box(figure).Fill().On(new PictureField(Rarity.Epic)).With<ClipPlayer>(
            player => player.Add("Idle", Figures.BreathSeconds).Loop().Breathe(figure.rect));
    }
}
