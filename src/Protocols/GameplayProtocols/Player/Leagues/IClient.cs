/*
 * Declares the league calls made to the client, from start through creation and updates to finish.
 * StartLeague brings a whole league state and the later calls bring parts of it. Sender and
 * receiver methods match by name and arguments, except for the sender's batch.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Leagues;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void StartLeague(RpcBatch batch, ServerContext.AvailableLeagueContext availableLeagueContext);
        void FinishLeague(RpcBatch batch);
        void LeagueCreated(RpcBatch batch, ServerContext.AvailableLeagueContext.MemberContext[] memberContexts, int initialPlayerSortingOrder);
        /// <summary>
        /// Sends score and level index alone, so nicknames and avatars already held by the client
        /// have to be kept.
        /// </summary>
        void UpdateMembersScores(RpcBatch batch, Dictionary<int, ServerContext.AvailableLeagueContext.MemberUpdateData> membersUpdateData);
        /// <summary>
        /// Sends whole member contexts, for changes that UpdateMembersScores cannot express, such
        /// as a new nickname.
        /// </summary>
        void UpdateMembersContexts(RpcBatch batch, Dictionary<int, ServerContext.AvailableLeagueContext.MemberContext> membersContexts);
        void UpdatePlayerScore(RpcBatch batch, ServerContext.AvailableLeagueContext.Score score);
    }

    public interface IReceiver : IRpcReceiver
    {
        void StartLeague(ServerContext.AvailableLeagueContext availableLeagueContext);
        void FinishLeague();
        void LeagueCreated(ServerContext.AvailableLeagueContext.MemberContext[] memberContexts, int initialPlayerSortingOrder);
        void UpdateMembersScores(Dictionary<int, ServerContext.AvailableLeagueContext.MemberUpdateData> membersUpdateData);
        void UpdateMembersContexts(Dictionary<int, ServerContext.AvailableLeagueContext.MemberContext> membersContexts);
        void UpdatePlayerScore(ServerContext.AvailableLeagueContext.Score score);
    }
}
