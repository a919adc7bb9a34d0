/*
 * Describes why no league event is running for the player: still locked by club points, awaiting a
 * start, or no events at all.
 */
namespace Common.GameplayProtocols.Player.NewestLeagues;

public sealed class InactiveStateInfo : BaseStateInfo
{
    public required BaseState state;

    public abstract class BaseState;

    public sealed class UnavailableState : BaseState
    {
        public int clubPointsToUnlock;
    }

    public sealed class AwaitingEventStartState : BaseState
    {
        public required string eventPresetKey;
        /// <summary>
        /// May be null, so a start time cannot be assumed.
        /// </summary>
        public DateTime? eventStartUtc;
    }

    public sealed class NoEventsState : BaseState;
}
