/*
 * Holds the win streak bonus as locked or active; the streak and its bonuses exist only when
 * active.
 */
namespace Common.GameplayProtocols.Player.Pve.WinStreakBonus;

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    public sealed class LockedState : IState;

    public sealed class ActiveState : IState
    {
        public int winStreak;

        /// <summary>By the length of the streak.</summary>
        public required int[] bonusHits;
    }
}
