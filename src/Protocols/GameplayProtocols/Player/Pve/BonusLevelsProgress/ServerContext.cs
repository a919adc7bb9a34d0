/*
 * Models bonus level progress as one of three states, so a level index and level context exist
 * just while active.
 */
namespace Common.GameplayProtocols.Player.Pve.BonusLevelsProgress;

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    public sealed class UnavailableState : IState;

    public sealed class ActiveState : IState
    {
        public int currentLevelIndex;
        public required BonusLevelServerContext currentLevelContext;
    }

    public sealed class NoMoreLevelsState : IState;
}
