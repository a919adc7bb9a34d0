/*
 * Reports a step reversal refused for lack of tickets.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.ReverseStep.Tickets;

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
