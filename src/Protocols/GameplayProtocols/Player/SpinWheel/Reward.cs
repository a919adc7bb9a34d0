/*
 * Pairs a good on the wheel with its jackpot mark.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.SpinWheel;

public sealed class Reward
{
    public bool jackpot;
    public required IClientGood clientGood;
}
