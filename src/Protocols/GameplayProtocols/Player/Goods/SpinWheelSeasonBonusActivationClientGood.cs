/*
 * Has no data: the type alone offers activation of the season bonus.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class SpinWheelSeasonBonusActivationClientGood : IClientGood;
