/*
 * Declares how a player's league is shown to the client and how its results are claimed.
 * ServerContext gives the full state, either unavailable with a points requirement or available
 * with members, scores and rewards. The client calls then change parts of that state: start,
 * creation with members, score updates and finish. ApplyResults goes the other way and returns the
 * goods applied.
 */
using System.Collections;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Leagues;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Carries the full league state, whereas the later calls carry just the parts that change.
        /// </summary>
        void StartLeague(RpcBatch batch, ServerContext.AvailableLeagueContext availableLeagueContext);
        void FinishLeague(RpcBatch batch);
        /// <summary>
        /// Its arguments have the types of members and initialPlayerSortingOrder in
        /// AvailableLeagueContext, which can exist before creation is completed.
        /// </summary>
        void LeagueCreated(RpcBatch batch, ServerContext.AvailableLeagueContext.MemberContext[] memberContexts, int initialPlayerSortingOrder);
        /// <summary>
        /// Lighter than UpdateMembersContexts: an entry has a score and a level index, but no
        /// nickname, avatar or initial sorting order.
        /// </summary>
        void UpdateMembersScores(RpcBatch batch, Dictionary<int, ServerContext.AvailableLeagueContext.MemberUpdateData> membersUpdateData);
        void UpdateMembersContexts(RpcBatch batch, Dictionary<int, ServerContext.AvailableLeagueContext.MemberContext> membersContexts);
        /// <summary>
        /// The player's score has its own call because AvailableLeagueContext keeps it in
        /// playerScore, outside members.
        /// </summary>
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

public interface IServer : IRpcProtocol<IServer.ISender, IServer.IReceiver>
{
    public interface ISender : IRpcSender
    {
        IAsyncOperation<IAppliedGood[]> ApplyResults();
    }

    public interface IReceiver : IRpcReceiver
    {
        /// <summary>
        /// The goods are handed back through result, since an iterator method cannot return them.
        /// </summary>
        IEnumerator ApplyResults(RpcResult<IAppliedGood[]> result);
    }
}

public sealed class ServerContext
{
    /// <summary>
    /// Null, unavailable and available are distinct cases; test the runtime type before reading
    /// league fields.
    /// </summary>
    public BaseLeagueContext? leagueContext;

    /// <summary>
    /// Not abstract, so a plain instance is possible and a type switch over the two subclasses
    /// needs a default branch.
    /// </summary>
    public class BaseLeagueContext;

    public sealed class UnavailableLeagueContext : BaseLeagueContext
    {
        public int requiredTotalClubPoints;
    }

    public sealed class AvailableLeagueContext : BaseLeagueContext
    {
        /// <summary>
        /// Required even while creationCompleted is false, so an object initializer has to supply
        /// an array, if only an empty one.
        /// </summary>
        public required MemberContext[] members;
        public DateTime leagueFinishUtc;
        /// <summary>
        /// A flag of its own beside leagueFinishUtc, so the two have to be kept consistent by
        /// whoever fills them.
        /// </summary>
        public bool leagueFinished;
        public required Score playerScore;
        public int initialPlayerSortingOrder;
        public int leagueIndex;

        /// <summary>By the index of the place.</summary>
        public required Reward[] placeRewards;

        /// <summary>By the index of the league.</summary>
        public required Reward[] topLeaguesRewards;

        public int upLeaguePositions;
        public int downLeaguePositions;
        public bool lateJoin;
        public bool creationCompleted;

        public sealed class Reward
        {
            public required IClientGood[] goods;
        }

        public sealed class Score
        {
            /// <summary>
            /// The time of change travels with the value, so a score update has to set both.
            /// </summary>
            public long value;
            public DateTime changedUtc;
        }

        /// <summary>
        /// The subset of MemberContext that UpdateMembersScores sends.
        /// </summary>
        public sealed class MemberUpdateData
        {
            public required Score score;
            public int levelIndex;
        }

        public sealed class MemberContext
        {
            public required NickName nickName;
            public required Avatar avatar;
            public int levelIndex;
            public required Score score;
            public int initialSortingOrder;

            public sealed class Avatar
            {
                /// <summary>
                /// May be null, so a reader needs a path for an avatar without a key.
                /// </summary>
                public string? key;
                public bool facebook;
                public int frameIndex;
            }

            public sealed class NickName
            {
                public required string name;
                public bool premium;
            }
        }
    }
}
