/*
 * Carries a player's level and experience to the client, and holds the config that says what a
 * level costs. An update sends the whole ProgressContext, not a delta, so level and experience
 * arrive together.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.AccountProgress;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void UpdateProgress(RpcBatch batch, ProgressContext progressContext);
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// Mirrors the sender's method without the batch, which belongs to the sending side.
        /// </summary>
        void UpdateProgress(ProgressContext progressContext);
    }
}

public sealed class ServerContext
{
    public required ProgressConfig progressConfig;
    public required ProgressContext progressContext;

    public sealed class ProgressConfig
    {
        /// <summary>By the index of the level.</summary>
        public required long[] experienceToUnlock;
    }
}

public sealed class ProgressContext
{
    public int levelIndex;
    public long experience;
}
