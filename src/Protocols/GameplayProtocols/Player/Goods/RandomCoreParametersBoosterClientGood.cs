/*
 * Offers random boosters by preset key and count, without naming the outcome.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class RandomCoreParametersBoosterClientGood : IClientGood
{
    public required string boosterPresetKey;
    public int count;
}
