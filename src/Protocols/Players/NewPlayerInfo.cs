/*
 * Carries the install referrer of a new player, if any.
 */
namespace Common.Players;

public sealed class NewPlayerInfo
{
    public Dictionary<string, object?>? installReferrer;
}
