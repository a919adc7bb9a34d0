/*
 * Reports an extra hits use refused for lack of tickets.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ExtraHits.Tickets;

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
