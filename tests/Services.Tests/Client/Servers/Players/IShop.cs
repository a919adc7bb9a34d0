using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Services.Tests.Client.Servers.Players;

public interface IShop : IRpcProtocol<IShop.ISender, IShop.IReceiver>
{
    interface ISender : IRpcSender
    {
        IAsyncOperation Buy(bool breaksRules);
    }

    interface IReceiver : IRpcReceiver
    {
        void Buy(bool breaksRules);
    }
}

public sealed class SoldOutException : SoftProtocolException;

public sealed class CheatedException : BaseProtocolException;
