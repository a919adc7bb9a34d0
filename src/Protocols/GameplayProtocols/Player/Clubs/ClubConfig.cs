/*
 * Holds the points limit of a single club, and ServerContext keeps one array of these.
 */
namespace Common.GameplayProtocols.Player.Clubs;

public sealed class ClubConfig
{
    public int maxPoints;
}
