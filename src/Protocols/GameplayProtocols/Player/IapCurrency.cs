using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.IapCurrency;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void AddIap(RpcBatch batch, string iapKey);
        void RemoveIap(RpcBatch batch, string iapKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void AddIap(string iapKey);
        void RemoveIap(string iapKey);
    }
}

public sealed class ServerContext
{
    /// <summary>Purchases paid and not yet consumed, oldest first; one may stand here more than once.</summary>
    public required List<string> iapKeys;
}
