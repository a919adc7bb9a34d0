/*
 * Asks for an upgrade of one cue by key; completion brings no value, so the caller learns no new
 * level here.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CuesUpgrade;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation UpgradeCue(string cueKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator UpgradeCue(string cueKey);
    }
}
