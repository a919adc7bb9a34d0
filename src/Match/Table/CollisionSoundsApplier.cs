using Billiard.Physics;
using Billiard.Physics.Results;
using Common.Pool.Core.Processes.Simulator;
using Common.Sounds;
using QuarnMobile.SoundManager;

namespace Client.Core;

/// <summary>Balls that click against each other and against cushions: of many contacts at once, the loudest.</summary>
public sealed class CollisionSoundsApplier
{
    private const int MaxCollisionSoundsCount = 4;
    private const int ProposedMaxBallCollisionEventsCount = 32;
    private const int ProposedMaxWallCollisionEventsCount = 8;

    private readonly List<CollisionSoundInfo> _ballCollisionEvents = new(ProposedMaxBallCollisionEventsCount);
    private readonly List<CollisionSoundInfo> _wallCollisionEvents = new(ProposedMaxWallCollisionEventsCount);
    private readonly Simulator _simulator;
    private readonly BilliardPhysics _physics;
    private readonly SoundsConfig _soundsConfig;
    private readonly ISoundManager _soundManager;

    public CollisionSoundsApplier(Simulator simulator, BilliardPhysics physics, SoundsConfig soundsConfig, ISoundManager soundManager)
    {
        (_simulator, _physics, _soundsConfig, _soundManager) = (simulator, physics, soundsConfig, soundManager);
        _simulator.onSimulationResult += OnSimulationResult;
    }

    public void Deinitialize() => _simulator.onSimulationResult -= OnSimulationResult;

    private void OnSimulationResult(SimulationResult result)
    {
        using var _ = BilliardProfiler.ProcessSounds();
        var timeStep = (float)_physics.timeStep;
        _ballCollisionEvents.Clear();
        _wallCollisionEvents.Clear();
        foreach (var collision in result.ballCollisionEvents ?? [])
            _ballCollisionEvents.Add(new((float)collision.time * timeStep, (float)collision.collisionIntense));
        foreach (var collision in result.wallCollisionEvents ?? [])
            _wallCollisionEvents.Add(new((float)collision.time * timeStep, (float)collision.collisionIntense));

        SortLoudestFirst(_ballCollisionEvents);
        for (var i = 0; i < Math.Min(_ballCollisionEvents.Count, MaxCollisionSoundsCount); i++)
        {
            var (delay, intensity) = _ballCollisionEvents[i];
            _soundManager.PlaySound(_soundsConfig.hitBallSoundName, delay)
                .SetVolume(_soundsConfig.GetHitBallSoundVolume(intensity)).SetPitch(_soundsConfig.GetHitBallSoundPitch(intensity));
        }

        SortLoudestFirst(_wallCollisionEvents);
        for (var i = 0; i < Math.Min(_wallCollisionEvents.Count, MaxCollisionSoundsCount); i++)
        {
            var (delay, intensity) = _wallCollisionEvents[i];
            _soundManager.PlaySound(_soundsConfig.hitWallSoundName, delay).SetVolume(_soundsConfig.GetHitWallSoundVolume(intensity));
        }
    }

    private static void SortLoudestFirst(List<CollisionSoundInfo> collisions) =>
        collisions.Sort(static (a, b) => b.collisionIntense.CompareTo(a.collisionIntense));

    private readonly record struct CollisionSoundInfo(float delay, float collisionIntense);
}
