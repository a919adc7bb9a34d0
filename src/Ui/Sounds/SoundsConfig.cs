/*
 * Holds the sound assets, bank names, music names and mixing values of the game, and works out how
 * loud or high a hit sounds. Callers pass the strength of a hit to one of the Get methods, which
 * hands it to its own CurveConfig; that fits the strength into the curve's range and stretches the
 * result to a volume or pitch. Assets are played by name, through the string properties of this
 * class that read the fields below. The fields are public and can be written at any time, so a
 * change counts from the next call.
 */
using Orvex;
using QuarnMobile.SoundManager;

namespace Common.Sounds;

/// <summary>The sound of each event in the game.</summary>
public sealed partial class SoundsConfig
{
    /// <summary>
    /// Each curve has its own range of input and output, so volume and pitch of one ball hit can
    /// react differently to the same strength.
    /// </summary>
    public required CurveConfig hitCueVolumeCurve;
    public required CurveConfig hitBallVolumeCurve;
    public required CurveConfig hitBallPitchCurve;
    public required CurveConfig hitWallVolumeCurve;

    /// <summary>
    /// Presets rather than single units; their name properties give the preset's name.
    /// </summary>
    public required SMSoundVariationsPreset hitCueSound;
    public required SMSoundVariationsPreset hitBallSound;
    public required SMSoundVariationsPreset hitWallSound;
    public required SMSoundVariationsPreset pocketBallRollingSound;

    /// <summary>
    /// From here on each field is one SMAudioUnit. A new one needs a property for its name too, as
    /// SoundsConfigContainer.Play works with strings.
    /// </summary>
    public required SMAudioUnit ballGutterRollingSound;
    public required SMAudioUnit playerTurnSound;
    public required SMAudioUnit opponentTurnSound;
    public required SMAudioUnit ballTypeDefinedSound;
    public required SMAudioUnit foulSound;
    public required SMAudioUnit countdownSound;
    public required SMAudioUnit inARowSound;
    public required SMAudioUnit denialWinnerSound;
    public required SMAudioUnit fireworksStartSound;
    public required SMAudioUnit fireworksLoopSound;
    public required SMAudioUnit shakeBallsSound;
    public required SMAudioUnit matchWrongTap;
    public required SMAudioUnit tokensIntoButton;

    public required SMAudioUnit woodLockerAppear;
    public required SMAudioUnit woodLockerDisappear;
    public required SMAudioUnit woodLockerDestroy;
    public required SMAudioUnit reverseStep;
    public required SMAudioUnit pocketDebuff;
    public required SMAudioUnit pocketBuff;
    public required SMAudioUnit blastHit;
    public required SMAudioUnit pveHandBooster;
    public required SMAudioUnit pveLose;

    public required SMAudioUnit modalMenuShowSound;
    public required SMAudioUnit modalMenuHideSound;
    public required SMAudioUnit buttonTapSound;
    public required SMAudioUnit buttonCurrencyPurchaseSound;
    public required SMAudioUnit ageSlider;

    public required SMAudioUnit startSearchOpponentMenuSound;
    public required SMAudioUnit searchOpponentSound;
    public required SMAudioUnit opponentFoundSound;
    public required SMAudioUnit vsAppearSound;
    public required SMAudioUnit matchSearchRewardPanelAppearSound;
    public required SMAudioUnit matchResultWinnerAppearSound;
    public required SMAudioUnit matchResultPanelsAppearSound;
    public required SMAudioUnit assistantBonusAppearSound;
    public required SMAudioUnit clubsPointsChangeSound;
    public required SMAudioUnit softCurrencyCounterChangeSound;
    public required SMAudioUnit hardCurrencyCounterChangeSound;

    public required SMAudioUnit consumedCueCommonCardAppearSound;
    public required SMAudioUnit consumedCueRareCardAppearSound;
    public required SMAudioUnit consumedCueEpicCardAppearSound;
    public required SMAudioUnit consumedSoftCurrencyCardAppearSound;
    public required SMAudioUnit consumedHardCurrencyCardAppearSound;
    public required SMAudioUnit consumedResultCardAppearSound;
    public required SMAudioUnit consumedItemCounterSound;
    public required SMAudioUnit goodOpenCounterAppearSound;
    public required SMAudioUnit goodOpenNewSound;
    public required SMAudioUnit lootboxAppearSound;
    public required SMAudioUnit lootBoxOpeningSound;

    public required SMAudioUnit cueUpgradeParameterSound;
    public required SMAudioUnit unlockClubSound;
    public required SMAudioUnit unlockUpgradeCueSound;
    public required SMAudioUnit unlockSeasonPassSound;
    public required SMAudioUnit cuesCollectionRankStageUnlockSound;
    public required SMAudioUnit assistantEnergyRechargeSound;

    public required SMAudioUnit pitfallEventStart;
    public required SMAudioUnit pitfallEventJump;
    public required SMAudioUnit pitfallEventComplete;
    public required SMAudioUnit treasureIslandsEventStart;
    public required SMAudioUnit treasureIslandsEventReward;

    /// <summary>
    /// The order matters: bullsEyeCircleSoundNames keeps it, so moving an entry changes which name
    /// an index gives.
    /// </summary>
    public required List<SMAudioUnit> bullsEyeCircleSounds;

    /// <summary>
    /// Banks and music are held as plain names with no asset behind them, so a misspelt one is not
    /// noticed by the compiler.
    /// </summary>
    public required string commonSoundBankName;
    public required string coreSoundBankName;
    public required string metaSoundBankName;
    public required string pveSoundBankName;

    public required string lobbyMusicName;
    public required string matchMusicName;
    public required string matchResultWinMusicdName;
    public required string matchResultLoseMusicdName;

    /// <summary>
    /// Unlike the volume below, these two are not required: an initializer that leaves them out
    /// still compiles, and both are then 0.
    /// </summary>
    public float minIntervalMatchBackgroundSoundRepeat;
    public float maxIntervalMatchBackgroundSoundRepeat;
    public required float matchBackgroundSoundVolume;

    public required AudioSnapshot defaultSnapshot;
    public required AudioSnapshot rewardsSnapshot;
    public required float snapshotsTransitionDuration;

    public float GetHitCueSoundVolume(float force) => hitCueVolumeCurve.Evaluate(force);

    /// <summary>
    /// Takes the same input as GetHitBallSoundPitch, so one collision value serves for both.
    /// </summary>
    public float GetHitBallSoundVolume(float collisionIntense) => hitBallVolumeCurve.Evaluate(collisionIntense);

    public float GetHitBallSoundPitch(float collisionIntense) => hitBallPitchCurve.Evaluate(collisionIntense);

    public float GetHitWallSoundVolume(float collisionIntense) => hitWallVolumeCurve.Evaluate(collisionIntense);

    /// <summary>Stretches a curve over times and values of its own.</summary>
    public sealed class CurveConfig
    {
        public required Curve curve;
        /// <summary>
        /// The results at curve heights 0 and 1. They are not limits: a curve that goes above 1 or
        /// below 0 gives values outside them.
        /// </summary>
        public float minValue;
        public float maxValue;
        /// <summary>
        /// The input range that is spread over the whole curve; input outside it counts as the
        /// nearer end.
        /// </summary>
        public float minTime;
        public float maxTime;

        /// <summary>
        /// With times 2 to 10 and values 0.2 to 1, a time of 4 gives part 0.25; if the curve is 0.5
        /// there, the result is 0.2 + 0.8 * 0.5 = 0.6. A time of 12 would give 1.25 and is held at
        /// 1.
        /// </summary>
        public float Evaluate(float time)
        {
            // Equal times, as when both are left at 0, would divide by zero, so the start of the
            // curve is used for any input.
            var part = minTime == maxTime ? 0 : Math.Clamp((time - minTime) / (maxTime - minTime), 0, 1);
            return minValue + (maxValue - minValue) * curve.Evaluate(part);
        }
    }
}
