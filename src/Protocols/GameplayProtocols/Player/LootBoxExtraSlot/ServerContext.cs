/*
 * Holds the extra slot's active flag and its placement id.
 */
namespace Common.GameplayProtocols.Player.LootBoxExtraSlot;

public sealed class ServerContext
{
    public bool isActive;
    public required string placementId;
}
