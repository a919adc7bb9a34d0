/*
 * Reports which episode ball was granted, by key and without a count.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveEpisodeBallAppliedGood : IAppliedGood
{
    public required string ballKey;
}
