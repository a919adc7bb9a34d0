/*
 * Offers one avatar by key; compensation appears only once applied.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AvatarClientGood : IClientGood
{
    public required string avatarKey;
}
