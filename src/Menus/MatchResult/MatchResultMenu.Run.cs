/*
 * Tells one match result step by step: numbers are put on the cards, then the clips that show them
 * are run. ShowMatchResult picks one of the four public tellings by winner and by first match, and
 * each is put together from the private steps. Card changes stand between yields, so they wait for
 * the clip before them, and the order of the lines is the order on the screen. The skip token goes
 * to each clip, and sounds started through Play are collected in the caller's list. The menu must
 * be filled first, as starting ratings and the slot reward come from there.
 */
using System.Collections;
using Client.StaticContainers;
using Common.CancellationToken;
using Common.Core.Ui.Tutorial.Character;
using Common.GameplayProtocols.Player.Goods;
using Common.Sounds;
using QuarnMobile.MathHelpers;
using QuarnMobile.SoundManager;
using static Common.GameplayProtocols.Player.ClubMatch.MatchResultServerContext;

namespace Client.Ui.MatchResult;

partial class MatchResultMenu
{
    /// <summary>One telling of a result. Skipped, it makes the same changes in the same order, only without waiting.</summary>
    private sealed class Run(MatchResultMenu menu, ParticipantReward playerReward, ParticipantReward opponentReward, ICancellationToken skip, List<ISound> playingSounds)
    {
        /// <summary>
        /// Taken from the menu when the Run is made, so the menu must have been built by then.
        /// ShowMatchResult makes a new Run for each result.
        /// </summary>
        private readonly ResultAnimationController _screen = menu._resultAnimationController;
        private readonly PlayerCardWidget _playerCard = menu._playerCardWidget;
        private readonly PlayerAnimationController _player = menu._playerAnimationController;
        private readonly OpponentCardWidget _opponentCard = menu._opponentCardWidget;
        private readonly OpponentAnimationController _opponent = menu._opponentAnimationController;
        /// <summary>
        /// Null when the reward has no account progress or no applied good. The experience then
        /// counts as 0, which hides its row.
        /// </summary>
        private readonly AccountProgressAppliedGood? _experience = playerReward.accountProgressReward?.appliedGood;

        public IEnumerator PlayerWinResultAnimation()
        {
            // An array, because it is read twice. Missing experience or modifiers give an empty
            // one and so a bonus of 0.
            var leagueModifiers = _experience?.modifiers?.OfType<LeagueAccountProgressModifier>().ToArray() ?? [];
            // The total already contains the league part, which gets its own clip later, so it is
            // taken out here. With a total of 120 and one modifier going from 100 to 120, the
            // league bonus is 20 and the row opens at 100.
            var leagueBonus = leagueModifiers.Sum(modifier => modifier.afterModification - modifier.beforeModification);
            var baseExperience = (_experience?.totalExperienceDiff ?? 0) - leagueBonus;
            yield return _screen.PlayStartShowAnimation(skip);
            // Has to come after the start clip: that clip switches the experience row on, and
            // SetGains switches it off again when the experience is 0.
            SetGains(baseExperience);
            _playerCard.SetSeasonTokensDiff(playerReward.seasonTokens?.count ?? 0);
            yield return CelebratePlayer();
            yield return ShowGains();
            if (playerReward.seasonTokens != null)
                yield return _screen.PlaySeasonTokensResultAnimation(skip);
            yield return _screen.PlayPlayerSoftResultAnimation(skip);
            // Runs before the bonuses, since AddRatingBonus prepares the same rating counter anew,
            // starting from the rating with the difference already added.
            yield return MoveRatings(_player, playerReward, _opponent, opponentReward);
            yield return PlayPlayerBonusAnimation(playerReward.clubPointsBonus);
            // With a league bonus of 0 or less an empty list is walked instead, so no multiplier
            // clip plays.
            foreach (var modifier in leagueBonus > 0 ? leagueModifiers : [])
                yield return PlayPlayerAccountProgressBonusAnimation(baseExperience, modifier.multiplier);
            if (playerReward.seasonTokens is { } tokens)
                yield return PlayPlayerSeasonTokensBonusAnimation(tokens.count, tokens.multiplier);
            yield return PlayOpponentBonusAnimation(opponentReward.clubPointsBonus);
            yield return PlaySlotRewardAnimation();
        }

        /// <summary>
        /// Experience is shown in one sum, league part included. There is no confetti, multiplier
        /// clip or slot reward here, and the token row stays off because Fill set it to 0.
        /// </summary>
        public IEnumerator OpponentWinResultAnimation()
        {
            yield return _screen.PlayStartShowAnimation(skip);
            SetGains(_experience?.totalExperienceDiff ?? 0);
            PlayPanelsSound();
            yield return _opponent.PlayWinnerAnimation(skip);
            yield return ShowGains();
            PlayWinnerSound();
            yield return _screen.PlayOpponentSoftResultAnimation(skip);
            yield return MoveRatings(_opponent, opponentReward, _player, playerReward);
            yield return PlayPlayerBonusAnimation(playerReward.clubPointsBonus);
            yield return PlayOpponentBonusAnimation(opponentReward.clubPointsBonus);
        }

        /// <summary>
        /// Sets the soft currency only, since the start clip of this telling switches the rating
        /// and experience rows off. The bonus steps get 0 for the rating, which still lets other
        /// kinds of help and assistant points trigger them.
        /// </summary>
        public IEnumerator PlayerWinFirstMatchResultAnimation()
        {
            yield return _screen.PlayStartShowFirstMatchWinAnimation(skip);
            SetSoftGains();
            yield return CelebratePlayer();
            PlayPanelsSound();
            yield return _screen.PlaySoftResultAnimation(skip);
            PlayPanelsSound();
            yield return _screen.PlayPlayerSoftResultAnimation(skip);
            yield return PlayPlayerBonusAnimation(0);
            yield return PlayOpponentBonusAnimation(0);
            yield return PlaySlotRewardAnimation();
        }

        /// <summary>
        /// The tutorial character slides in instead of the opponent's card, so that card gets no
        /// numbers. The player is celebrated and paid from the pot despite the loss.
        /// </summary>
        public IEnumerator PlayerLoseFirstMatchResultAnimation()
        {
            menu._tutorialCharacterWidget.ShowCharacter(TutorialCharacterWidget.AnimationType.Wink);
            yield return _screen.PlayStartShowFirstMatchLoseAnimation(skip);
            _playerCard.SetSoftDiff(0, playerReward.softCurrencyReward);
            yield return CelebratePlayer();
            PlayPanelsSound();
            yield return _screen.PlaySoftResultAnimation(skip);
            yield return _screen.PlayPlayerSoftResultAnimation(skip);
            yield return PlayPlayerBonusAnimation(playerReward.clubPointsBonus);
        }

        /// <summary>
        /// SetRatingDiff adds to the rating that Fill has set, so a second call in the same telling
        /// would count the difference twice.
        /// </summary>
        private void SetGains(long experience)
        {
            _playerCard.SetRatingDiff(playerReward.clubPointsDiff);
            _opponentCard.SetRatingDiff(opponentReward.clubPointsDiff);
            _playerCard.SetAccountProgressExperienceDiff(experience);
            SetSoftGains();
        }

        private void SetSoftGains()
        {
            _playerCard.SetSoftDiff(0, playerReward.softCurrencyReward);
            _opponentCard.SetSoftDiff(0, opponentReward.softCurrencyReward);
        }

        /// <summary>
        /// Not an iterator, unlike the steps around it: sounds and confetti start at the call
        /// itself, and only the returned clip is left to be run.
        /// </summary>
        private IEnumerator CelebratePlayer()
        {
            PlayPanelsSound();
            PlayWinnerSound();
            menu._confetti.Play();
            return _player.PlayWinnerAnimation(skip);
        }

        private IEnumerator ShowGains()
        {
            yield return _screen.PlayRatingResultAnimation(skip);
            PlayPanelsSound();
            yield return _screen.PlaySoftResultAnimation(skip);
            PlayPanelsSound();
            yield return _screen.PlayAccountProgressExperienceResultAnimation(skip);
        }

        /// <summary>
        /// Each side moves only in its expected direction, so a winner with a difference of 0 or a
        /// loser who drops nothing gets no clip. With +10 and -4 both play, the winner first.
        /// SetGains has prepared the counters before.
        /// </summary>
        private IEnumerator MoveRatings(BaseAnimationController winner, ParticipantReward won, BaseAnimationController loser, ParticipantReward lost)
        {
            if (won.clubPointsDiff > 0)
                yield return winner.PlayRatingUpAnimation(skip);
            if (lost.clubPointsDiff < 0)
                yield return loser.PlayRatingDownAnimation(skip);
        }

        /// <summary>
        /// An applied additional reward counts as help from the assistant, even without a bonus in
        /// rating or currency.
        /// </summary>
        private IEnumerator PlayPlayerBonusAnimation(int ratingBonus)
            => PlayBonusAnimation(_player, _playerCard, playerReward, ratingBonus, playerReward.additionalReward?.appliedGood != null);

        private IEnumerator PlayOpponentBonusAnimation(int ratingBonus) => PlayBonusAnimation(_opponent, _opponentCard, opponentReward, ratingBonus, false);

        /// <summary>
        /// Help means an additional reward, a rating bonus or a soft currency bonus. Assistant
        /// points alone start the step too, but do not show the ability: with 3 points and nothing
        /// else, the points are shown, the character clip plays and both bonus blocks are passed
        /// over. With neither help nor points it ends before the sound.
        /// </summary>
        private IEnumerator PlayBonusAnimation(BaseAnimationController clips, BaseCard card, ParticipantReward reward, int ratingBonus, bool hasAdditionalReward)
        {
            var points = reward.assistantPointsReward?.pointsDiff ?? 0;
            var hasHelped = hasAdditionalReward || ratingBonus > 0 || reward.softCurrencyBonus > 0;
            if (!hasHelped && points <= 0)
                yield break;
            SoundsConfigContainer.Play(sounds => sounds.assistantBonusAppearSoundName);
            if (hasHelped)
                card.ShowAssistantAbility();
            if (points > 0)
                card.ShowAssistantPoints(points);
            yield return clips.PlayCharacterAnimation(skip);
            if (ratingBonus > 0)
            {
                card.AddRatingBonus(ratingBonus);
                yield return clips.PlayRatingBonusAnimation(skip);
            }
            if (reward.softCurrencyBonus > 0)
            {
                card.AddSoftBonus(reward.softCurrencyBonus);
                yield return clips.PlaySoftBonusAnimation(skip);
            }
        }

        /// <summary>
        /// A multiplier of 1 changes nothing, so its clip is dropped. Otherwise the row counts on
        /// from the base experience, the number SetGains has left there.
        /// </summary>
        private IEnumerator PlayPlayerAccountProgressBonusAnimation(long experience, Multiplier multiplier)
        {
            if (multiplier.value == 1)
                yield break;
            _playerCard.SetAccountProgressBonus(experience, multiplier.ApplyTo(experience), multiplier);
            yield return _player.PlayAccountProgressBonusAnimationClip(skip);
        }

        /// <summary>
        /// The row opened on the plain count and goes on from it. With 0 tokens the step ends,
        /// because SetSeasonTokensDiff has switched the row off.
        /// </summary>
        private IEnumerator PlayPlayerSeasonTokensBonusAnimation(int count, Multiplier multiplier)
        {
            if (multiplier.value == 1 || count == 0)
                yield break;
            _playerCard.SetSeasonTokensBonus(count, multiplier.ApplyTo(count), multiplier);
            yield return _player.PlaySeasonTokensAnimationClip(skip);
        }

        /// <summary>
        /// Reads the reward that Fill stored in the menu; null means there is none. Whatever is not
        /// an InSlotLootBox gets the over-limit clip, so a new kind of reward needs its own branch
        /// here.
        /// </summary>
        private IEnumerator PlaySlotRewardAnimation()
        {
            if (menu._slotReward == null)
                yield break;
            PlayPanelsSound();
            yield return menu._slotReward is FullContext.InSlotLootBox ? _player.PlayLootBoxAnimationClip(skip) : _player.PlayOverLimitLootBoxAnimationClip(skip);
        }

        private void PlayPanelsSound() => Play(sounds => sounds.matchResultPanelsAppearSoundName);

        private void PlayWinnerSound() => Play(sounds => sounds.matchResultWinnerAppearSoundName);

        /// <summary>
        /// When no sound comes back there is nothing to stop later, so null is kept out of the
        /// list.
        /// </summary>
        private void Play(Func<SoundsConfig, string> soundName)
        {
            if (SoundsConfigContainer.Play(soundName) is { } sound)
                playingSounds.Add(sound);
        }
    }
}
