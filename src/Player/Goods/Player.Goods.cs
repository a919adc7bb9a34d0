/*
 * Gathers the player's shops, currencies and ticket counts behind IPlayer, so that callers depend
 * on narrow interfaces and not on the components. Each component sits in one private field, and
 * its properties give out that same object under different interfaces: a model to read, a
 * controller or buyer to act, events to listen to. They therefore share state: when a request
 * leads the server to change something, the change shows in the matching model. The properties
 * hold no logic, so adding a component means adding a field, its interface properties and their
 * implementations.
 */
namespace Client.Player;

public partial interface IPlayer
{
    CoreParametersBoostersBuyer.IModel coreParametersBoostersBuyerModel { get; }
    /// <summary>
    /// This shop and the loot boxes spend through an IHardBuyer, where the other shops offer an
    /// IController.
    /// </summary>
    CoreParametersBoostersBuyer.IHardBuyer coreParametersBoostersHardBuyer { get; }
    /// <summary>
    /// A refreshed sale raises no event, so there is no events property beside this one; read the
    /// model again to see new sales.
    /// </summary>
    LootBoxesBuyer.IModel lootBoxesBuyerModel { get; }
    LootBoxesBuyer.IHardBuyer lootBoxesHardBuyer { get; }
    /// <summary>
    /// Ad slots and hard slots are separate components with interfaces of the same names, so the
    /// namespace has to be written out to tell them apart.
    /// </summary>
    SoftCurrencyBuyer.AdSlots.IModel softCurrencyBuyerAdSlotsModel { get; }
    SoftCurrencyBuyer.AdSlots.IController softCurrencyBuyerAdSlotsController { get; }
    SoftCurrencyBuyer.AdSlots.IEvents softCurrencyBuyerAdSlotsEvents { get; }
    SoftCurrencyBuyer.HardSlots.IModel softCurrencyBuyerHardSlotsModel { get; }
    SoftCurrencyBuyer.HardSlots.IController softCurrencyBuyerHardSlotsController { get; }
    SoftCurrencyBuyer.HardSlots.IEvents softCurrencyBuyerHardSlotsEvents { get; }
    HardCurrencyBuyer.IModel hardCurrencyBuyerModel { get; }
    HardCurrencyBuyer.IController hardCurrencyBuyerController { get; }
    /// <summary>
    /// Holds purchases that are already paid. Paying for them is the work of
    /// iapCurrencyBuyerController, and a key shows up here when the server adds it.
    /// </summary>
    IapCurrency.IModel iapCurrencyModel { get; }
    IapCurrency.IEvents iapCurrencyEvents { get; }
    IapCurrencyBuyer.IModel iapCurrencyBuyerModel { get; }
    IapCurrencyBuyer.IController iapCurrencyBuyerController { get; }
    /// <summary>
    /// Tells when the store has finished initializing and which purchases the server refused,
    /// including those that no Buy call waits for. A caller of Buy learns its own result from the
    /// returned operation.
    /// </summary>
    IapCurrencyBuyer.IEvents iapCurrencyBuyerEvents { get; }
    /// <summary>
    /// Kept apart from iapCurrencyBuyerEvents because it comes from another object: the component
    /// raises it when the server sends a new revenue total.
    /// </summary>
    IapCurrencyBuyer.IAnalyticsEvents iapCurrencyBuyerAnalyticsEvents { get; }
    AdCurrency.IModel adCurrencyModel { get; }
    AdCurrency.IController adCurrencyController { get; }
    AdCurrency.IEvents adCurrencyEvents { get; }
    /// <summary>
    /// Free and paid tokens share the BullsEyeTokens interfaces, so only the property name says
    /// which kind a caller holds.
    /// </summary>
    BullsEyeTokens.IModel bullsEyeFreeTokensModel { get; }
    BullsEyeTokens.IEvents bullsEyeFreeTokensEvents { get; }
    BullsEyeTokens.IModel bullsEyePaidTokensModel { get; }
    BullsEyeTokens.IEvents bullsEyePaidTokensEvents { get; }
    GoodAccruals.IModel goodAccrualsModel { get; }
    GoodAccruals.IController goodAccrualsController { get; }
    GoodAccruals.IEvents goodAccrualsEvents { get; }
    /// <summary>
    /// The counts move when the server sends a change, so there is a model and events but no
    /// controller.
    /// </summary>
    WheelTicketsStorage.IModel wheelTicketsStorageModel { get; }
    WheelTicketsStorage.IEvents wheelTicketsStorageEvents { get; }
    /// <summary>
    /// No events here: the component receives no server calls, and its item is read from the
    /// server's context at each access.
    /// </summary>
    WheelTicketsBuyer.IModel wheelTicketsBuyerModel { get; }
    WheelTicketsBuyer.IController wheelTicketsBuyerController { get; }
}

partial class Player
{
    /// <summary>
    /// The fields are readonly, so the constructor has to assign each of them; the properties below
    /// just return what it stored.
    /// </summary>
    private readonly CoreParametersBoostersBuyer.PlayerComponent _coreParametersBoostersBuyer;
    private readonly LootBoxesBuyer.PlayerComponent _lootBoxesBuyer;
    private readonly SoftCurrencyBuyer.AdSlots.PlayerComponent _softCurrencyBuyerAdSlots;
    private readonly SoftCurrencyBuyer.HardSlots.PlayerComponent _softCurrencyBuyerHardSlots;
    private readonly HardCurrencyBuyer.PlayerComponent _hardCurrencyBuyer;
    private readonly IapCurrency.PlayerComponent _iapCurrency;
    /// <summary>
    /// Its constructor starts a process that runs until Deinitialize is called, so it can't simply
    /// be dropped.
    /// </summary>
    private readonly IapCurrencyBuyer.PlayerComponent _iapCurrencyBuyer;
    private readonly AdCurrency.PlayerComponent _adCurrency;
    private readonly BullsEyeFreeTokens.PlayerComponent _bullsEyeFreeTokens;
    private readonly BullsEyePaidTokens.PlayerComponent _bullsEyePaidTokens;
    private readonly GoodAccruals.PlayerComponent _goodAccruals;
    private readonly WheelTicketsStorage.PlayerComponent _wheelTicketsStorage;
    private readonly WheelTicketsBuyer.PlayerComponent _wheelTicketsBuyer;

    public CoreParametersBoostersBuyer.IModel coreParametersBoostersBuyerModel => _coreParametersBoostersBuyer;
    public CoreParametersBoostersBuyer.IHardBuyer coreParametersBoostersHardBuyer => _coreParametersBoostersBuyer;
    public LootBoxesBuyer.IModel lootBoxesBuyerModel => _lootBoxesBuyer;
    public LootBoxesBuyer.IHardBuyer lootBoxesHardBuyer => _lootBoxesBuyer;
    public SoftCurrencyBuyer.AdSlots.IModel softCurrencyBuyerAdSlotsModel => _softCurrencyBuyerAdSlots;
    public SoftCurrencyBuyer.AdSlots.IController softCurrencyBuyerAdSlotsController => _softCurrencyBuyerAdSlots;
    public SoftCurrencyBuyer.AdSlots.IEvents softCurrencyBuyerAdSlotsEvents => _softCurrencyBuyerAdSlots;
    public SoftCurrencyBuyer.HardSlots.IModel softCurrencyBuyerHardSlotsModel => _softCurrencyBuyerHardSlots;
    public SoftCurrencyBuyer.HardSlots.IController softCurrencyBuyerHardSlotsController => _softCurrencyBuyerHardSlots;
    public SoftCurrencyBuyer.HardSlots.IEvents softCurrencyBuyerHardSlotsEvents => _softCurrencyBuyerHardSlots;
    public HardCurrencyBuyer.IModel hardCurrencyBuyerModel => _hardCurrencyBuyer;
    public HardCurrencyBuyer.IController hardCurrencyBuyerController => _hardCurrencyBuyer;
    public IapCurrency.IModel iapCurrencyModel => _iapCurrency;
    public IapCurrency.IEvents iapCurrencyEvents => _iapCurrency;
    public IapCurrencyBuyer.IModel iapCurrencyBuyerModel => _iapCurrencyBuyer;
    public IapCurrencyBuyer.IController iapCurrencyBuyerController => _iapCurrencyBuyer;
    /// <summary>
    /// Goes through the component's events property, because the state machine inside it implements
    /// IEvents and the component itself doesn't.
    /// </summary>
    public IapCurrencyBuyer.IEvents iapCurrencyBuyerEvents => _iapCurrencyBuyer.events;
    public IapCurrencyBuyer.IAnalyticsEvents iapCurrencyBuyerAnalyticsEvents => _iapCurrencyBuyer;
    public AdCurrency.IModel adCurrencyModel => _adCurrency;
    public AdCurrency.IController adCurrencyController => _adCurrency;
    public AdCurrency.IEvents adCurrencyEvents => _adCurrency;
    /// <summary>
    /// The compiler wouldn't notice if the free and paid fields were swapped in these four
    /// properties, since both kinds have the same interface types.
    /// </summary>
    public BullsEyeTokens.IModel bullsEyeFreeTokensModel => _bullsEyeFreeTokens;
    public BullsEyeTokens.IEvents bullsEyeFreeTokensEvents => _bullsEyeFreeTokens;
    public BullsEyeTokens.IModel bullsEyePaidTokensModel => _bullsEyePaidTokens;
    public BullsEyeTokens.IEvents bullsEyePaidTokensEvents => _bullsEyePaidTokens;
    public GoodAccruals.IModel goodAccrualsModel => _goodAccruals;
    public GoodAccruals.IController goodAccrualsController => _goodAccruals;
    public GoodAccruals.IEvents goodAccrualsEvents => _goodAccruals;
    public WheelTicketsStorage.IModel wheelTicketsStorageModel => _wheelTicketsStorage;
    public WheelTicketsStorage.IEvents wheelTicketsStorageEvents => _wheelTicketsStorage;
    public WheelTicketsBuyer.IModel wheelTicketsBuyerModel => _wheelTicketsBuyer;
    public WheelTicketsBuyer.IController wheelTicketsBuyerController => _wheelTicketsBuyer;
}
