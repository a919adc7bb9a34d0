/*
 * Lets a client submit its finished match as one result object; the receiver handles it as a
 * coroutine, and the sender gets completion without a value.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.EpisodeMatch;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation WriteMatchResult(MatchResultClientContext matchResultClientContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator WriteMatchResult(MatchResultClientContext matchResultClientContext);
    }
}
