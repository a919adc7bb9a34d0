/*
 * Plays an effect as a particle system that Build creates, has set up by the given action and
 * keeps, so that starting it and checking for its end concern the same system.
 */
using Orvex;

namespace Common.Core.Visualizers.Effects;

/// <summary>An effect that is a burst of particles.</summary>
public sealed class BilliardSimpleParticleEffect(Action<ParticleSystem> setUp) : BilliardEffect
{
    private ParticleSystem _particles = null!;

    protected override bool IsPlaying() => _particles.isPlaying;

    protected override void PlayInternal() => _particles.Play();

    protected override Node Build() =>
        new Node("").With<SceneParticleGraphic>(graphic => graphic.sortOrder = TableLayers.Effects).With(setUp).As(out _particles);
}
