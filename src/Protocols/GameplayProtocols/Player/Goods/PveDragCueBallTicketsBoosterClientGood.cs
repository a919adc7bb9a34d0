/*
 * Offers a number of tickets for dragging the cue ball.
 */
namespace Common.GameplayProtocols.Player.Goods;

public sealed class PveDragCueBallTicketsBoosterClientGood : IClientGood
{
    public int amount;
}
