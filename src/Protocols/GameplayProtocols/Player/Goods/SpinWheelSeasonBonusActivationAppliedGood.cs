/*
 * Has no data: the type alone reports that the season bonus was activated.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class SpinWheelSeasonBonusActivationAppliedGood : IAppliedGood;
