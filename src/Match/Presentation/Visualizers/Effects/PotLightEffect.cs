using Orvex;
using QuarnMobile.SoundHolder;

namespace Common.Core.Visualizers.Effects;

/// <summary>Tells by its colour what it means that a ball fell here, or was touched.</summary>
public sealed class PotLightEffect(Color color, float seconds, float radius, string sound) : BilliardPotEffect
{
    protected override Node Build() =>
        new Node("").With<PotLightPicture>(light =>
        {
            light.color = color;
            light.radius = radius;
            light.sortOrder = TableLayers.Effects;
            var player = light.GetOrAdd<ClipPlayer>();
            player.playAutomatically = false;
            player.Add("Light", seconds).Track(progress => light.progress = progress, 0, 1, ease: Ease.Out);
        }).With<PreparableSoundHolder>(holder => holder.Prepare(sound)).As(out _animation);
}
