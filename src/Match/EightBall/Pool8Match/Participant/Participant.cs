/*
 * Assembles one side of a match from its context and exposes the parts through narrow interfaces.
 * The constructor builds the components in order of dependency: the history and the currencies
 * come first, then the buyer that exchanges between them, then the cue charges that use the buyer,
 * and last the decorators around the charges. Components are shared, so a change made through a
 * controller shows in the matching model and events. Currencies are offered for reading and
 * listening, while their controllers go to the components inside. As a CueChargeController, the
 * participant also takes charge commands directly and forwards them to the decorated controllers.
 */
using CueChargeController = Common.Rnd.Core.Components.CueCharge.IController;

namespace Common.Core.Pool8Match.Participant;

/// <summary>One side of a match: what it brought along, what is left of it, and all it can do besides playing.</summary>
public sealed class Participant : CueChargeController
{
    public Participant(Context.Participant context)
    {
        // One history serves the three decorators below, so their entries end up in a single list
        // in the order in which things happened.
        var history = new HistoryTriggerActionsRepository.ParticipantComponent();
        historyActionsRepositoryModel = history;

        var softCurrency = new SoftCurrency.ParticipantComponent(context.softCurrency);
        (softCurrencyModel, softCurrencyEvents) = (softCurrency, softCurrency);
        // Must exist before the buyer, which subtracts from it and adds to the soft currency.
        var hardCurrency = new HardCurrency.ParticipantComponent(context.hardCurrency);
        (hardCurrencyModel, hardCurrencyEvents) = (hardCurrency, hardCurrency);
        // Gets the same currency objects that are exposed below, so an exchange raises the events
        // that listeners of this participant have subscribed to.
        var buyer = new SoftCurrencyBuyer.ParticipantComponent(context.softCurrencyBuyer, hardCurrency, softCurrency);
        softCurrencyBuyer = buyer;

        var reaction = new ReactionToShow.ParticipantComponent();
        (reactionToShowModel, reactionToShowEvents, reactionToShowController) = (reaction, reaction, reaction);
        var locker = new OpponentReactionShowingLocker.ParticipantComponent();
        (reactionShowingLockerModel, reactionShowingLockerEvents, reactionShowingLockerController) = (locker, locker, locker);

        // The soft currency fills two parameters, and the buyer holds it too: what the buyer adds
        // is at once part of the balance that the charges work with.
        var charges = new CueCharges.ParticipantComponent(context.cueCharges, buyer, softCurrency, softCurrency);
        (cueChargesModel, cueChargesEvents) = (charges, charges);
        // The decorators wrap the bare component and get the history as well. Exposing charges
        // itself as a controller would let calls go past them.
        cueChargesSetAutoChargeUpController = new CueChargesDecorators.SetAutoChargeUp.Decorator(charges, history);
        cueChargesChargeUpController = new CueChargesDecorators.ChargeUp.Decorator(charges, history);
        // Here charges is both the model that is asked and the controller that spends. The
        // decorator is outermost, so a shot is recorded before its charge is consumed.
        hitApplierHitController = new HitApplierDecorators.Hit.Decorator(
            new HitApplier.ParticipantComponent(charges, charges), history);
        // Takes nothing from the context: whether the notice was watched starts anew with each
        // participant.
        var notification = new WatchedEmptyCueChargesNotificationRepository.ParticipantComponent();
        watchedEmptyCueChargesNotificationRepositoryModel = notification;
        watchedEmptyCueChargesNotificationRepositoryController = notification;

        miscModel = new Misc.ParticipantComponent(context.matchPlayer);
        reactionDeckModel = new ReactionsDeck.ParticipantComponent(context.reactionsDeck);
        cuesDeckModel = new CueDeck.ParticipantComponent(context.cueDeck);
        nicknameModel = new Nickname.ParticipantComponent(context.nickname);
        assistantModel = new Assistant.ParticipantComponent(context.assistant);
        coreParametersBooster = new CoreParametersBooster.ParticipantComponent(context.coreParametersBooster);
        isLocalPlayer = context.isLocalPlayer;
    }

    public CueCharges.IModel cueChargesModel { get; }
    public CueCharges.IEvents cueChargesEvents { get; }
    public CueCharges.IChargeUpController cueChargesChargeUpController { get; }
    public CueCharges.ISetAutoChargeUpController cueChargesSetAutoChargeUpController { get; }
    public HitApplier.IHitController hitApplierHitController { get; }
    public WatchedEmptyCueChargesNotificationRepository.IModel watchedEmptyCueChargesNotificationRepositoryModel { get; }
    public WatchedEmptyCueChargesNotificationRepository.IController watchedEmptyCueChargesNotificationRepositoryController { get; }
    public SoftCurrency.IModel softCurrencyModel { get; }
    public SoftCurrency.IEvents softCurrencyEvents { get; }
    public HardCurrency.IModel hardCurrencyModel { get; }
    public HardCurrency.IEvents hardCurrencyEvents { get; }
    /// <summary>
    /// Offers prices alone. Buying is left to the cue charges, which received the buyer as a
    /// constructor argument.
    /// </summary>
    public SoftCurrencyBuyer.IModel softCurrencyBuyer { get; }
    public ReactionsDeck.IModel reactionDeckModel { get; }
    public ReactionToShow.IModel reactionToShowModel { get; }
    public ReactionToShow.IEvents reactionToShowEvents { get; }
    public ReactionToShow.IController reactionToShowController { get; }
    public OpponentReactionShowingLocker.IModel reactionShowingLockerModel { get; }
    public OpponentReactionShowingLocker.IEvents reactionShowingLockerEvents { get; }
    public OpponentReactionShowingLocker.IController reactionShowingLockerController { get; }
    /// <summary>
    /// The read side of the history that the decorators write to; it fills up as the match goes on.
    /// </summary>
    public HistoryTriggerActionsRepository.IModel historyActionsRepositoryModel { get; }
    public Misc.IModel miscModel { get; }
    public CueDeck.IModel cuesDeckModel { get; }
    public Nickname.IModel nicknameModel { get; }
    public Assistant.IModel assistantModel { get; }
    public CoreParametersBooster.IModel coreParametersBooster { get; }
    public bool isLocalPlayer { get; }

    /// <summary>
    /// Takes the same path as a call on cueChargesChargeUpController, so the decorator is not
    /// bypassed when the participant is used as a plain CueChargeController.
    /// </summary>
    public void ChargeUp(bool exchangeEnabled) => cueChargesChargeUpController.ChargeUp(exchangeEnabled);

    public void SetAutoChargeUp(bool isAutoChargeUp) => cueChargesSetAutoChargeUpController.SetAutoChargeUp(isAutoChargeUp);
}
