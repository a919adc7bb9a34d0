/*
 * Carries the tutorial's progress both ways: the client calls Watch and waits on its operation,
 * while the server pushes SetTutorialFinished in an RpcBatch without a reply.
 */
using System.Collections;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.WelcomeLootBoxOpenTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void SetTutorialFinished(RpcBatch batch);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetTutorialFinished();
    }
}

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation Watch();
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator Watch();
    }
}

/// <summary>
/// Snapshot that spares the client a push when the tutorial is already finished.
/// </summary>
public sealed class ServerContext
{
    public bool isFinished;
    public required string lootBoxKey;
}

/// <summary>
/// Adds no data, so catch it by type.
/// </summary>
public sealed class LootBoxIsAlreadyUnlockedException : SoftProtocolException;
