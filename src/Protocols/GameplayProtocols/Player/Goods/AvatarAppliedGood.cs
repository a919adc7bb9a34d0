/*
 * Reports a granted avatar, with an optional compensation from the base.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class AvatarAppliedGood : CompensationableAppliedGood
{
    public required string avatarKey;
    public bool isNew;
}
