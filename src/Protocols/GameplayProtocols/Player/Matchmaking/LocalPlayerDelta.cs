/*
 * Lists what a match changed for the local player. Bonuses stay apart from base amounts; nullable
 * rewards may be absent, while accountProgressReward is required and shows absence through
 * hasReward.
 */
using Common.GameplayProtocols.Player.Goods;

namespace Common.GameplayProtocols.Player.Matchmaking;

public sealed class LocalPlayerDelta
{
    public required SoftCurrencyAppliedGood softCurrencyReward;
    public long softCurrencyBonus;
    public int clubPointsDiff;
    public int clubPointsBonus;
    public AssistantPointsReward? assistantPointsReward;
    public SlotReward? slotReward;
    public AdditionalReward? additionalReward;
    public required SeasonTokensReward seasonTokens;
    public required AccountProgressReward accountProgressReward;
}
