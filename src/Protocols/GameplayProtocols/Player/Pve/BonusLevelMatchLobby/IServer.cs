/*
 * Declares the client's request for a bonus level match, whose operation yields no match data,
 * just completion.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelMatchLobby;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation RequestMatch(MatchRequest matchRequest);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator RequestMatch(MatchRequest matchRequest);
    }
}
