/*
 * Bundles a club's index with its cue keys, so a receiver needs no separate lookup.
 */
namespace Common.GameplayProtocols.Player.ClubUnlocking;

public sealed class UnlockableClub
{
    public int clubIndex;
    public required string[] droppableCues;
}
