/*
 * Pushes changes in the player's energy tokens to the client. A delta is sent, so the receiver
 * adds it to the amount it holds.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AssistantsEnergyTokens;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ChangeTokensAmount(RpcBatch batch, int delta);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeTokensAmount(int delta);
    }
}

public sealed class ServerContext
{
    public int tokensAmount;
}
