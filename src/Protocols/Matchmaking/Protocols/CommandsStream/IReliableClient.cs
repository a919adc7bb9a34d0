/*
 * Declares the reliable channel for commands to a client. The sender gets an operation for each
 * command, while the receiver takes it and returns nothing.
 */
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.Matchmaking.Protocols.CommandsStream;

public interface IReliableClient : IRpcProtocol<IReliableClient.ISender, IReliableClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation AddCommand(BaseReliableCommand command);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddCommand(BaseReliableCommand command);
    }
}
