/*
 * Lets a player choose an avatar by key or switch to the Facebook one. The client asks through
 * IServer and can wait for completion, while IClient carries the same two choices back in a batch.
 */
using System.Collections;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Avatar;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetKey(RpcBatch batch, string key);
        void SetFacebook(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetKey(string key);
        void SetFacebook();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation SetKey(string key);
        IAsyncOperation SetFacebook();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator SetKey(string key);
        IEnumerator SetFacebook();
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// May be null, so check it before looking up an avatar.
    /// </summary>
    public string? key;
    public bool facebook;
}
