/*
 * Carries a player's paid token balance as a starting amount and later signed changes.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BullsEyePaidTokens;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// A difference, not a new total: from 1 token, a delta of 4 gives 5.
        /// </summary>
        void ChangePaidTokensAmount(RpcBatch batch, int delta);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangePaidTokensAmount(int delta);
    }
}

public sealed class ServerContext
{
    public int tokensAmount;
}
