/*
 * Takes the player's season requests: collecting rewards, unlocking the next stage and reporting
 * what was watched. Each call names its season by key, so one sent just before a season change can
 * be told from one for the new season. Receivers run as coroutines and pass goods back through
 * RpcResult.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SeasonCore;

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood> CollectBasicReward(string seasonKey, int index);
        IAsyncOperation<IAppliedGood> CollectPassReward(string seasonKey, int index);
        IAsyncOperation<IAppliedGood[]> CollectBonusRewards(string seasonKey);
        /// <summary>
        /// Gives no stage index, so which stage comes next is up to the server's own state.
        /// </summary>
        IAsyncOperation UnlockNextStage(string seasonKey);
        IAsyncOperation SetLastWatchedTokens(string seasonKey, int tokens);
        IAsyncOperation SetWatched(string seasonKey);
        IAsyncOperation SetStartMenuWatched(string seasonKey);
        IAsyncOperation SetFirstActivationWatched(string seasonKey);
        /// <summary>
        /// The stage shown goes up here; the next one to show comes back separately, through
        /// SetNextNeedWatchProgressionStageIndex on the client.
        /// </summary>
        IAsyncOperation SetSeasonProgressWatched(string seasonKey, int watchedStageIndex);
        IAsyncOperation SetSeasonPassActivationWatched(string seasonKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        IEnumerator CollectBasicReward(RpcResult<IAppliedGood> result, string seasonKey, int index);
        IEnumerator CollectPassReward(RpcResult<IAppliedGood> result, string seasonKey, int index);
        IEnumerator CollectBonusRewards(RpcResult<IAppliedGood[]> result, string seasonKey);
        IEnumerator UnlockNextStage(string seasonKey);
        IEnumerator SetLastWatchedTokens(string seasonKey, int tokens);
        IEnumerator SetWatched(string seasonKey);
        IEnumerator SetStartMenuWatched(string seasonKey);
        IEnumerator SetFirstActivationWatched(string seasonKey);
        IEnumerator SetSeasonProgressWatched(string seasonKey, int watchedStageIndex);
        IEnumerator SetSeasonPassActivationWatched(string seasonKey);
    }
}
