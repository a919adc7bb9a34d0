/*
 * Carries a player's free token balance as a starting amount and later signed changes.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.BullsEyeFreeTokens;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// A difference, not a new total: from 5 tokens, a delta of -2 leaves 3.
        /// </summary>
        void ChangeFreeTokensAmount(RpcBatch batch, int delta);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeFreeTokensAmount(int delta);
    }
}

public sealed class ServerContext
{
    public int tokensAmount;
}
