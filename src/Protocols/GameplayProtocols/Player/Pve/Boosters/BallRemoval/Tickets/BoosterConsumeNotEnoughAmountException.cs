/*
 * Reports a ball removal use refused for lack of tickets.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.BallRemoval.Tickets;

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
