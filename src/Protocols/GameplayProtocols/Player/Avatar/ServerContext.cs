/*
 * Holds the avatar choice as a nullable key and a flag.
 */
namespace Common.GameplayProtocols.Player.Avatar;

public sealed class ServerContext
{
    public string? key;
    public bool facebook;
}
