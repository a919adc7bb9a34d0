/*
 * Holds the widgets of the lobby's home screen and passes a context on to them. Build assigns the
 * private fields, the public properties expose them to callers, and Prepare hands the widgets
 * their pieces of the context. The order is therefore Build, then Prepare; SetBadgesActivity can
 * be called on its own later to switch badges without preparing the rest again.
 */
using Client.Ui.Leagues;
using Client.Ui.Promotions;
using Client.Ui.Pve;
using Client.Ui.RewardsScreen;
using Client.Ui.Seasons;
using Client.Ui.Socials;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Promotions;
using Client.Ui.Widgets.SlotLootBoxes;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Ui.MainMenu;

/// <summary>The lobby's home screen.</summary>
public sealed partial class MainMenu : BaseMenu, IMenu<MainMenu.Context>
{
    /// <summary>
    /// Set by out arguments while the tree is built, like the fields below; null until then.
    /// </summary>
    private UiInputClickRegistrator _equipmentClickRegistrator;
    private UiInputClickRegistrator _shopClickRegistrator;
    private UiInputClickRegistrator _playClickRegistrator;
    /// <summary>
    /// The rectangle of the same button as _playClickRegistrator.
    /// </summary>
    private RectTransform _playButtonTutorialHole;
    private SocialsLobbyButtonWidget _socialsLobbyButtonWidget;
    private PromotionsWidget _promotionsWidget;
    private EventsPromotionsLobbyWidget _eventsPromotionsLobbyWidget;
    private EventsLobbyWidget _eventsLobbyWidget;
    private RewardsLobbyButtonWidget _rewardsLobbyButtonWidget;
    private SlotLootBoxesWidget _slotLootBoxesWidget;
    private SeasonLobbyButtonWidget _seasonLobbyButtonWidget;
    private LeaguesLobbyButtonWidget _leaguesLobbyButtonWidget;
    private CounterBadgeWidget _equipmentCounterBadge;
    private CounterBadgeWidget _shopCounterBadge;
    private PottedBallsRewardLobbyWidget _pottedBallsRewardLobbyWidget;
    private PveLobbyButtonWidget _pveLobbyButtonWidget;
    private RectTransform _matchFlyingEffectsAnchor;

    public IClickRegistrator equipmentcClickRegistrator => _equipmentClickRegistrator;
    public IClickRegistrator shopClickRegistrator => _shopClickRegistrator;
    public IClickRegistrator playClickRegistrator => _playClickRegistrator;
    public RectTransform playButtonTutorialHole => _playButtonTutorialHole;
    public SocialsLobbyButtonWidget socialsLobbyButtonWidget => _socialsLobbyButtonWidget;
    public PromotionsWidget promotionsWidget => _promotionsWidget;
    public EventsPromotionsLobbyWidget eventsPromotionsLobbyWidget => _eventsPromotionsLobbyWidget;
    public EventsLobbyWidget eventsLobbyWidget => _eventsLobbyWidget;
    public RewardsLobbyButtonWidget rewardsLobbyButtonWidget => _rewardsLobbyButtonWidget;
    public SlotLootBoxesWidget slotLootBoxesWidget => _slotLootBoxesWidget;
    public SeasonLobbyButtonWidget seasonLobbyButtonWidget => _seasonLobbyButtonWidget;
    public LeaguesLobbyButtonWidget leaguesLobbyButtonWidget => _leaguesLobbyButtonWidget;
    public PottedBallsRewardLobbyWidget pottedBallsRewardLobbyWidget => _pottedBallsRewardLobbyWidget;
    public PveLobbyButtonWidget pveLobbyButtonWidget => _pveLobbyButtonWidget;
    public CounterBadgeWidget equipmentCounterBadge => _equipmentCounterBadge;
    public CounterBadgeWidget shopCounterBadge => _shopCounterBadge;

    /// <summary>Where a match's winnings start their flight to the top panel.</summary>
    public Transform matchFlyingEffectsAnchor => _matchFlyingEffectsAnchor;

    /// <summary>
    /// Sets the screen as a whole: a property left out of the context falls back to its default and
    /// replaces what an earlier call passed. To change one widget, go through its property instead
    /// of a partly filled context.
    /// </summary>
    public void Prepare(Context context)
    {
        _promotionsWidget.Prepare(context.promotionView);
        _eventsPromotionsLobbyWidget.Prepare(context.eventsPromotionsView);
        _pottedBallsRewardLobbyWidget.Prepare(context.pottedBallsReward);
        _pveLobbyButtonWidget.Refresh(context.pveButtonContext);
        _eventsLobbyWidget.Refresh(context.eventsContext);
        _slotLootBoxesWidget.Refresh(context.slotViewContexts);
        _seasonLobbyButtonWidget.SetImmediately(context.seasonButtonContext);
        _leaguesLobbyButtonWidget.Prepare(context.leaguesButtonContext);
        _rewardsLobbyButtonWidget.SetBadge(context.rewardsBadgesCount);
        // The context has no say in this one: after Prepare the socials button carries its
        // padlock.
        _socialsLobbyButtonWidget.Prepare(new SocialsLobbyButtonWidget.InactiveContext());
        Prepare(_equipmentClickRegistrator, _equipmentCounterBadge, context.equipmentBadgesCount);
        Prepare(_shopClickRegistrator, _shopCounterBadge, context.shopBadgesCount);
        // Runs after the badges got their counts, so the flag has the last word on whether their
        // objects are active.
        SetBadgesActivity(context.isOnboardingFinished);
    }

    /// <summary>The equipment's badge shows during the onboarding too.</summary>
    public void SetBadgesActivity(bool isActive)
    {
        // True activates both objects whatever their counts are.
        _shopCounterBadge.sceneObject.SetActive(isActive);
        _rewardsLobbyButtonWidget.counterBadgeWidget.sceneObject.SetActive(isActive);
    }

    private static void Prepare(UiInputClickRegistrator button, CounterBadgeWidget badge, BadgesCount? count)
    {
        // Null and zero differ: null hides the button, while a count of zero keeps it visible and
        // passes the zero on to the badge.
        button.sceneObject.SetActive(count != null);
        badge.SetBadge(count ?? default);
    }

    /// <summary>A button or widget that is given nothing stays hidden.</summary>
    public sealed record Context
    {
        /// <summary>
        /// Has the same type as the next property, so the compiler won't notice a swap: this one
        /// goes to promotionsWidget, the other to eventsPromotionsLobbyWidget.
        /// </summary>
        public BasePromotionView? promotionView { get; init; }
        public BasePromotionView? eventsPromotionsView { get; init; }
        public PottedBallsRewardLobbyWidget.Context? pottedBallsReward { get; init; }
        public BadgesCount? equipmentBadgesCount { get; init; }
        public BadgesCount? shopBadgesCount { get; init; }
        /// <summary>
        /// Not nullable, unlike the two counts above: it sets a badge and can't hide the rewards
        /// button.
        /// </summary>
        public BadgesCount rewardsBadgesCount { get; init; }
        public SlotViewContext[] slotViewContexts { get; init; } = [];
        /// <summary>
        /// Season, leagues and PvE default to a named state instead of null, so a caller who leaves
        /// them out still passes a real context to their widgets.
        /// </summary>
        public SeasonLobbyButtonWidget.IContext seasonButtonContext { get; init; } = new SeasonLobbyButtonWidget.ComingSoonContext();
        public LeaguesLobbyButtonWidget.IContext leaguesButtonContext { get; init; } = new LeaguesLobbyButtonWidget.InactiveContext();
        public EventsLobbyWidget.IContext? eventsContext { get; init; }
        public PveLobbyButtonWidget.IContext pveButtonContext { get; init; } = new PveLobbyButtonWidget.OnboardingContext();
        /// <summary>
        /// With false, the shop and rewards badges are hidden although their counts are set.
        /// </summary>
        public bool isOnboardingFinished { get; init; } = true;
    }
}
