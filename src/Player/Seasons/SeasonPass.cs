using Common.GameplayProtocols.Player.SeasonPass;

namespace Client.Player.SeasonPass;

/// <summary>Each spends the key of a purchase that the store has credited.</summary>
public interface IController
{
    IAsyncOperation ApplyPurchase();
    IAsyncOperation ApplyBundlePurchase();
}

public sealed class PlayerComponent(PlayerContext context) : IController
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public IAsyncOperation ApplyPurchase() => _server.ApplyPurchase();

    public IAsyncOperation ApplyBundlePurchase() => _server.ApplyBundlePurchase();
}
