/*
 * Holds a player's progress through the episodes as a killed, locked or active state. Only the
 * active one has data: the current level and two flags about it.
 */
namespace Common.GameplayProtocols.Player.Pve.EpisodesProgress;

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    public sealed class KilledState : IState;

    public sealed class LockedState : IState;

    public sealed class ActiveState : IState
    {
        public required string currentEpisodeKey;
        public int currentEpisodeLevelIndex;
        public required EpisodeLevelContext currentEpisodeLevelContext;
        public bool noMoreLevels;
        public bool isWaitingForEpisodeFinishApply;
    }
}
