/*
 * Offers copies of one cue; equal keys merge by adding counts.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CueClientGood : IClientGood
{
    public required string cueKey;
    public int count;
}
