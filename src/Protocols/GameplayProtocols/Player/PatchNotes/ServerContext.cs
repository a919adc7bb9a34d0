/*
 * Holds the goods of the patch notes, two progress flags and a creation time.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.PatchNotes;

public sealed class ServerContext
{
    public required IClientGood[] goods;
    public bool watched;
    public bool consumed;
    public DateTime creationUtc;
}
