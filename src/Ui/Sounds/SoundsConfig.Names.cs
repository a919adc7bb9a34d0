/*
 * Turns the sound assets that SoundsConfig holds into the names that playback works with.
 * SoundsConfigContainer.Play takes a function from SoundsConfig to a string, which these
 * properties fit: it picks a name from the current instance and hands it to PlaySound. Names are
 * read from the fields on every access and not stored, so a replaced asset shows at the next read.
 * Nothing checks for null, so an asset that is null fails when its name is asked for, not when the
 * config is built.
 */
namespace Common.Sounds;

partial class SoundsConfig
{
    /// <summary>
    /// The first four give the name of a whole SMSoundVariationsPreset, not of one SMAudioUnit in
    /// it. How loud or high a hit sounds is not part of the name; callers get that from methods
    /// such as GetHitCueSoundVolume.
    /// </summary>
    public string hitCueSoundName => hitCueSound.name;
    public string hitBallSoundName => hitBallSound.name;
    public string hitWallSoundName => hitWallSound.name;
    public string pocketBallRollingSoundName => pocketBallRollingSound.name;

    public string ballGutterRollingSoundName => ballGutterRollingSound.name;
    public string playerTurnSoundName => playerTurnSound.name;
    public string opponentTurnSoundName => opponentTurnSound.name;
    public string ballTypeDefinedSoundName => ballTypeDefinedSound.name;
    public string foulSoundName => foulSound.name;
    public string countdownSoundName => countdownSound.name;
    public string inARowSoundName => inARowSound.name;
    public string denialWinnerSoundName => denialWinnerSound.name;
    public string fireworksStartSoundName => fireworksStartSound.name;
    public string fireworksLoopSoundName => fireworksLoopSound.name;
    public string shakeBallsSoundName => shakeBallsSound.name;
    /// <summary>
    /// The naming pattern breaks here: this property adds only Name to its field, while the next
    /// adds SoundName to a field without Sound. Look up both names before renaming either.
    /// </summary>
    public string matchWrongTapName => matchWrongTap.name;
    public string tokensIntoButtonSoundName => tokensIntoButton.name;

    public string woodLockerAppearSoundName => woodLockerAppear.name;
    public string woodLockerDisappearSoundName => woodLockerDisappear.name;
    public string woodLockerDestroySoundName => woodLockerDestroy.name;
    public string reverseStepSoundName => reverseStep.name;
    public string pocketDebuffSoundName => pocketDebuff.name;
    public string pocketBuffSoundName => pocketBuff.name;
    public string blastHitSoundName => blastHit.name;
    public string pveHandBoosterSoundName => pveHandBooster.name;
    public string pveLoseSoundName => pveLose.name;

    public string modalMenuShowSoundName => modalMenuShowSound.name;
    public string modalMenuHideSoundName => modalMenuHideSound.name;
    public string buttonTapSoundName => buttonTapSound.name;
    public string buttonCurrencyPurchaseSoundName => buttonCurrencyPurchaseSound.name;
    public string ageSliderSoundName => ageSlider.name;

    public string startSearchOpponentMenuSoundName => startSearchOpponentMenuSound.name;
    public string searchOpponentSoundName => searchOpponentSound.name;
    public string opponentFoundSoundName => opponentFoundSound.name;
    public string vsAppearSoundName => vsAppearSound.name;
    public string matchSearchRewardPanelAppearSoundName => matchSearchRewardPanelAppearSound.name;
    public string matchResultWinnerAppearSoundName => matchResultWinnerAppearSound.name;
    public string matchResultPanelsAppearSoundName => matchResultPanelsAppearSound.name;
    public string assistantBonusAppearSoundName => assistantBonusAppearSound.name;
    public string clubsPointsChangeSoundName => clubsPointsChangeSound.name;
    public string softCurrencyCounterChangeSoundName => softCurrencyCounterChangeSound.name;
    public string hardCurrencyCounterChangeSoundName => hardCurrencyCounterChangeSound.name;

    public string consumedCueCommonCardAppearSoundName => consumedCueCommonCardAppearSound.name;
    public string consumedCueRareCardAppearSoundName => consumedCueRareCardAppearSound.name;
    public string consumedCueEpicCardAppearSoundName => consumedCueEpicCardAppearSound.name;
    public string consumedSoftCurrencyCardAppearSoundName => consumedSoftCurrencyCardAppearSound.name;
    public string consumedHardCurrencyCardAppearSoundName => consumedHardCurrencyCardAppearSound.name;
    public string consumedResultCardAppearSoundName => consumedResultCardAppearSound.name;
    public string consumedItemCounterSoundName => consumedItemCounterSound.name;
    public string goodOpenCounterAppearSoundName => goodOpenCounterAppearSound.name;
    public string goodOpenNewSoundName => goodOpenNewSound.name;
    public string lootboxAppearSoundName => lootboxAppearSound.name;
    public string lootBoxOpeningSoundName => lootBoxOpeningSound.name;

    public string cueUpgradeParameterSoundName => cueUpgradeParameterSound.name;
    public string unlockClubSoundName => unlockClubSound.name;
    /// <summary>
    /// Ends without Name, yet gives a string like its neighbours; the asset itself is
    /// unlockUpgradeCueSound.
    /// </summary>
    public string unlockUpgradeCue => unlockUpgradeCueSound.name;
    public string unlockSeasonPassSoundName => unlockSeasonPassSound.name;
    public string cuesCollectionRankStageUnlockSoundName => cuesCollectionRankStageUnlockSound.name;
    public string assistantEnergyRechargeSoundName => assistantEnergyRechargeSound.name;

    public string pitfallEventStartSoundName => pitfallEventStart.name;
    public string pitfallEventJumpSoundName => pitfallEventJump.name;
    public string pitfallEventCompleteSoundName => pitfallEventComplete.name;
    /// <summary>
    /// The field has Event in its name and the property does not, so the two can't be matched by
    /// suffix alone.
    /// </summary>
    public string treasureIslandsStartSoundName => treasureIslandsEventStart.name;
    public string treasureIslandsRewardSoundName => treasureIslandsEventReward.name;

    /// <summary>
    /// Builds a new array on every access, so keep the result when several names are needed. The
    /// order is that of bullsEyeCircleSounds, and an index means the same sound in both. An empty
    /// list gives an empty array.
    /// </summary>
    public string[] bullsEyeCircleSoundNames => [.. bullsEyeCircleSounds.Select(static sound => sound.name)];
}
