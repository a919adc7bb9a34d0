/*
 * Has no data: the type alone says that the premium nickname was granted.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PremiumNicknameAppliedGood : IAppliedGood;
