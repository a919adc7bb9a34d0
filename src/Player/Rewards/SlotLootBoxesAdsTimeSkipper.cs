using Common.GameplayProtocols.Player.SlotLootBoxesAdsTimeSkipper;

namespace Client.Player.SlotLootBoxesAdsTimeSkipper;

public interface IModel
{
    string adsTimeSkipPlacementId { get; }
    bool isSkipAvailable { get; }
}

public interface IController
{
    IAsyncOperation SkipCurrentSlotUnlockTimeByAds();
}

public interface IEvents
{
    event Action? onActiveChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action? onActiveChanged;

    public string adsTimeSkipPlacementId => state.adsTimeSkipPlacementId;
    public bool isSkipAvailable => state.isActive;

    public IAsyncOperation SkipCurrentSlotUnlockTimeByAds() => _server.SkipCurrentSlotUnlockTimeByAds();

    void IClient.IReceiver.Activate() => SetActive(true);

    void IClient.IReceiver.Deactivate() => SetActive(false);

    private void SetActive(bool isActive)
    {
        state.isActive = isActive;
        onActiveChanged?.Invoke();
    }
}
