/*
 * Pairs a nickname with its premium flag.
 */
namespace Common.GameplayProtocols.Player.MatchFinder;

public sealed class Nickname
{
    public required string value;
    public bool isPremium;
}
