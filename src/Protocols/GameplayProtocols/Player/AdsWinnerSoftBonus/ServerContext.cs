/*
 * Ties the ad placement to the bonus state, active or inactive.
 */
namespace Common.GameplayProtocols.Player.AdsWinnerSoftBonus;

public sealed class ServerContext
{
    public required string placementId;
    public required BaseContext context;
}
