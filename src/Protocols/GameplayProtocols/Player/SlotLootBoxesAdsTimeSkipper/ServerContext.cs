/*
 * Holds whether the ads skip is active and its ad placement.
 */
namespace Common.GameplayProtocols.Player.SlotLootBoxesAdsTimeSkipper;

public sealed class ServerContext
{
    public bool isActive;
    public required string adsTimeSkipPlacementId;
}
