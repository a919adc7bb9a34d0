/*
 * Defines the cue gift tutorial. The client asks to consume the gift and receives one applied
 * good, and a separate message tells it that the tutorial is finished.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.CueGiftTutorial;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Separate from the reply to ConsumeCueGift, so the client must not take that reply as
        /// setting isFinished.
        /// </summary>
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
        IAsyncOperation<IAppliedGood> ConsumeCueGift();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Sets result instead of returning the good, because an IEnumerator yields steps and not a
        /// final value.
        /// </summary>
        IEnumerator ConsumeCueGift(RpcResult<IAppliedGood> result);
    }
}

public sealed class ServerContext
{
    public bool isFinished;
}

/// <summary>
/// A distinct type lets callers tell an already unlocked cue from other soft protocol errors.
/// </summary>
public sealed class CueIsAlreadyUnlockedException : SoftProtocolException;
