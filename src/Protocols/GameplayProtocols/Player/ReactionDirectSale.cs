/*
 * Carries the direct sale of reactions between client and server. The state holds offers under
 * string keys, the client asks to buy one for hard currency, and the server can tell the client to
 * drop an offer by its key.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Prices;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.ReactionDirectSale;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void DeactivateProduct(RpcBatch batch, string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void DeactivateProduct(string reactionKey);
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> BuyReactionByHard(string reactionKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// An iterator can't return the good itself, so the answer goes through result, whose type
        /// matches what the sender's operation yields.
        /// </summary>
        IEnumerator BuyReactionByHard(RpcResult<IAppliedGood> result, string reactionKey);
    }
}

public sealed class ServerContext
{
    public required Dictionary<string, Product> products;

    public sealed class Product
    {
        public required ReactionClientGood good;
        public required ICurrencyClientPrice price;
    }
}
