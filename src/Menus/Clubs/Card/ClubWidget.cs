/*
 * Fills and drives the card of one club. Prepare copies a Context into texts, bars, conditions and
 * rule rows, and has to come first, since it stores the price and the maximum of points that
 * SetSoftPrice and UpdateClubPoints read. After that, flows change single parts through
 * IClubWidget, such as the points, the season badge or the unlock conditions. The card has two
 * padlocks, one that swings and one that plays a clip, and the context's animation mode decides
 * which is seen. PlayUnlockAnimation runs the clip, whose event switches the card to its unlocked
 * look.
 */
using System.Collections;
using Client.Ui.ToolTips;
using Client.Ui.Views.Clubs;
using Client.Ui.Views.Seasons;
using Common.Helpers;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Widgets;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Letterforge.Helpers;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.SkelmoAnimation.Helpers;
using QuarnMobile.Ui.RectTransformUtilities;
using SkelmoAnimationsLibrary;
using TextFormatting;

namespace Client.Ui.Clubs;

/// <summary>The card of one club: what a match costs and brings, how far the player is, or what it takes to get in.</summary>
public sealed partial class ClubWidget(int clubIndex) : BaseMatchEntryWidget, IClubWidget
{
    private const int RewardSizePercent = 130;

    private SceneObject _activeGo;
    private SceneObject[] _lockedGos;
    private MatchEntryCard _card;
    private SafeAnimationController _animationController;
    /// <summary>
    /// The swinging padlock and, in the next field, the one that can spring open. PrepareLock
    /// leaves just one of the two active.
    /// </summary>
    private ClubLockAnimator _lockAnimator;
    private CanvasSkeleton _lockSkelmoAnimation;
    private ParticleSystem _unlockFlashVfx;
    private TextLocalization _clubNumberTextLocalization;
    private ClubTabsWidget _clubTabsWidget;
    private RectTransform _clubRuleWidgetsAnchor;
    private ClubRuleWidget _clubRuleWidgetPrefab;
    private SceneObject _clickIgnoringPanel;
    private UiInputClickRegistrator _lockedClickRegistrator;
    private ClubConditionWidget _clubPointsCondition;
    private ClubConditionWidget _cuesCollectionLevelCondition;
    private UiInputClickRegistrator _lockedToolTipClickRegistrator;
    private TitledToolTipSetup _lockedToolTip;
    private Text _winDiffPoints;
    private Text _loseDiffPoints;
    private Text _collectedPointsProgress;
    private ProgressBar _pointsProgress;
    private SceneObject _pointsCompletedGo;
    private UiInputClickRegistrator _lossToolTipClickRegistrator;
    private UntitledToolTipSetup _lossToolTip;
    private UiInputClickRegistrator _winToolTipClickRegistrator;
    private UntitledToolTipSetup _winToolTip;
    private UiInputClickRegistrator _progressToolTipClickRegistrator;
    private Text _priceText;
    private Text _rewardText;
    private UntitledToolTipSetup _rewardToolTip;
    private UiInputClickRegistrator _rewardToolTipClickRegistrator;
    private UiInputClickRegistrator _playClickRegistrator;
    private SceneObject _mottoGo;
    private SeasonBangeWidget _seasonBadgeWidget;
    private MaxProgressRewardsTabWidget _maxProgressRewardsTabWidget;
    private Text _shortRulesDescriptionText;
    /// <summary>
    /// Price and maximum are kept from the last Prepare, because the later calls to SetSoftPrice
    /// and UpdateClubPoints don't get the club's configuration again.
    /// </summary>
    private long _softCurrencyPrice;
    private int _maxClubPoints;

    public int clubIndex { get; } = clubIndex;
    public RectTransform rectTransform => rect;
    public IClickRegistrator playClickRegistrator => _playClickRegistrator;
    public IRectTransformProvider targetPlayMatchTutorialHelperHandRectTransformProvider => _playClickRegistrator.rect.ToRectTransformProvider();
    public IClickRegistrator lossToolTipClickRegistrator => _lossToolTipClickRegistrator;
    public UntitledToolTipSetup lossToolTip => _lossToolTip;
    public IClickRegistrator lockedToolTipClickRegistrator => _lockedToolTipClickRegistrator;
    public TitledToolTipSetup lockedToolTip => _lockedToolTip;
    public IClickRegistrator winToolTipClickRegistrator => _winToolTipClickRegistrator;
    public UntitledToolTipSetup winToolTip => _winToolTip;
    public IClickRegistrator rewardToolTipClickRegistrator => _rewardToolTipClickRegistrator;
    public UntitledToolTipSetup rewardToolTip => _rewardToolTip;
    public IClickRegistrator progressToolTipClickRegistrator => _progressToolTipClickRegistrator;
    /// <summary>
    /// Built anew at each read, from the place of the click area; the two keys are for a club with
    /// points still missing and for one at its maximum.
    /// </summary>
    public ClubProgressToolTipSetup progressToolTip => new(_progressToolTipClickRegistrator.rect, Direction.Up, "ClubProgressTip", "ClubProgressMaxTip");
    public IClickRegistrator lockedClickRegistrator => _lockedClickRegistrator;
    public IClickRegistrator maxProgressToolTipClickRegistrator => _maxProgressRewardsTabWidget.toolTipClickRegistrator;
    public GoodToolTipSetup avatarRewardToolTipSetup => _maxProgressRewardsTabWidget.toolTip;
    public RectTransform clubRatingConditionIconTransform => _clubPointsCondition.iconTransform;
    public RectTransform cuesCollectionLevelConditionIconTransform => _cuesCollectionLevelCondition.iconTransform;

    /// <summary>Makes the anchor hold a new card that is only there to be looked at.</summary>
    public static ClubWidget Display(RectTransform anchor, Func<int, string> getPath, Context context)
    {
        anchor.DestroyChildren();
        var card = anchor.engine.resources.Load<ClubWidget>(getPath(context.club.clubIndex))!.Instantiate(anchor);
        card.Prepare(context);
        // Has to follow Prepare, which switches the click-ignoring panel off again.
        card.SetClicksIgnoringMode();
        card.HidePlayButton();
        return card;
    }

    /// <summary>
    /// Sets the whole card from the context and can be called again on the same card. The price and
    /// the maximum are stored before anything else because the calls further down read them.
    /// </summary>
    public void Prepare(Context context)
    {
        var club = context.club;
        var match = club.clubMatchConfig;
        (_softCurrencyPrice, _maxClubPoints) = (match.softCurrencyPrice.amount, club.maxClubPoints);
        // Club indexes count from 0, the numbers players see from 1.
        _clubNumberTextLocalization.Format(club.clubIndex + 1);
        _winDiffPoints.text = FormatPoints($"+{match.winDiffPoints}");
        // The minus sign is part of the text and the amount loses its own, so a configured 3 and a
        // configured -3 both read as −3.
        _loseDiffPoints.text = FormatPoints($"−{Math.Abs(match.loseDiffPoints)}");
        _rewardText.text = Formatter.FormatWithSize(FormatChips(match.softCurrencyReward), RewardSizePercent);
        UpdateClubPoints(club.clubPoints);
        SetUnlocked(club.isUnlocked);
        SetSoftPrice();
        SetSeasonBadge(context.seasonTokensForWinningView);
        _clubPointsCondition.Prepare(club.totalClubPointsToUnlock, club.ratingConditionUnlocked);
        _cuesCollectionLevelCondition.Prepare(club.cuesCollectionLevelToUnlock, club.cuesCollectionLevelConditionUnlocked);
        _shortRulesDescriptionText.text = club.shortRulesDescription;
        // One row for each rule; the callback gets the row and its index, and fills it from the
        // rule at the same index.
        _clubRuleWidgetsAnchor.ResizeGrid(_clubRuleWidgetPrefab, club.rules.Length, (row, index) => row.Prepare(club.rules[index]));
        _maxProgressRewardsTabWidget.Prepare(club.maxProgressRewardsView);
        // Goes back to the first page, whichever tab was open before.
        _clubTabsWidget.SetTab(TabType.Info);
        _clickIgnoringPanel.SetActive(false);
        PrepareLock(context.animationMode);
    }

    /// <summary>
    /// Shows either the bar or the mark of completion, depending on whether the points equal the
    /// maximum stored by Prepare. With 68 of 120 points the text is 68/120 and the bar stands at
    /// about .57; with 120 the bar gives way to the mark.
    /// </summary>
    public void UpdateClubPoints(int clubPoints)
    {
        var isCompleted = clubPoints == _maxClubPoints;
        _collectedPointsProgress.text = $"{clubPoints}/{_maxClubPoints}";
        _pointsProgress.sceneObject.SetActive(!isCompleted);
        _pointsCompletedGo.SetActive(isCompleted);
        // Points and maximum differ here, so a club with 0 of 0 points counts as completed and
        // never gets to the division.
        if (!isCompleted)
            _pointsProgress.Set((float)clubPoints / _maxClubPoints);
    }

    public void SetSoftPrice() => _priceText.text = FormatChips(_softCurrencyPrice);

    public void SetSeasonBadge(SeasonTokensForWinningView view)
    {
        // The badge is filled only when it will be seen; an inactive view just hides it, whatever
        // it showed before.
        if (view.isActive)
            _seasonBadgeWidget.Fill(view.tokensForWinning);
        _seasonBadgeWidget.sceneObject.SetActive(view.isActive);
    }

    /// <summary>
    /// Swaps the open and the locked parts of the card. The two conditions keep their own state,
    /// which has its own setters, so an unlock flow can show a condition as met while the card is
    /// still locked.
    /// </summary>
    public void SetUnlocked(bool isUnlocked)
    {
        _activeGo.SetActive(isUnlocked);
        foreach (var lockedGo in _lockedGos)
            lockedGo.SetActive(!isUnlocked);
    }

    /// <summary>
    /// Changes only whether the condition counts as met; the number of points it asks for stays as
    /// Prepare set it.
    /// </summary>
    public void SetRatingConditionUnlockState(bool isMet) => _clubPointsCondition.SetState(isMet);

    public void SetCuesCollectionLevelConditionUnlockState(bool isMet) => _cuesCollectionLevelCondition.SetState(isMet);

    public void SetFade(float t) => _card.SetFade(t);

    public void SetProgressRewardsCollected(bool isCollected) => _maxProgressRewardsTabWidget.Refresh(isCollected);

    /// <summary>
    /// Moves the swinging padlock, so there is nothing to see in Skelmo mode, where PrepareLock has
    /// hidden it.
    /// </summary>
    public void ShakeLock() => _lockAnimator.Shake();

    /// <summary>The card stays on its first page, whose numbers still explain themselves.</summary>
    public void SetClicksIgnoringMode() => _clickIgnoringPanel.SetActive(true);

    /// <summary>
    /// Puts the motto in the place of the play button. Prepare doesn't undo this, so a card treated
    /// this way stays without its button when it is filled again.
    /// </summary>
    public void HidePlayButton()
    {
        _playClickRegistrator.sceneObject.SetActive(false);
        _mottoGo.SetActive(true);
    }

    public IAsyncOperation PlayUnlockClubRatingConditionAnimation() => _clubPointsCondition.PlayUnlockAnimation();

    public IAsyncOperation PlayUnlockCuesCollectionLevelConditionAnimation() => _cuesCollectionLevelCondition.PlayUnlockAnimation();

    public IAsyncOperation PlayClubRatingGlowAnimation() => _clubPointsCondition.PlayGlowAnimation();

    public IAsyncOperation PlayCuesCollectionLevelGlowAnimation() => _cuesCollectionLevelCondition.PlayGlowAnimation();

    /// <summary>
    /// Plays the clip that PrepareLock has wound back to its start. It is separate from
    /// PlayUnlockAnimation, whose handler tells the caller when the padlock opens.
    /// </summary>
    public IAsyncOperation PlayUnlockFireworkAnimation() => _animationController.Play();

    /// <param name="fireworkAnimationEventHandler">Is triggered as the padlock springs open.</param>
    public IAsyncOperation PlayUnlockAnimation(AnimationEventHandler fireworkAnimationEventHandler)
        => this.StartOperation(UnlockProcess(fireworkAnimationEventHandler));

    /// <summary>
    /// Takes text instead of a number because the callers put the plus or minus in front
    /// themselves; the rating sprite comes after it.
    /// </summary>
    private static string FormatPoints(string points) => Formatter.FormatWithSprite(points, SpriteNames.Rating, Position.Postfix, true);

    private static string FormatChips(long amount) => CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, amount);

    /// <summary>
    /// Shows the padlock that fits the mode and winds the card's animation back to its start.
    /// </summary>
    private void PrepareLock(IClubWidget.AnimationMode animationMode)
    {
        // The modes count from 1, so a zero that was never set to a mode is refused here, as is
        // any other undefined number.
        if (!Enum.IsDefined(animationMode))
            throw new ArgumentOutOfRangeException(nameof(animationMode));
        var isSkelmo = animationMode == IClubWidget.AnimationMode.Skelmo;
        _lockSkelmoAnimation.sceneObject.SetActive(isSkelmo);
        _lockAnimator.sceneObject.SetActive(!isSkelmo);
        _animationController.SetNormalizedTimeWithStop(0);
        // The hidden swinging padlock needn't work out its lean from the card's movement.
        if (isSkelmo)
            _lockAnimator.DisableAnimator();
    }

    /// <summary>
    /// Plays the opening clip and unlocks the card in the middle of it. It doesn't hide the
    /// swinging padlock; that is done by PrepareLock, so the card should have been prepared in
    /// Skelmo mode.
    /// </summary>
    private IEnumerator UnlockProcess(AnimationEventHandler fireworkAnimationEventHandler)
    {
        _lockSkelmoAnimation.sceneObject.SetActive(true);
        var animation = _lockSkelmoAnimation.Play(ClubUnlock.Unlock, false, 0);
        // The switch hangs on the clip's own event and not on a delay, so it stays in step with
        // the picture if the clip's timing changes. In the clip from Padlock.Springing the event
        // comes at .8 of 1.6.
        animation.onEventTriggered += passed =>
        {
            // Other events of the clip mustn't unlock the card or start the flash.
            if (passed.method != ClubUnlock.UnlockFlashVfxEvent.value)
                return;
            SetUnlocked(true);
            fireworkAnimationEventHandler.Trigger();
            _unlockFlashVfx.Play();
        };
        // The operation lasts until the clip is over, so a caller who waits for it goes on after
        // the padlock has fallen away; the handler is there for what must start earlier.
        yield return animation.WaitFinished();
    }

    public sealed class Context : BaseMatchEntryContext
    {
        public required Club club;
        /// <summary>
        /// Set explicitly, because the enum's zero is no mode and PrepareLock would throw on it.
        /// </summary>
        public IClubWidget.AnimationMode animationMode = IClubWidget.AnimationMode.Animator;
        public SeasonTokensForWinningView seasonTokensForWinningView = new();
    }
}
