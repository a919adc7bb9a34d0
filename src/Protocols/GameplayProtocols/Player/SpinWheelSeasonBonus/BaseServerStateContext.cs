/*
 * Models the season bonus as inactive or active; only the active state has spin data.
 */
namespace Common.GameplayProtocols.Player.SpinWheelSeasonBonus;

public abstract class BaseServerStateContext;

public sealed class InactiveServerStateContext : BaseServerStateContext;

public sealed class ActiveServerStateContext : BaseServerStateContext
{
    public int bonusSpinCount;
    public DateTime nextRotationUtc;
}
