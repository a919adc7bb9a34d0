/*
 * Defines how store purchases reach the server and how the spending total reaches the client. The
 * client sends a purchase with the proof that its store issued and gets a Response, or a soft
 * exception whose type tells why it failed. The server pushes a changed total through IClient, and
 * notice that the total was sent can travel in both directions. ServerContext holds the catalogue,
 * the total and the flag for that notice.
 */
using System.Collections;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.IapCurrencyBuyer;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Passes the total, not the increase: after purchases of 3 and 2 the value is 5.
        /// </summary>
        void IapPurchasesRevenueChanged(RpcBatch batch, float iapPurchasesTotalAmount);
        void IapPurchasesTotalAmountSent(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void IapPurchasesRevenueChanged(float iapPurchasesTotalAmount);
        void IapPurchasesTotalAmountSent();
    }
}

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The signature covers the exact text of json, so pass both on unaltered; parsing and
        /// writing it again would break the match.
        /// </summary>
        IAsyncOperation<Response> BuyWithGooglePlay(string googlePlayId, string transactionId, string currencyCode, float currencyAmount, string json, string signature);
        /// <summary>
        /// The receipt is a single Base64 text, so no separate signature goes with it.
        /// </summary>
        IAsyncOperation<Response> BuyWithAppStore(string appStoreId, string transactionId, string currencyCode, float currencyAmount, string base64RawReceipt);
        /// <summary>
        /// Takes the catalogue key instead of a store's own id, and no currency or price.
        /// </summary>
        IAsyncOperation<Response> BuyWithTestStore(string iapKey, string transactionId, string receipt);
        IAsyncOperation IapPurchasesTotalAmountSent();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator BuyWithGooglePlay(
            RpcResult<Response> result, string googlePlayId, string transactionId, string currencyCode, float currencyAmount, string json, string signature);
        IEnumerator BuyWithAppStore(
            RpcResult<Response> result, string appStoreId, string transactionId, string currencyCode, float currencyAmount, string base64RawReceipt);
        IEnumerator BuyWithTestStore(RpcResult<Response> result, string iapKey, string transactionId, string receipt);
        IEnumerator IapPurchasesTotalAmountSent();
    }
}

public sealed class ServerContext
{
    /// <summary>What the client may sell, by the key of the purchase.</summary>
    public required Dictionary<string, Iap> iaps;

    /// <summary>Analytics has been told that the player has spent 5.</summary>
    public bool iapPurchasesTotalAmount5Sent;

    public float iapPurchasesTotalRevenue;

    public sealed class Iap
    {
        /// <summary>
        /// Each store has its own id for the same purchase, and the dictionary key is what joins
        /// them.
        /// </summary>
        public required string googlePlayId;
        public required string appStoreId;

        /// <summary>Of purchases with one group only one runs at a time.</summary>
        public string? groupId;
    }
}

public sealed class Response
{
    public bool developmentEnvironment;
    public bool isFirst;
}

/// <summary>The purchase had already been registered for another player.</summary>
public sealed class ProcessedByAnotherPlayerException : SoftProtocolException
{
    /// <summary>
    /// Lets the caller still read the purchase's flags, although the call failed and returned
    /// nothing.
    /// </summary>
    public required Response response;
}

public sealed class ProcessingFailedException : SoftProtocolException;

/// <summary>
/// Kept apart from ProcessingFailedException so that a caller can tell by type that repeating the
/// call makes sense.
/// </summary>
public sealed class TryAgainLaterException : SoftProtocolException;
