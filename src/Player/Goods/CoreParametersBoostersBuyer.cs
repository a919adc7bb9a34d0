/*
 * Lists the booster sales from the server state and sends purchases by slot and pack index. There
 * is no receiver here, so Buy leaves the sales as they are and the applied good comes back through
 * the returned operation.
 */
using Common.GameplayProtocols.Player.CoreParametersBoostersBuyer;
using Common.GameplayProtocols.Player.Goods;

namespace Client.Player.CoreParametersBoostersBuyer;

public interface IModel
{
    CoreParametersBoostersSaleServerContext[] coreParametersBoostersSales { get; }
}

public interface IHardBuyer
{
    IAsyncOperation<CoreParametersBoosterAppliedGood> Buy(int slotIndex, int packIndex);
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : IModel, IHardBuyer
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public CoreParametersBoostersSaleServerContext[] coreParametersBoostersSales => state.coreParametersBoostersSales;

    public IAsyncOperation<CoreParametersBoosterAppliedGood> Buy(int slotIndex, int packIndex) => _server.Buy(slotIndex, packIndex);
}
