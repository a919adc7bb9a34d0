using Common.Core.Configuration;
using Orvex;
using QuarnMobile.SoundManager;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Core.Messages;

/// <summary>Celebrates whenever the winner is announced.</summary>
public sealed class WinnerAnimationAdapter : KelvoBehavior
{
    private const float WindowHeight = 1080;

    protected override Node Build() =>
        Box(Confetti(out var confetti).With<ParticleSystem>(particles => particles.playAutomatically = true)).Size(0, WindowHeight);

    protected override void OnEnabled() => PlayFireworksStartSound();

    private static void PlayFireworksStartSound() =>
        SoundManagerStaticContainer.instance?.PlaySound(CoreConfigurationStaticContainer.instance.soundsConfig.fireworksStartSoundName, 0);
}
