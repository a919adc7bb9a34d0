/*
 * Holds the player's control preferences as one set, with the sensitivity keys on offer.
 */
namespace Common.GameplayProtocols.Player.ClientPrefs;

public sealed class ServerContext
{
    public bool aimWheelAvailable;
    public bool leftHanded;
    public required string tableControlSensitivityKey;
    public required string[] availableTableControlSensitivityKeys;
}
