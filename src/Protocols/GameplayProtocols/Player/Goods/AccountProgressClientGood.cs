/*
 * Offers an amount of account experience that would be added.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AccountProgressClientGood : IClientGood
{
    public long experienceToAdd;
}
