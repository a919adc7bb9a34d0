/*
 * Builds a text box whose clip fades the words in, lifts them by Rise and fades them out, with a
 * sound prepared beside it. The clip does not start by itself; the result is left in _animation.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.SoundHolder;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Visualizers.Effects;

/// <summary>Praise beside a pocket, or news. It rises a little and is gone.</summary>
public sealed class PotWordsEffect(string textKey, float seconds, string sound) : BilliardPotEffect
{
    private const float Rise = 34;

    protected override Node Build()
    {
        var node = Box(Parts.Text(textKey, Parts.Title).Style(Parts.Centered).Size(460, 64).As(out Node words)).Size(460, 64);
        words.sceneObject.GetComponent<Text>()!.shadow = Color.Hex(0x00100C, 0.6f);
        return node.With<ClipPlayer>(player =>
        {
            // With seconds at 1.5 the words are opaque from 0.15 to 1.2 and gone at 1.5. The alpha
            // keys stay in order only while seconds is above 0.45.
            player.playAutomatically = false;
            player.Add("Praise", seconds)
                .Track(alpha => words.alpha = alpha, (0, 0), (0.15f, 1), (seconds - 0.3f, 1), (seconds, 0))
                .Track(place => words.rect.anchoredPosition = place, Vector2.Zero, new Vector2(0, Rise), ease: Ease.Out);
        }).With<PreparableSoundHolder>(holder => holder.Prepare(sound)).As(out _animation);
    }
}
