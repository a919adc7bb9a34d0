/*
 * Works out which sources of a premium cue are active and when they end, from the player's daily
 * check-in, offers and season. The public queries go through GetState, so activity and expiration
 * can't disagree. The constructor turns the related offer, gift and season events into one signal,
 * onSourcesChanged, after which a listener has to query again.
 */
using Common.DataTypes;

namespace Client.DataModels.Equipment;

/// <summary>Whether a premium cue can be had now, and for how long.</summary>
public sealed class PremiumDropConditionDataModel
{
    private readonly Player.IPlayer _player;

    public PremiumDropConditionDataModel(Player.IPlayer player)
    {
        _player = player;
        player.progressionOffersEvents.onOfferActivated += _ => Notify();
        player.progressionOffersEvents.onOfferExpired += _ => Notify();
        // Consuming an offer may leave it active, and then no source has changed.
        player.progressionOffersEvents.onOfferConsumed += (_, isActiveStateChanged) =>
        {
            if (isActiveStateChanged)
                Notify();
        };
        player.firstIapGiftEvents.onConsumed += Notify;
        player.seasonCoreEvents.onSeasonChanged += Notify;
        player.seasonCoreEvents.onActivatePass += Notify;
        player.seasonCoreEvents.onPassPurchaseLocked += Notify;

        void Notify() => onSourcesChanged?.Invoke();
    }

    /// <summary>A cue may have come on offer, or left it.</summary>
    public event Action? onSourcesChanged;

    public PremiumDropCondition.ISource[] GetActiveSources(PremiumDropCondition dropCondition) => Array.FindAll(dropCondition.sources, IsSourceActive);

    public bool IsSourceActive(PremiumDropCondition.ISource source) => GetState(source).isActive;

    public DateTime? GetSourceExpirationUtc(PremiumDropCondition.ISource source) => GetState(source).expirationUtc;

    /// <summary>
    /// Max skips nulls and gives null if nothing else is left. Sources ending in 2 hours and in 5
    /// days give the one in 5 days; an active daily check-in alone gives null.
    /// </summary>
    public DateTime? GetMaxExpirationUtc(PremiumDropCondition dropCondition) => dropCondition.sources.Max(GetSourceExpirationUtc);

    /// <summary>One line a kind of source. One that isn't active has no expiration.</summary>
    private (bool isActive, DateTime? expirationUtc) GetState(PremiumDropCondition.ISource source) => source switch
    {
        PremiumDropCondition.DailyCheckInSource => (_player.dailyCheckInModel.isActive, null),
        PremiumDropCondition.ProgressionOfferSource { offerKey: var key } =>
            _player.progressionOffersModel.IsOfferActive(key) ? (true, _player.progressionOffersModel.GetExpirationUtc(key)) : (false, null),
        PremiumDropCondition.SeasonSource { seasonKey: var key } =>
            _player.seasonCoreModel.activeSeason is { passIsActive: false, isPurchaseLocked: false } season && season.key == key
                ? (true, season.finishUtc)
                : (false, null),
        _ => throw new Exception("Unhandled PremiumDropCondition.ISource type")
    };
}
