/*
 * Joins the bonus state with a daily count kept outside it.
 */
namespace Common.GameplayProtocols.Player.SpinWheelSeasonBonus;

public sealed class ServerContext
{
    public required BaseServerStateContext serverStateContext;
    public int dailyBonusSpinCount;
}
