/*
 * Declares the client's report of a bonus level match, which carries just whether it was won.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.BonusLevelMatch;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation WriteMatchResult(bool won);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator WriteMatchResult(bool won);
    }
}
