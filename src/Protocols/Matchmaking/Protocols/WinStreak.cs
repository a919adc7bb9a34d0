/*
 * Holds the table preset key for a win streak, or null.
 */
namespace Common.Matchmaking.Protocols.WinStreak;

public sealed class ServerContext
{
    public string? viewTablePresetKey;
}
