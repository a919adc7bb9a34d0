/*
 * Reports a cue ball drag refused for lack of tickets.
 */
namespace Common.GameplayProtocols.Player.Pve.Boosters.DragCueBall.Tickets;

public sealed class BoosterConsumeNotEnoughAmountException() : Exception("Cant consume booster - not enough amount");
