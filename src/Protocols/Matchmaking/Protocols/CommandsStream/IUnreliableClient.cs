/*
 * Declares the channel for commands that may be lost on the way to a client, so AddCommand returns
 * nothing on either side.
 */
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.CommandsStream;

[Unreliable]
public interface IUnreliableClient : IRpcProtocol<IUnreliableClient.ISender, IUnreliableClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddCommand(BaseUnreliableCommand command);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddCommand(BaseUnreliableCommand command);
    }
}
