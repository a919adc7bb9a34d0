/*
 * Adds the ad view and purchase counters to the player, each shown as a model to read and as
 * events to subscribe to.
 */
namespace Client.Player;

public partial interface IPlayer
{
    AdViewsCounter.IModel adViewsCounterModel { get; }
    AdViewsCounter.IEvents adViewsCounterEvents { get; }
    IapPurchasesCounter.IModel iapPurchasesCounterModel { get; }
    IapPurchasesCounter.IEvents iapPurchasesCounterEvents { get; }
}

partial class Player
{
    /// <summary>
    /// One object stands behind both views of a counter, so when its event is raised the model
    /// already has the new count.
    /// </summary>
    private readonly AdViewsCounter.PlayerComponent _adViewsCounter;
    private readonly IapPurchasesCounter.PlayerComponent _iapPurchasesCounter;

    public AdViewsCounter.IModel adViewsCounterModel => _adViewsCounter;
    public AdViewsCounter.IEvents adViewsCounterEvents => _adViewsCounter;
    public IapPurchasesCounter.IModel iapPurchasesCounterModel => _iapPurchasesCounter;
    public IapPurchasesCounter.IEvents iapPurchasesCounterEvents => _iapPurchasesCounter;
}
