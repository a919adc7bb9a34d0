/*
 * Reports the ticket balance for dragging the cue ball, before and after.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveDragCueBallTicketsBoosterAppliedGood : IAppliedGood
{
    public int previousAmount;
    public int newAmount;
}
