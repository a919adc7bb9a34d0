using Client.Ui.Views.Seasons;
using static Common.GameplayProtocols.Player.SeasonCore.ServerContext;

namespace Client.DataModels;

/// <summary>Turns tokens into stages. Only while a season is active.</summary>
public sealed class SeasonsDataModel(Player.SeasonCore.IModel seasonCoreModel)
{
    private ActiveSeason season => seasonCoreModel.activeSeason!;
    private int[] stages => season.tokens.stages;
    private int tokensPerReward => season.rewards.bonus.tokensPerReward;

    public int GetStagesCount() => stages.Length;

    /// <summary>-1 below the first stage.</summary>
    public int GetMaxAvailableStageIndexByTokens(int currentTokens) => stages.Count(threshold => threshold <= currentTokens) - 1;

    public int GetMaxAvailableStageIndex() => GetMaxAvailableStageIndexByTokens(season.tokens.current);

    /// <summary>0 after the last stage.</summary>
    public int GetTokensToNextStage() => GetMaxAvailableStageIndex() + 1 is var next && next < stages.Length ? stages[next] - season.tokens.current : 0;

    public int GetNextStageIndex() => GetNextSeasonStageProgress().stageIndex;

    public SeasonStageProgress GetNextSeasonStageProgress() => GetSeasonStageProgressByTokens(season.tokens.current);

    /// <summary>Beyond the last stage the bonus levels count on as stages.</summary>
    public SeasonStageProgress GetSeasonStageProgressByTokens(int totalTokens)
    {
        var next = GetMaxAvailableStageIndexByTokens(totalTokens) + 1;
        var reached = next > 0 ? stages[next - 1] : 0;
        if (next < stages.Length)
            return new() { stageIndex = next, currentTokens = totalTokens - reached, maxTokens = stages[next] - reached };
        var (levels, rest) = CountBonusLevels(totalTokens - reached);
        return new() { stageIndex = next + levels, currentTokens = rest, maxTokens = tokensPerReward };
    }

    /// <summary>The last stage or bonus level that the tokens reach.</summary>
    public int GetCurrentLevelIndexByTokens(int totalTokens) =>
        GetMaxAvailableStageIndexByTokens(totalTokens) is var stage && stage < 0 ? stage : stage + CountBonusLevels(totalTokens - stages[stage]).levels;

    private (int levels, int rest) CountBonusLevels(int tokens) => tokensPerReward == 0 ? (0, tokens) : Math.DivRem(tokens, tokensPerReward);
}
