using System.Collections;
using Client.Core.SinglePlayer;
using Common.Core.Configuration;
using Common.Core.Hud;
using Common.Localization;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;
using SkelmoAnimationsLibrary;

namespace Client.Core.BullsEye;

/// <summary>What can be won with one shot at the target, and how it went.</summary>
[Original("Prefabs/Menus/Screens/CoreBullsEyePveScreen")]
public sealed partial class CoreBullsEyePveScreen : TableScreen
{
    private CoreBullsEyeRewardsWidget _rewardsWidget;
    private CoreBullsEyeLogoWidget _logoWidget;
    private SceneObject _lockedGo;
    private MessageView _winContent;
    private MessageView _looseContent;
    private ParticleSystem _confetti;

    public void SetRewards(CoreBullsEyeRewardWidget.Context[] rewardContexts) => _rewardsWidget.Fill(rewardContexts);

    public void MarkWon(int rewardIndex) => _rewardsWidget.MarkWon(rewardIndex);

    public void SetAttemptType(bool isFreeAttempt) => _logoWidget.SetLogoType(isFreeAttempt);

    public void SetLocked(bool isLocked) => _lockedGo.SetActive(isLocked);

    public IEnumerator PlayWinAnimation()
    {
        _confetti.Play();
        return PlayBanner(_winContent, new(CoreMessages.Victory, Texts.Get("BullsEyeHit")), sounds.fireworksLoopSoundName, true);
    }

    public IEnumerator PlayLooseAnimation() =>
        PlayBanner(_looseContent, new(CoreMessages.Info, Texts.Get("BullsEyeMiss"), Texts.Get("BullsEyeMissReason")), sounds.foulSoundName, false);

    protected override void OnStarted()
    {
        _winContent.Hide();
        _looseContent.Hide();
    }

    private static SoundsConfig sounds => CoreConfigurationStaticContainer.instance.soundsConfig;

    private IEnumerator PlayBanner(MessageView banner, MessageContent message, string soundName, bool isLooped)
    {
        var sound = SoundManagerStaticContainer.instance?.PlaySoundUi(soundName, 0).SetLooped(isLooped);
        try
        {
            yield return banner.Show(message);
        }
        finally
        {
            // also if the player leaves meanwhile
            sound?.Stop();
        }
    }
}
