/*
 * Tracks the season bonus of the spin wheel. SetState swaps the whole state, while the two Change
 * calls update values that exist only in the active state.
 */
using QuarnMobile.Network.Application;

namespace Common.GameplayProtocols.Player.SpinWheelSeasonBonus;

public interface IClient : IRpcProtocol<IClient.ISender, IClient.IReceiver>
{
    public interface ISender : IRpcSender
    {
        /// <summary>
        /// Takes the base type, so the same call can turn the bonus on or off.
        /// </summary>
        void SetState(RpcBatch batch, BaseServerStateContext serverStateContext);
        void ChangeNextRotationUtc(RpcBatch batch, DateTime nextRotationUtc);
        void ChangeBonusSpins(RpcBatch batch, int bonusSpinCount);
    }

    public interface IReceiver : IRpcReceiver
    {
        void SetState(BaseServerStateContext serverStateContext);
        void ChangeNextRotationUtc(DateTime nextRotationUtc);
        void ChangeBonusSpins(int bonusSpinCount);
    }
}

public sealed class ServerContext
{
    public required BaseServerStateContext serverStateContext;
    /// <summary>
    /// Sits outside the state, so it is present even while the bonus is inactive.
    /// </summary>
    public int dailyBonusSpinCount;
}

public abstract class BaseServerStateContext;

public sealed class InactiveServerStateContext : BaseServerStateContext;

public sealed class ActiveServerStateContext : BaseServerStateContext
{
    public int bonusSpinCount;
    public DateTime nextRotationUtc;
}
