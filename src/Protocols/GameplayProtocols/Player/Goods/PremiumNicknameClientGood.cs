/*
 * Has no data: the type alone says that a premium nickname is offered.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PremiumNicknameClientGood : IClientGood;
