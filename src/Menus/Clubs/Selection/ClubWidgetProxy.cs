/*
 * Stands for one club in the pooled list, so that flows can hold the club while its card comes and
 * goes. Lasting state is recorded first, in the context or in a field, and then passed to the card
 * if one is in view. When a card comes into view, the base class fills it from the context and
 * sets its distance; this class then adds the fade and the target for the tutorial hand. Without a
 * card, animations count as finished at once, while tool tips and condition icons throw.
 */
using Client.Ui.ToolTips;
using Client.Ui.Views.Seasons;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.PooledScroll;
using QuarnMobile.Ui.RectTransformUtilities;

namespace Client.Ui.Clubs;

/// <summary>Writes all it is told into its context first, so that a card that comes into view later shows it too.</summary>
public sealed class ClubWidgetProxy : BaseMatchEntryWidgetProxy<ClubWidget>, IClubWidget, ActivationSynchronizer.IActivable
{
    /// <summary>
    /// One object for the whole life of the proxy, so that it can be handed out once: FillInternal
    /// points it at the card in view and ClearInternal takes that target away.
    /// </summary>
    private readonly DynamicRectTransformProvider _dynamicRectTransformProvider = new();
    private readonly ClubWidget.Context _context;
    /// <summary>
    /// Not written to the context, so FillInternal has to give it to the card that comes into view.
    /// It is 0 until SetFade is called.
    /// </summary>
    private float _fadeT;

    public ClubWidgetProxy(ClubWidget.Context context, WidgetPool<MatchEntryContainerWidget> pool) : base(pool)
    {
        _context = context;
        // Each lambda reads from the card that it is given and captures none, so these properties
        // keep the same object while the cards behind them change.
        playClickRegistrator = Forward(static card => card.playClickRegistrator);
        lossToolTipClickRegistrator = Forward(static card => card.lossToolTipClickRegistrator);
        lockedToolTipClickRegistrator = Forward(static card => card.lockedToolTipClickRegistrator);
        winToolTipClickRegistrator = Forward(static card => card.winToolTipClickRegistrator);
        rewardToolTipClickRegistrator = Forward(static card => card.rewardToolTipClickRegistrator);
        progressToolTipClickRegistrator = Forward(static card => card.progressToolTipClickRegistrator);
        lockedClickRegistrator = Forward(static card => card.lockedClickRegistrator);
        maxProgressToolTipClickRegistrator = Forward(static card => card.maxProgressToolTipClickRegistrator);
    }

    public int clubIndex => _context.club.clubIndex;
    /// <summary>
    /// False while out of view; otherwise it reads the flag of the pooled container, not that of
    /// the club card inside it.
    /// </summary>
    public bool isActive => widget is { sceneObject.activeSelf: true };
    public IRectTransformProvider targetPlayMatchTutorialHelperHandRectTransformProvider => _dynamicRectTransformProvider;
    public IClickRegistrator playClickRegistrator { get; }
    public IClickRegistrator lossToolTipClickRegistrator { get; }
    public IClickRegistrator lockedToolTipClickRegistrator { get; }
    public IClickRegistrator winToolTipClickRegistrator { get; }
    public IClickRegistrator rewardToolTipClickRegistrator { get; }
    public IClickRegistrator progressToolTipClickRegistrator { get; }
    public IClickRegistrator lockedClickRegistrator { get; }
    public IClickRegistrator maxProgressToolTipClickRegistrator { get; }
    public UntitledToolTipSetup lossToolTip => cardInView.lossToolTip;
    public TitledToolTipSetup lockedToolTip => cardInView.lockedToolTip;
    public UntitledToolTipSetup winToolTip => cardInView.winToolTip;
    public UntitledToolTipSetup rewardToolTip => cardInView.rewardToolTip;
    public ClubProgressToolTipSetup progressToolTip => cardInView.progressToolTip;
    public GoodToolTipSetup avatarRewardToolTipSetup => cardInView.avatarRewardToolTipSetup;
    public RectTransform clubRatingConditionIconTransform => cardInView.clubRatingConditionIconTransform;
    public RectTransform cuesCollectionLevelConditionIconTransform => cardInView.cuesCollectionLevelConditionIconTransform;

    protected override BaseMatchEntryContext entryContext => _context;

    /// <summary>
    /// For members that have no meaning without a card. Check that the club is in view before
    /// reading them; the setters use typedWidget with a null check instead, as they must also work
    /// out of view.
    /// </summary>
    private ClubWidget cardInView => typedWidget ?? throw new InvalidOperationException("The club is out of view");

    public void SetFade(float t)
    {
        _fadeT = t;
        typedWidget?.SetFade(t);
    }

    public void SetSeasonBadge(SeasonTokensForWinningView view)
    {
        _context.seasonTokensForWinningView = view;
        typedWidget?.SetSeasonBadge(view);
    }

    public void SetProgressRewardsCollected(bool isCollected)
    {
        _context.club.maxProgressRewardsView.collected = isCollected;
        typedWidget?.SetProgressRewardsCollected(isCollected);
    }

    public void UpdateClubPoints(int clubPoints)
    {
        _context.club.clubPoints = clubPoints;
        typedWidget?.UpdateClubPoints(clubPoints);
    }

    public void SetRatingConditionUnlockState(bool isMet)
    {
        _context.club.ratingConditionUnlocked = isMet;
        typedWidget?.SetRatingConditionUnlockState(isMet);
    }

    public void SetCuesCollectionLevelConditionUnlockState(bool isMet)
    {
        _context.club.cuesCollectionLevelConditionUnlocked = isMet;
        typedWidget?.SetCuesCollectionLevelConditionUnlockState(isMet);
    }

    public void SetUnlocked(bool isUnlocked)
    {
        _context.club.isUnlocked = isUnlocked;
        typedWidget?.SetUnlocked(isUnlocked);
    }

    /// <summary>
    /// Nothing is recorded here: out of view the call has no effect, and a card that appears later
    /// shows only what its context tells it.
    /// </summary>
    public void SetSoftPrice() => typedWidget?.SetSoftPrice();

    public void ShakeLock() => typedWidget?.ShakeLock();

    /// <summary>
    /// The fallback keeps the result from being null, so a flow can wait for it without asking
    /// whether the club is in view.
    /// </summary>
    public IAsyncOperation PlayUnlockClubRatingConditionAnimation() => typedWidget?.PlayUnlockClubRatingConditionAnimation() ?? Finished();

    public IAsyncOperation PlayUnlockCuesCollectionLevelConditionAnimation() => typedWidget?.PlayUnlockCuesCollectionLevelConditionAnimation() ?? Finished();

    public IAsyncOperation PlayClubRatingGlowAnimation() => typedWidget?.PlayClubRatingGlowAnimation() ?? Finished();

    public IAsyncOperation PlayCuesCollectionLevelGlowAnimation() => typedWidget?.PlayCuesCollectionLevelGlowAnimation() ?? Finished();

    protected override void FillInternal(MatchEntryContainerWidget container)
    {
        // Has to come first: it makes the container hold a card for this entry, and the lines
        // below read that card from contentWidget.
        base.FillInternal(container);
        var card = (ClubWidget)container.contentWidget!;
        _dynamicRectTransformProvider.SetTarget(card.targetPlayMatchTutorialHelperHandRectTransformProvider);
        card.SetFade(_fadeT);
    }

    protected override void ClearInternal(MatchEntryContainerWidget container)
    {
        base.ClearInternal(container);
        // Without this the tutorial hand would still follow a card that this entry no longer
        // shows.
        _dynamicRectTransformProvider.ResetTarget();
    }

    /// <summary>
    /// Makes a new operation for each call and ends it before it is returned, so whoever waits for
    /// it goes on without delay.
    /// </summary>
    private static AsyncOperation Finished()
    {
        var operation = new AsyncOperation();
        operation.SetFinished();
        return operation;
    }
}
