/*
 * Gathers the player's equipment features behind one interface. Each feature is a single component
 * object, kept in a private field and handed out through several narrow properties: a model to
 * read, a controller or buyer to send requests, and events to listen to. The properties of one
 * feature return the same object, so what its events announce is what its model shows. A new
 * feature needs its interface properties, a field, the forwarding properties and an assignment in
 * the constructor.
 */
namespace Client.Player;

public partial interface IPlayer
{
    CuesCollection.IModel cuesCollectionModel { get; }
    CuesCollection.IController cuesCollectionController { get; }
    CuesCollection.IEvents cuesCollectionEvents { get; }
    /// <summary>
    /// Covers level and points of unlocked cues, whereas cuesCollectionModel lists all cues and the
    /// owned keys. There is no controller, because the server drives these changes.
    /// </summary>
    CuesProgression.IModel cuesProgressionModel { get; }
    CuesProgression.IEvents cuesProgressionEvents { get; }
    /// <summary>
    /// This feature has neither model nor events. Cue levels are read from cuesProgressionModel,
    /// and changes to them are announced by cuesProgressionEvents.
    /// </summary>
    CuesUpgrade.ISoftBuyer cuesUpgradeSoftBuyer { get; }
    /// <summary>
    /// Concerns progress of the collection as a whole, not of a single cue as in
    /// cuesProgressionModel.
    /// </summary>
    CuesCollectionProgression.IModel cuesCollectionProgressionModel { get; }
    CuesCollectionProgression.IController cuesCollectionProgressionController { get; }
    CuesCollectionProgression.IEvents cuesCollectionProgressionEvents { get; }
    CuesCharge.IModel cueChargesModel { get; }
    CuesCharge.IController cueChargesController { get; }
    CuesCharge.IEvents cueChargesEvents { get; }
    /// <summary>
    /// Kept apart from the controller, so code that only buys a charge does not also get the
    /// automatic recharge switch.
    /// </summary>
    CuesCharge.IChargeUpBuyer cueChargeUpBuyer { get; }
    /// <summary>
    /// Gives only the selected keys; details of the selected cue are looked up by key in the other
    /// models.
    /// </summary>
    Deck.IModel deckModel { get; }
    Deck.IController deckController { get; }
    Deck.IEvents deckEvents { get; }
    ReactionsCollection.IModel reactionsCollectionModel { get; }
    ReactionsCollection.IController reactionsCollectionController { get; }
    ReactionsCollection.IEvents reactionsCollectionEvents { get; }
    ReactionSource.IModel reactionSourceModel { get; }
    ReactionsDeck.IModel reactionsDeckModel { get; }
    ReactionsDeck.IController reactionsDeckController { get; }
    ReactionsDeck.IEvents reactionsDeckEvents { get; }
    ReactionDirectSale.IModel reactionDirectSaleModel { get; }
    ReactionDirectSale.IEvents reactionDirectSaleEvents { get; }
    ReactionDirectSale.IHardBuyer reactionDirectHardBuyer { get; }
    CoreParametersBoosters.IModel coreParametersBoostersModel { get; }
    CoreParametersBoosters.IController coreParametersBoostersController { get; }
    CoreParametersBoosters.IEvents coreParametersBoostersEvents { get; }
    /// <summary>
    /// One flag for the whole feature. The unlocking of a single booster is announced by
    /// coreParametersBoostersEvents with its key.
    /// </summary>
    CoreParametersBoostersUnlock.IModel coreParametersBoostersUnlockModel { get; }
    CoreParametersBoostersUnlock.IEvents coreParametersBoostersUnlockEvents { get; }
    AssistantsCollection.IModel assistantsCollectionModel { get; }
    AssistantsCollection.IController assistantsCollectionController { get; }
    AssistantsCollection.IEvents assistantsCollectionEvents { get; }
    AssistantsEnergy.IModel assistantsEnergyModel { get; }
    AssistantsEnergy.IEvents assistantsEnergyEvents { get; }
    /// <summary>
    /// The buyer belongs to AssistantsEnergy, while the token balance is read from
    /// assistantsEnergyTokensModel, a separate component.
    /// </summary>
    AssistantsEnergy.IRechargeTokensBuyer assistantsEnergyRechargeTokensBuyer { get; }
    AssistantsEnergyTokens.IModel assistantsEnergyTokensModel { get; }
    AssistantsEnergyTokens.IEvents assistantsEnergyTokensEvents { get; }
    /// <summary>
    /// Points and claims can be read only for assistants with a progression, so ask HasProgression
    /// first.
    /// </summary>
    AssistantsProgression.IModel assistantsProgressionModel { get; }
    AssistantsProgression.IController assistantsProgressionController { get; }
    AssistantsProgression.IEvents assistantsProgressionEvents { get; }
}

partial class Player
{
    /// <summary>
    /// These fields have no initialisers and are readonly, so a constructor has to assign them; a
    /// field left out stays null and its properties return null.
    /// </summary>
    private readonly CuesCollection.PlayerComponent _cuesCollection;
    private readonly CuesProgression.PlayerComponent _cuesProgression;
    private readonly CuesUpgrade.PlayerComponent _cuesUpgrade;
    private readonly CuesCollectionProgression.PlayerComponent _cuesCollectionProgression;
    /// <summary>
    /// Typed as the concrete component, which makes ChangeAutoChargeUp reachable inside this class
    /// although no interface offers it.
    /// </summary>
    private readonly CuesCharge.PlayerComponent _cueCharges;
    private readonly Deck.PlayerComponent _deck;
    private readonly ReactionsCollection.PlayerComponent _reactionsCollection;
    private readonly ReactionSource.PlayerComponent _reactionSource;
    private readonly ReactionsDeck.PlayerComponent _reactionsDeck;
    private readonly ReactionDirectSale.PlayerComponent _reactionDirectSale;
    private readonly CoreParametersBoosters.PlayerComponent _coreParametersBoosters;
    private readonly CoreParametersBoostersUnlock.PlayerComponent _coreParametersBoostersUnlock;
    private readonly AssistantsCollection.PlayerComponent _assistantsCollection;
    private readonly AssistantsEnergy.PlayerComponent _assistantsEnergy;
    private readonly AssistantsEnergyTokens.PlayerComponent _assistantsEnergyTokens;
    private readonly AssistantsProgression.PlayerComponent _assistantsProgression;

    /// <summary>
    /// Each property is a plain upcast of the field, so reading it creates nothing and repeated
    /// reads return the same object. Helpers with a body in the interface, such as GetCueRarity,
    /// can be called through this type but not directly on the field.
    /// </summary>
    public CuesCollection.IModel cuesCollectionModel => _cuesCollection;
    public CuesCollection.IController cuesCollectionController => _cuesCollection;
    public CuesCollection.IEvents cuesCollectionEvents => _cuesCollection;
    public CuesProgression.IModel cuesProgressionModel => _cuesProgression;
    public CuesProgression.IEvents cuesProgressionEvents => _cuesProgression;
    public CuesUpgrade.ISoftBuyer cuesUpgradeSoftBuyer => _cuesUpgrade;
    public CuesCollectionProgression.IModel cuesCollectionProgressionModel => _cuesCollectionProgression;
    public CuesCollectionProgression.IController cuesCollectionProgressionController => _cuesCollectionProgression;
    public CuesCollectionProgression.IEvents cuesCollectionProgressionEvents => _cuesCollectionProgression;
    /// <summary>
    /// The four properties here share one component, so a switch made through the controller shows
    /// at once in the model and is announced by the events.
    /// </summary>
    public CuesCharge.IModel cueChargesModel => _cueCharges;
    public CuesCharge.IController cueChargesController => _cueCharges;
    public CuesCharge.IEvents cueChargesEvents => _cueCharges;
    public CuesCharge.IChargeUpBuyer cueChargeUpBuyer => _cueCharges;
    /// <summary>
    /// The model does not change when a deckController call returns, but when the server confirms
    /// the choice through the receiver, so refresh on deckEvents.
    /// </summary>
    public Deck.IModel deckModel => _deck;
    public Deck.IController deckController => _deck;
    public Deck.IEvents deckEvents => _deck;
    public ReactionsCollection.IModel reactionsCollectionModel => _reactionsCollection;
    public ReactionsCollection.IController reactionsCollectionController => _reactionsCollection;
    public ReactionsCollection.IEvents reactionsCollectionEvents => _reactionsCollection;
    public ReactionSource.IModel reactionSourceModel => _reactionSource;
    public ReactionsDeck.IModel reactionsDeckModel => _reactionsDeck;
    public ReactionsDeck.IController reactionsDeckController => _reactionsDeck;
    public ReactionsDeck.IEvents reactionsDeckEvents => _reactionsDeck;
    public ReactionDirectSale.IModel reactionDirectSaleModel => _reactionDirectSale;
    public ReactionDirectSale.IEvents reactionDirectSaleEvents => _reactionDirectSale;
    public ReactionDirectSale.IHardBuyer reactionDirectHardBuyer => _reactionDirectSale;
    /// <summary>
    /// The dictionary is a live view of the component's state, not a snapshot, so counts in it
    /// change as server messages arrive.
    /// </summary>
    public CoreParametersBoosters.IModel coreParametersBoostersModel => _coreParametersBoosters;
    public CoreParametersBoosters.IController coreParametersBoostersController => _coreParametersBoosters;
    public CoreParametersBoosters.IEvents coreParametersBoostersEvents => _coreParametersBoosters;
    public CoreParametersBoostersUnlock.IModel coreParametersBoostersUnlockModel => _coreParametersBoostersUnlock;
    public CoreParametersBoostersUnlock.IEvents coreParametersBoostersUnlockEvents => _coreParametersBoostersUnlock;
    public AssistantsCollection.IModel assistantsCollectionModel => _assistantsCollection;
    public AssistantsCollection.IController assistantsCollectionController => _assistantsCollection;
    public AssistantsCollection.IEvents assistantsCollectionEvents => _assistantsCollection;
    public AssistantsEnergy.IModel assistantsEnergyModel => _assistantsEnergy;
    public AssistantsEnergy.IEvents assistantsEnergyEvents => _assistantsEnergy;
    public AssistantsEnergy.IRechargeTokensBuyer assistantsEnergyRechargeTokensBuyer => _assistantsEnergy;
    public AssistantsEnergyTokens.IModel assistantsEnergyTokensModel => _assistantsEnergyTokens;
    public AssistantsEnergyTokens.IEvents assistantsEnergyTokensEvents => _assistantsEnergyTokens;
    /// <summary>
    /// As in the deck, helpers such as HasRewardToClaim have their body in the interface and need a
    /// reference of this type.
    /// </summary>
    public AssistantsProgression.IModel assistantsProgressionModel => _assistantsProgression;
    public AssistantsProgression.IController assistantsProgressionController => _assistantsProgression;
    public AssistantsProgression.IEvents assistantsProgressionEvents => _assistantsProgression;
}
