/*
 * Reports a blast hit use refused for lack of tickets.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.BlastHit.Tickets;

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
