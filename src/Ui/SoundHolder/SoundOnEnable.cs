using Orvex;
using QuarnMobile.SoundManager;

namespace QuarnMobile.SoundHolder;

/// <summary>Is heard each time its object comes on.</summary>
public sealed class SoundOnEnable : KelvoBehavior
{
    public string? soundKey { get; set; }

    protected override void OnEnabled() => SoundManagerStaticContainer.instance?.PlaySoundUi(soundKey, 0);
}
