/*
 * Tells a client whether commands are allowed and which keys exist.
 */
namespace Common.GameplayProtocols.Player.Cheats;

public sealed class ServerContext
{
    public bool areAllowed;
    public required string[] slotRewardPresetKeys;
    public required string[] lootBoxKeys;
}
