/*
 * Keeps ticket counts per wheel type: the context gives the starting amounts and Change then
 * adjusts them.
 */
using Common.DataTypes;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.WheelTicketsStorage;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Sends a difference, not a total: with 5 tickets, a delta of -2 leaves 3.
        /// </summary>
        void Change(RpcBatch batch, WheelType type, int delta);
    }

    public interface IReceiver : IRpcReceiver
    {
        void Change(WheelType type, int delta);
    }
}

public sealed class ServerContext
{
    public required Dictionary<WheelType, int> tickets;
}
