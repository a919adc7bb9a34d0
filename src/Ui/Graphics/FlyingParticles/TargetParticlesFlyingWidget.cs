using System.Collections;
using Orvex;

namespace Common.Ui.Graphics.FlyingParticles;

/// <summary>Lets things fly on arcs from where they were won to where they are counted.</summary>
/// <param name="icon">What flies; a comet without one.</param>
public sealed partial class TargetParticlesFlyingWidget(string? icon = null) : KelvoBehavior
{
    private const float MinEmissionTime = .01f;
    private const float EndWithoutEmission = .05f;

    private const int CometParticles = 12;

    private ParticleSystem _particleSystem;
    private Procedure? _flyingCo;

    public TargetParticlesFlyingWidget() : this(null) { }

    /// <summary>A particle whose own way weighs less than this flies to the target.</summary>
    public float startFlyingEventValue { get; init; } = .95f;

    public bool isFinished => _flyingCo == null;

    public void StartFlying(TargetFlyingParticlesParams flyingParams)
    {
        transform.position = flyingParams.startPosition.position;
        var count = icon == null ? CometParticles : flyingParams.particlesCount;
        _particleSystem.maxParticles = count;
        var emissionTime = _particleSystem.duration - EndWithoutEmission;
        _particleSystem.rate = emissionTime <= MinEmissionTime ? 0 : count / emissionTime;
        _flyingCo = StartProcedure(Fly(flyingParams));
    }

    public void StopFlying()
    {
        _particleSystem.Stop(true);
        _flyingCo?.Stop();
        _flyingCo = null;
    }

    protected override void OnDisabled() => StopFlying();

    private IEnumerator Fly(TargetFlyingParticlesParams flyingParams)
    {
        yield return null;
        var previousCount = 0;
        var highestCount = 0;
        var hasStarted = false;
        _particleSystem.Play();
        while (_particleSystem.isPlaying)
        {
            _particleSystem.target = flyingParams.finishPosition.position;
            if (!hasStarted && IsAnyFlying())
            {
                hasStarted = true;
                flyingParams.onFlyingStarted?.Invoke();
            }
            var count = _particleSystem.count;
            highestCount = Math.Max(highestCount, count);
            if (count < previousCount)
                flyingParams.onProgress?.Invoke(1 - (float)count / highestCount);
            previousCount = count;
            yield return null;
        }
        flyingParams.onProgress?.Invoke(1);
        StopFlying();
    }

    private bool IsAnyFlying()
    {
        foreach (ref readonly var particle in _particleSystem.particles)
            if (_particleSystem.weightOverAge.Evaluate(particle.age) < startFlyingEventValue)
                return true;
        return false;
    }
}
