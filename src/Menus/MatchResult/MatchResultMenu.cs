/*
 * Shows a club match result in steps that the caller starts one by one. Prepare needs only the
 * club and sets an empty stage; Fill adds both players and the rewards and fades the content in;
 * ShowMatchResult then tells the outcome through a Run. Missions, the advert bonus and the final
 * state with its continue button are further steps, each returned as an operation to wait for.
 * They pass through StartStep, which refuses a new step while the last is unfinished. Clicks are
 * only handed out, and skipping comes back in as a cancellation token.
 */
using System.Collections;
using Client.Ui.MatchShows;
using Client.Ui.Seasons;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Goods;
using Common.CancellationToken;
using Common.Core.Common.Ui.Utilities;
using Common.Core.Ui.Tutorial.Character;
using Common.Helpers;
using Common.Localization;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using Ui.Templates;
using static Common.GameplayProtocols.Player.ClubMatch.MatchResultServerContext;
using static Ui.Templates.Parts;

namespace Client.Ui.MatchResult;

/// <summary>Tells the outcome of a club match. Its steps are run one after another, each to its end.</summary>
public sealed partial class MatchResultMenu : BaseMenu, IMenu<MatchResultMenu.Context>
{
    private const float MissionsCardAnimationInterval = .2f;

    private Surface _room;
    private Image _logo;
    private Text _title;
    private ParticleSystem _confetti;
    private UiInputClickRegistrator _continueClickRegistrator;
    private UiInputClickRegistrator _skipClickRegistrator;
    private SimpleCounterAnimationWidget _rewardCounterAnimationWidget;
    private ResultAnimationController _resultAnimationController;
    private SimpleAnimationController _showMenuContentAnimationController;
    private TutorialCharacterWidget _tutorialCharacterWidget;
    private PlayerCardWidget _playerCardWidget;
    private PlayerAnimationController _playerAnimationController;
    private OpponentCardWidget _opponentCardWidget;
    private OpponentAnimationController _opponentAnimationController;
    private AdsWinnerBonusWidget _adsWinnerBonusWidget;
    private MatchResultMissionsProgressWidget _missionsProgressWidget;
    /// <summary>
    /// Set by Fill and read by Run at the end of a won match, so it must not change before that
    /// step is over.
    /// </summary>
    private FullContext.ISlotReward? _slotReward;
    /// <summary>
    /// The step started last, kept even after it has finished; null before the first one.
    /// </summary>
    private IAsyncOperation? _step;

    public IUiInputClickRegistrator continueClickRegistrator => _continueClickRegistrator;
    public IUiInputClickRegistrator skipClickRegistrator => _skipClickRegistrator;
    public AdsWinnerBonusWidget adsWinnerBonusWidget => _adsWinnerBonusWidget;
    public MatchResultMissionsProgressWidget missionsProgressWidget => _missionsProgressWidget;

    /// <summary>
    /// Brings the three controllers back to their rewound state and hides the content, which stays
    /// unseen until Fill plays the fade.
    /// </summary>
    public void Prepare(Context context)
    {
        _showMenuContentAnimationController.SetNormalizedTimeWithStop(0);
        var room = MatchShowParts.CreateRoom(context.club);
        _room.picture = room;
        _opponentCardWidget.SetRoom(room);
        _logo.sprite = context.club.logo;
        // Runs downwards, from the full reward to 0, since the pot empties while the winner's
        // counter climbs.
        _rewardCounterAnimationWidget.PrepareAnimation(context.club.clubMatchConfig.softCurrencyReward, 0);
        _resultAnimationController.Rewind();
        _playerAnimationController.Rewind();
        _opponentAnimationController.Rewind();
        // Both start switched off: Fill decides on the advert bonus, and the missions wait for
        // their own step.
        _adsWinnerBonusWidget.sceneObject.SetActive(false);
        _missionsProgressWidget.sceneObject.SetActive(false);
    }

    /// <summary>
    /// Call it after Prepare, which would hide the content again, and before ShowMatchResult, which
    /// adds its differences to the ratings set here.
    /// </summary>
    public void Fill(FullContext context)
    {
        // The player's level is the one before the reward, taken from oldProgressView. The
        // accountProgressLevelIndex of a participant is used for the opponent only.
        Fill(_playerCardWidget, context.player, context.accountProgressReward.oldProgressView.levelIndex);
        Fill(_opponentCardWidget, context.opponent, context.opponent.accountProgressLevelIndex);
        // Switches the token row off; of the four tellings, only a regular win sets it anew.
        _playerCardWidget.SetSeasonTokensDiff(0);
        switch (_slotReward = context.slotReward)
        {
            case null:
                _playerCardWidget.SetNoReward();
                break;
            case FullContext.InSlotLootBox box:
                _playerCardWidget.SetRewardLootBox(box.icon, box.title);
                break;
            case FullContext.OutOfSlotLootBox box:
                _playerCardWidget.SetFullSlotLootBox(box.icon);
                break;
            default:
                throw new Exception("Unhandled Context.IReward type");
        }
        _adsWinnerBonusWidget.sceneObject.SetActive(context.adsWinnerSoftCurrencyBonus != null);
        if (context.adsWinnerSoftCurrencyBonus is { } bonus)
            _adsWinnerBonusWidget.Prepare(bonus.amount);
        _showMenuContentAnimationController.Play(1);
    }

    /// <param name="playingSounds">Gets the sounds that the caller is to stop when the menu closes.</param>
    public IAsyncOperation ShowMatchResult(
        bool isPlayerWin, ParticipantReward playerReward, ParticipantReward opponentReward, ICancellationToken skipAnimation, List<ISound> playingSounds,
        bool isFirstMatch)
    {
        var run = new Run(this, playerReward, opponentReward, skipAnimation, playingSounds);
        // A win has the same title in any match; only a lost first match has words of its own.
        _title.text = Texts.Get(isPlayerWin ? "YouWin" : isFirstMatch ? "ResultFirstLost" : "ResultLost");
        (isPlayerWin ? Triumph : Display).ApplyTo(_title);
        _playerCardWidget.SetPraise(isPlayerWin);
        // Can be fixed to true, because the opponent's winner clip plays only in the telling where
        // the opponent has won.
        _opponentCardWidget.SetPraise(true);
        // The tellings are iterators, so the switch only picks one. Its code starts to run once
        // StartStep has accepted it.
        return StartStep((isFirstMatch, isPlayerWin) switch
        {
            (false, true) => run.PlayerWinResultAnimation(),
            (false, false) => run.OpponentWinResultAnimation(),
            (true, true) => run.PlayerWinFirstMatchResultAnimation(),
            (true, false) => run.PlayerLoseFirstMatchResultAnimation(),
        });
    }

    /// <param name="missions">At least one.</param>
    public IAsyncOperation ShowMissionResult(MissionNotificationCardWidget.Context[] missions, ICancellationToken skipAnimation) =>
        StartStep(PlayMissionsAnimation(missions, skipAnimation));

    /// <summary>
    /// Takes the skip area away and brings the continue button, so it belongs after the steps that
    /// a click may skip.
    /// </summary>
    public IAsyncOperation ShowFinalResult(ICancellationToken skipAnimation) => StartStep(_resultAnimationController.PlayFinishShowAnimation(skipAnimation));

    public IAsyncOperation ShowAdsSoftCurrencyBonus(long softCurrencyBonus, ICancellationToken cancellationToken)
        => StartStep(PlayPlayerAdSoftBonusAnimation(softCurrencyBonus, cancellationToken));

    /// <summary>
    /// Sets the starting values for either side. SetRating must have run here before a Run adds its
    /// differences.
    /// </summary>
    internal static void Fill(BaseCard card, Participant participant, int levelIndex)
    {
        card.SetName(participant.nickname.value, participant.nickname.isPremium);
        card.SetAvatar(participant.avatar);
        card.SetRating(participant.initialRating);
        card.SetAssistant(participant.assistant);
        card.SetAccountProgressLevel(levelIndex, participant.levelBackground);
    }

    /// <summary>
    /// The throw comes before the assignment, so a refused call leaves the running step in place.
    /// Null or a finished step lets the new one in.
    /// </summary>
    private IAsyncOperation StartStep(IEnumerator step)
        => _step = _step is { isFinished: false } ? throw new Exception("Animation is already running!") : this.StartOperation(step);

    /// <summary>
    /// Prepare left the widget switched off, so it is switched on before it is filled. The first
    /// clip also removes the opponent's card, whose place the missions take, and the progress fills
    /// only after that.
    /// </summary>
    private IEnumerator PlayMissionsAnimation(MissionNotificationCardWidget.Context[] missions, ICancellationToken token)
    {
        _missionsProgressWidget.sceneObject.SetActive(true);
        _missionsProgressWidget.Prepare(missions);
        yield return _resultAnimationController.PlayMissionsProgressAnimation(token);
        yield return _missionsProgressWidget.PlayMissionsProgressFillAnimation(token, MissionsCardAnimationInterval, animationSpeed: 1);
    }

    /// <summary>
    /// Goes on from the sum already on the card, so ShowMatchResult should have finished its
    /// counts. The clip is the one used for the assistant's bonus, with the ribbon's text replaced.
    /// </summary>
    private IEnumerator PlayPlayerAdSoftBonusAnimation(long bonus, ICancellationToken token)
    {
        yield return _resultAnimationController.PlayAdWatchedAnimation(token);
        _playerCardWidget.AddSoftBonus(bonus);
        yield return _playerAnimationController.PlaySoftBonusAnimation(token);
    }

    public sealed record Context(Club club);

    public sealed record Participant(Participant.Nickname nickname, ProfileAvatarView avatar, int initialRating, int accountProgressLevelIndex)
    {
        /// <summary>
        /// Null switches the assistant's widget off.
        /// </summary>
        public AssistantView? assistant { get; init; }
        public SceneObject? levelBackground { get; init; }

        public sealed record Nickname(string value, bool isPremium);
    }

    public sealed record FullContext(Participant player, Participant opponent, AccountProgressAppliedGoodView accountProgressReward)
    {
        /// <summary>
        /// Marks the kinds of slot reward. A new kind needs a case in Fill, which throws on unknown
        /// ones, and a look at PlaySlotRewardAnimation in Run, which treats it as a box without a
        /// slot.
        /// </summary>
        public interface ISlotReward;

        public ISlotReward? slotReward { get; init; }
        /// <summary>
        /// Null means there is no advert bonus, and Fill then keeps its widget off.
        /// </summary>
        public AdsWinnerSoftCurrencyBonus? adsWinnerSoftCurrencyBonus { get; init; }

        public sealed record InSlotLootBox(Sprite icon, string title) : ISlotReward;

        /// <summary>The box was won, but every slot was taken.</summary>
        public sealed record OutOfSlotLootBox(Sprite icon) : ISlotReward;

        public sealed record AdsWinnerSoftCurrencyBonus(long amount);
    }
}
