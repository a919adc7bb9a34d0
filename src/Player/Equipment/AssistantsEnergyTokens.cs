/*
 * Mirrors the player's token balance: the server pushes a signed delta, Amounts.Change works out
 * the new amount, and only after it is stored does the parameterless event tell listeners to read
 * tokensAmount again.
 */
using Common.GameplayProtocols.Player.AssistantsEnergyTokens;

namespace Client.Player.AssistantsEnergyTokens;

public interface IModel
{
    int tokensAmount { get; }
}

public interface IEvents
{
    event Action? onTokensAmountChanged;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state) : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action? onTokensAmountChanged;

    public int tokensAmount => state.tokensAmount;

    void IClient.IReceiver.ChangeTokensAmount(int delta)
    {
        state.tokensAmount = Amounts.Change("AssistantsEnergyTokens", state.tokensAmount, delta);
        onTokensAmountChanged?.Invoke();
    }
}
