/*
 * Takes store purchases from the client, with one method per store because each proves a purchase
 * differently. The three purchase calls answer with the same Response, so code after the call
 * needn't know the store.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.IapCurrencyBuyer;

[Secret]
public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// The signature covers the exact text of json, so neither may be changed on the way.
        /// </summary>
        IAsyncOperation<Response> BuyWithGooglePlay(string googlePlayId, string transactionId, string currencyCode, float currencyAmount, string json, string signature);
        /// <summary>
        /// The receipt is a single Base64 text, with no separate signature.
        /// </summary>
        IAsyncOperation<Response> BuyWithAppStore(string appStoreId, string transactionId, string currencyCode, float currencyAmount, string base64RawReceipt);
        IAsyncOperation<Response> BuyWithTestStore(string iapKey, string transactionId, string receipt);
        IAsyncOperation IapPurchasesTotalAmountSent();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Repeats the sender's arguments in the same order after result, so change both sides
        /// together.
        /// </summary>
        IEnumerator BuyWithGooglePlay(RpcResult<Response> result, string googlePlayId, string transactionId, string currencyCode, float currencyAmount, string json, string signature);
        IEnumerator BuyWithAppStore(RpcResult<Response> result, string appStoreId, string transactionId, string currencyCode, float currencyAmount, string base64RawReceipt);
        IEnumerator BuyWithTestStore(RpcResult<Response> result, string iapKey, string transactionId, string receipt);
        IEnumerator IapPurchasesTotalAmountSent();
    }
}
