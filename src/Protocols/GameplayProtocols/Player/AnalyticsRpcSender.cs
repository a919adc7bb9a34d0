/*
 * Sends an analytics event by name with its parameters from client to server. Parameter values are
 * untyped and may be null, so a receiver must check them before use.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AnalyticsRpcSender;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation AddAnalyticsEvent(string name, Dictionary<string, object?> parametersPairs);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator AddAnalyticsEvent(string name, Dictionary<string, object?> parametersPairs);
    }
}
