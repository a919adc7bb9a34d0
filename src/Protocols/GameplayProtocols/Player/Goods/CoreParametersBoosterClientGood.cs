/*
 * Offers boosters of one key; equal keys merge by adding counts.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class CoreParametersBoosterClientGood : IClientGood
{
    public required string boosterKey;
    public int count;
}
