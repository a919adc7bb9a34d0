/*
 * Puts the shop's features on the player object: the cue card sale, the first-purchase gift and
 * the various offers. Each feature is one component in a private field, and callers reach it
 * through interfaces for reading, for requests and for events. These are views of the same object,
 * so a listener that hears an event can read the matching model at once. To add a feature, give it
 * a property in the interface, a field, and a forwarding property in the class.
 */
namespace Client.Player;

public partial interface IPlayer
{
    /// <summary>
    /// Interface names such as IModel repeat in each of these features, so the namespace in front
    /// is what tells them apart.
    /// </summary>
    DirectCueCardBuyer.IModel directCueCardBuyerModel { get; }
    DirectCueCardBuyer.IController directCueCardBuyerController { get; }
    DirectCueCardBuyer.IEvents directCueCardBuyerEvents { get; }
    /// <summary>
    /// Buy is on this interface and not on the controller, so code that is given just the
    /// controller can mark the sale as watched but cannot purchase a card.
    /// </summary>
    DirectCueCardBuyer.IHardBuyer directCueCardHardBuyer { get; }
    CoreParametersBoostersOffer.IModel coreParametersBoostersOfferModel { get; }
    CoreParametersBoostersOffer.IController coreParametersBoostersOfferController { get; }
    CoreParametersBoostersOffer.IEvents coreParametersBoostersOfferEvents { get; }
    ProgressionOffers.IModel progressionOffersModel { get; }
    ProgressionOffers.IController progressionOffersController { get; }
    ProgressionOffers.IEvents progressionOffersEvents { get; }
    /// <summary>
    /// These sit one namespace deeper, under Offers, unlike the other features here.
    /// </summary>
    Offers.TimeOffers.IModel timeOffersModel { get; }
    Offers.TimeOffers.IController timeOffersController { get; }
    Offers.TimeOffers.IEvents timeOffersEvents { get; }
    FirstIapGift.IModel firstIapGiftModel { get; }
    FirstIapGift.IController firstIapGiftController { get; }
    FirstIapGift.IEvents firstIapGiftEvents { get; }
    StarterPack.IModel starterPackModel { get; }
    StarterPack.IController starterPackController { get; }
    StarterPack.IEvents starterPackEvents { get; }
    BankruptcyOffer.IModel bankruptcyOfferModel { get; }
    BankruptcyOffer.IController bankruptcyOfferController { get; }
    BankruptcyOffer.IEvents bankruptcyOfferEvents { get; }
    HardOffer.IModel hardOfferModel { get; }
    HardOffer.IController hardOfferController { get; }
    HardOffer.IEvents hardOfferEvents { get; }
    OffersToShow.IModel offersToShowModel { get; }
    OffersToShow.IController offersToShowController { get; }
    OffersToShow.IEvents offersToShowEvents { get; }
}

partial class Player
{
    /// <summary>
    /// Typed as components, so that one field can serve several interfaces, and readonly, so the
    /// views handed out keep pointing to the same object as long as the player lives.
    /// </summary>
    private readonly DirectCueCardBuyer.PlayerComponent _directCueCardBuyer;
    private readonly CoreParametersBoostersOffer.PlayerComponent _coreParametersBoostersOffer;
    private readonly ProgressionOffers.PlayerComponent _progressionOffers;
    private readonly Offers.TimeOffers.PlayerComponent _timeOffers;
    private readonly FirstIapGift.PlayerComponent _firstIapGift;
    private readonly StarterPack.PlayerComponent _starterPack;
    private readonly BankruptcyOffer.PlayerComponent _bankruptcyOffer;
    private readonly HardOffer.PlayerComponent _hardOffer;
    private readonly OffersToShow.PlayerComponent _offersToShow;

    public DirectCueCardBuyer.IModel directCueCardBuyerModel => _directCueCardBuyer;
    public DirectCueCardBuyer.IController directCueCardBuyerController => _directCueCardBuyer;
    public DirectCueCardBuyer.IEvents directCueCardBuyerEvents => _directCueCardBuyer;
    public DirectCueCardBuyer.IHardBuyer directCueCardHardBuyer => _directCueCardBuyer;
    public CoreParametersBoostersOffer.IModel coreParametersBoostersOfferModel => _coreParametersBoostersOffer;
    public CoreParametersBoostersOffer.IController coreParametersBoostersOfferController => _coreParametersBoostersOffer;
    public CoreParametersBoostersOffer.IEvents coreParametersBoostersOfferEvents => _coreParametersBoostersOffer;
    public ProgressionOffers.IModel progressionOffersModel => _progressionOffers;
    public ProgressionOffers.IController progressionOffersController => _progressionOffers;
    public ProgressionOffers.IEvents progressionOffersEvents => _progressionOffers;
    public Offers.TimeOffers.IModel timeOffersModel => _timeOffers;
    public Offers.TimeOffers.IController timeOffersController => _timeOffers;
    public Offers.TimeOffers.IEvents timeOffersEvents => _timeOffers;
    /// <summary>
    /// The interface type matters here: isToBeEarned has its body in IModel and the component does
    /// not declare it, so it can be read only through this view.
    /// </summary>
    public FirstIapGift.IModel firstIapGiftModel => _firstIapGift;
    public FirstIapGift.IController firstIapGiftController => _firstIapGift;
    public FirstIapGift.IEvents firstIapGiftEvents => _firstIapGift;
    public StarterPack.IModel starterPackModel => _starterPack;
    public StarterPack.IController starterPackController => _starterPack;
    public StarterPack.IEvents starterPackEvents => _starterPack;
    public BankruptcyOffer.IModel bankruptcyOfferModel => _bankruptcyOffer;
    public BankruptcyOffer.IController bankruptcyOfferController => _bankruptcyOffer;
    public BankruptcyOffer.IEvents bankruptcyOfferEvents => _bankruptcyOffer;
    public HardOffer.IModel hardOfferModel => _hardOffer;
    public HardOffer.IController hardOfferController => _hardOffer;
    public HardOffer.IEvents hardOfferEvents => _hardOffer;
    /// <summary>
    /// needShow in this model is separate from needShow in the bankruptcy offer; each follows its
    /// own state, and both can be true at once.
    /// </summary>
    public OffersToShow.IModel offersToShowModel => _offersToShow;
    public OffersToShow.IController offersToShowController => _offersToShow;
    public OffersToShow.IEvents offersToShowEvents => _offersToShow;
}
