using Common.Core.Configuration;
using Orvex;
using QuarnMobile.SoundManager;

namespace Client.Core.Messages;

/// <summary>Can be heard when the opponent never had a turn.</summary>
public sealed class DenialWinnerAnimationAdapter : KelvoBehavior
{
    protected override void OnEnabled() => PlayOpenSound();

    private static void PlayOpenSound() =>
        SoundManagerStaticContainer.instance?.PlaySound(CoreConfigurationStaticContainer.instance.soundsConfig.denialWinnerSoundName, 0);
}
