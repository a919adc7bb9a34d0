/*
 * Reports an extra accuracy use refused for lack of tickets.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraAccuracy.Tickets;

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
