using Client.Player;
using Client.ViewConfigs.Shop;
using Client.ViewModels.Prices;

namespace Client.ViewModels.Shop;

/// <summary>The offers of all six kinds, by their keys.</summary>
public sealed class OffersViewModel
{
    private readonly IPlayer _player;
    private readonly OffersSectionViewConfig _config;

    public OffersViewModel(IPlayer player, IapPriceViewModel prices, OffersSectionViewConfig config)
    {
        (_player, _config) = (player, config);
        player.progressionOffersEvents.onOfferActivated += OnActivityChanged;
        player.progressionOffersEvents.onOfferExpired += OnActivityChanged;
        player.progressionOffersEvents.onOfferConsumed += (offerKey, _) => OnActivityChanged(offerKey);
        player.coreParametersBoostersOfferEvents.onActivated += OnActivityChanged;
        player.coreParametersBoostersOfferEvents.onDeactivated += OnActivityChanged;
        player.timeOffersEvents.onOfferActivated += OnActivityChanged;
        player.timeOffersEvents.onOfferDeactivated += OnActivityChanged;
        player.starterPackEvents.onActivated += () => OnActivityChanged(config.starterPackOffer.offerKey);
        player.starterPackEvents.onDeactivated += () => OnActivityChanged(config.starterPackOffer.offerKey);
        player.hardOfferEvents.onActivated += () => OnActivityChanged(config.hardOffer.offerKey);
        player.hardOfferEvents.onDeactivated += () => OnActivityChanged(config.hardOffer.offerKey);
        player.bankruptcyOfferEvents.onNeedShowChanged += () => OnActivityChanged(config.bankruptcyOffer.offerKey);
        player.bankruptcyOfferEvents.onDeactivated += () => OnActivityChanged(config.bankruptcyOffer.offerKey);
        prices.onPriceTextChanged += () => onTermsChanged?.Invoke();
        player.firstIapGiftEvents.onReached += () => onTermsChanged?.Invoke();
        player.firstIapGiftEvents.onConsumed += () => onTermsChanged?.Invoke();
        player.timeOffersEvents.onOfferItemConsumed += (_, _) => onTermsChanged?.Invoke();
    }

    /// <summary>The offer may have begun or ended.</summary>
    public event Action<string>? onOfferActivityChanged;

    /// <summary>What cards for real money show: the store's prices, the gift for the first purchase, or what of an offer is bought already.</summary>
    public event Action? onTermsChanged;

    public IEnumerable<string> activeKeys => new[]
    {
        _player.starterPackModel.isActive ? _config.starterPackOffer.offerKey : null,
        _player.bankruptcyOfferModel.isActive ? _config.bankruptcyOffer.offerKey : null,
        _player.hardOfferModel.isActive ? _config.hardOffer.offerKey : null,
    }.OfType<string>()
        .Concat(_player.progressionOffersModel.GetActiveOfferKeys())
        .Concat(_player.coreParametersBoostersOfferModel.activeKeys)
        .Concat(_player.timeOffersModel.activeKeys)
        .ToArray();

    /// <summary>In the order of the shop's carousel.</summary>
    public string[] GetSortedActiveKeys() =>
        [.. _config.sortingPriorities.OrderByDescending(entry => entry.priority).Select(entry => entry.offerKey).Intersect(activeKeys)];

    private void OnActivityChanged(string offerKey) => onOfferActivityChanged?.Invoke(offerKey);
}
