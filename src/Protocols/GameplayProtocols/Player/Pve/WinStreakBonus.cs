/*
 * Describes the bonus for winning in a row and the calls that update it on the client.
 * ChangeStreak sends the streak itself, not a difference, and ChangeState brings a whole new
 * state.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.Pve.WinStreakBonus;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        void ChangeStreak(RpcBatch batch, int streak);
        void ChangeState(RpcBatch batch, ServerContext.IState state);
    }

    public interface IReceiver : IRpcReceiver
    {
        void ChangeStreak(int streak);
        void ChangeState(ServerContext.IState state);
    }
}

public sealed class ServerContext
{
    public required IState state;

    public interface IState;

    public sealed class LockedState : IState;

    public sealed class ActiveState : IState
    {
        /// <summary>
        /// Check it against the length of bonusHits before using it as an index.
        /// </summary>
        public int winStreak;

        /// <summary>By the length of the streak.</summary>
        public required int[] bonusHits;
    }
}
