/*
 * Lists what a match changed for the opponent, without the slot, season or account rewards found
 * in LocalPlayerDelta.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class OpponentDelta
{
    public required SoftCurrencyAppliedGood softCurrencyReward;
    public long softCurrencyBonus;
    public int clubPointsDiff;
    public int clubPointsBonus;
    public AssistantPointsReward? assistantPointsReward;
}
