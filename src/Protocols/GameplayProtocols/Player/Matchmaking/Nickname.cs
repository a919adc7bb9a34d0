/*
 * Pairs a name with a premium flag kept outside the text.
 */
namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class Nickname
{
    public required string value;
    public bool isPremium;
}
