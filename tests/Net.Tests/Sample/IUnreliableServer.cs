/*
 * Defines a call marked as unreliable, whose sender returns nothing and so can't learn whether it
 * arrived.
 */
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Sample;

[Unreliable]
public interface IUnreliableServer : IRpcProtocol<IUnreliableServer.ISender, IUnreliableServer.IReceiver>
{
    interface ISender : IRpcSender
    {
        void Move(int x);
    }

    interface IReceiver : IRpcReceiver
    {
        void Move(int x);
    }
}
