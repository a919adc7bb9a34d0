using Common.Core.Configuration;
using Orvex;
using QuarnMobile.SoundManager;

namespace Client.Core.Sounds;

/// <summary>Lets the balls of a table on this device be heard.</summary>
public sealed class BilliardSounds : KelvoBehavior
{
    private CollisionSoundsApplier? _collisions;

    protected override void OnStarted() => _collisions = new CollisionSoundsApplier(Billiard.instance.simulator, Billiard.instance.physics,
        CoreConfigurationStaticContainer.instance.soundsConfig, SoundManagerStaticContainer.instance!);

    protected override void OnDestroyed() => _collisions?.Deinitialize();
}
