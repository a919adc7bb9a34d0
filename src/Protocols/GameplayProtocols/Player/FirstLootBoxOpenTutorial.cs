/*
 * Covers the loot box tutorial: a batched notice to the client that it is finished, two reward
 * requests to the server, and the context with the finished flag and the box key. The exception
 * gives a refusal a type of its own.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using Common.Network.Exceptions;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.FirstLootBoxOpenTutorial;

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
        IAsyncOperation<IAppliedGood> ConsumeRewards(int index);
        IAsyncOperation<IAppliedGood> ConsumeRewardsForHard(int index);
    }

    /// <summary>
    /// The index stands after the result here, while the sender takes the index alone.
    /// </summary>
    public interface IReceiver : IRpcReceiver
    {
        IEnumerator ConsumeRewards(RpcResult<IAppliedGood> result, int index);
        IEnumerator ConsumeRewardsForHard(RpcResult<IAppliedGood> result, int index);
    }
}

public sealed class ServerContext
{
    public bool isFinished;
    public required string lootBoxKey;
}

public sealed class LootBoxIsAlreadyUnlockedException : SoftProtocolException;
