/*
 * Reports a closed pocket removal refused for lack of tickets.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.RemoveClosedPocket.Tickets;

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
