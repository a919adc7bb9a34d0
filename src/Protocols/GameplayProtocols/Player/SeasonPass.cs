/*
 * Applies a bought season pass, alone or as a bundle. Neither call takes arguments or returns
 * data, and NoActiveSeasonException covers the case of no season to apply it to.
 */
using System.Collections;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SeasonPass;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation ApplyPurchase();
        IAsyncOperation ApplyBundlePurchase();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ApplyPurchase();
        IEnumerator ApplyBundlePurchase();
    }
}

public sealed class NoActiveSeasonException : SoftProtocolException;
