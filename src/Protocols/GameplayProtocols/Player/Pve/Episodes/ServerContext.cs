/*
 * Holds a player's episodes as one of three states. Killed and locked carry no data, so a reader
 * must test for ActiveState before it can reach the episodes.
 */
using QuarnMobile.MathHelpers;

namespace Common.GameplayProtocols.Player.Pve.Episodes;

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
        /// Needed beside the dictionary, whose enumeration order is not guaranteed.
        /// </summary>
        public required List<string> episodesOrder;

        public sealed class Episode
        {
            public bool unlocked;
            public int? unlockRating;

            /// <summary>Counted over all episodes.</summary>
            public required RangeRaw<int> levelIndexRange;

            public bool empty;
        }
    }
}
