/*
 * Holds the nickname and its maximum length as plain data.
 */
namespace Common.GameplayProtocols.Player.Nickname;

public sealed class ServerContext
{
    public required string nickname;
    public int maxLength;
}
