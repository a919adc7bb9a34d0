using Billiard.Physics.Results;
using Common.Core.Configuration;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;

namespace Client.Core.Sounds;

/// <summary>Balls that click against each other and against cushions: of many contacts at once, the loudest.</summary>
public sealed class BilliardSounds : KelvoBehavior
{
    private const int MostAtOnce = 4;

    private readonly List<CollisionSoundInfo> _ballCollisionEvents = new(32);
    private readonly List<CollisionSoundInfo> _wallCollisionEvents = new(8);
    private SoundsConfig _soundsConfig = null!;
    private ISoundManager _soundManager = null!;

    protected override void OnCreated()
    {
        _soundsConfig = CoreConfigurationStaticContainer.instance.soundsConfig;
        _soundManager = SoundManagerStaticContainer.instance!;
    }

    protected override void OnStarted() => Billiard.instance.simulator.onSimulationResult += OnSimulationResult;

    private void OnSimulationResult(SimulationResult result)
    {
        var timeStep = (float)Billiard.instance.physics.timeStep;
        _ballCollisionEvents.Clear();
        _wallCollisionEvents.Clear();
        foreach (var collision in result.ballCollisionEvents ?? [])
            _ballCollisionEvents.Add(new((float)collision.time * timeStep, (float)collision.collisionIntense));
        foreach (var collision in result.wallCollisionEvents ?? [])
            _wallCollisionEvents.Add(new((float)collision.time * timeStep, (float)collision.collisionIntense));

        SortLoudestFirst(_ballCollisionEvents);
        for (var i = 0; i < Math.Min(_ballCollisionEvents.Count, MostAtOnce); i++)
        {
            var (delay, intensity) = _ballCollisionEvents[i];
            _soundManager.PlaySound(_soundsConfig.hitBallSoundName, delay)
                .SetVolume(_soundsConfig.GetHitBallSoundVolume(intensity)).SetPitch(_soundsConfig.GetHitBallSoundPitch(intensity));
        }

        SortLoudestFirst(_wallCollisionEvents);
        for (var i = 0; i < Math.Min(_wallCollisionEvents.Count, MostAtOnce); i++)
        {
            var (delay, intensity) = _wallCollisionEvents[i];
            _soundManager.PlaySound(_soundsConfig.hitWallSoundName, delay).SetVolume(_soundsConfig.GetHitWallSoundVolume(intensity));
        }
    }

    private static void SortLoudestFirst(List<CollisionSoundInfo> collisions) =>
        collisions.Sort(static (a, b) => b.collisionIntense.CompareTo(a.collisionIntense));

    private readonly record struct CollisionSoundInfo(float delay, float collisionIntense);
}
