/*
 * Describes a player's episodes and the calls that tell the client about changes to them. The
 * context is in one state at a time, killed, locked or active, and the episodes exist only in the
 * active one. BecomeAvailable brings that whole state, while ActivateEpisode names a single
 * episode by its key.
 */
using QuarnMobile.MathHelpers;
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.Episodes;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void BecomeAvailable(RpcBatch batch, ServerContext.ActiveState activeState);
        void ActivateEpisode(RpcBatch batch, string episodeKey);
    }

    public interface IReceiver : IRpcReceiver
    {
        void BecomeAvailable(ServerContext.ActiveState activeState);
        void ActivateEpisode(string episodeKey);
    }
}

public sealed class ServerContext
{
    public required IState currentState;

    public interface IState;

    public sealed class KilledState : IState;

    public sealed class LockedState : IState;

    public sealed class ActiveState : IState
    {
        public required Dictionary<string, Episode> episodes;
        /// <summary>
        /// Carries the order of the episode keys, because a Dictionary promises none when
        /// enumerated.
        /// </summary>
        public required List<string> episodesOrder;

        public sealed class Episode
        {
            public bool unlocked;
            /// <summary>
            /// Null means that no rating is given, which is not the same as a rating of 0.
            /// </summary>
            public int? unlockRating;

            /// <summary>Counted over all episodes.</summary>
            public required RangeRaw<int> levelIndexRange;

            public bool empty;
        }
    }
}
