/*
 * Declares two client requests that report watching: SetWatched names no offer, while
 * SetOfferWatched takes the key of one offer.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.OffersToShow;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetWatched();
        IAsyncOperation SetOfferWatched(string offerKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetWatched();
        IEnumerator SetOfferWatched(string offerKey);
    }
}
