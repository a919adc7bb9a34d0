using Client.DataModels;
using Client.Player;
using Client.Ui.Seasons;
using Client.Ui.Views.Badges;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Seasons;
using Common.GameplayProtocols.Player.Goods;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.SeasonCore.ServerContext;

namespace Client.ViewModels.Seasons;

/// <summary>All but the title and heading of a named season need an active one.</summary>
public sealed class SeasonsViewModel(Scenarios.ScenariosContext context)
{
    private ActiveSeason season => context.player.seasonCoreModel.activeSeason!;
    private SeasonsDataModel data => context.seasonsDataModel;

    public string GetSeasonTitle(string seasonKey) => context.localizationModel.GetText(context.configuration.seasonsConfig.GetSeasonView(seasonKey).localizedKeySeason);

    public SeasonHeading GetHeading(ActiveSeason season) => GetHeading(season.key, season.analyticsId);

    /// <param name="number">None for a season that is over: the server only names it.</param>
    public SeasonHeading GetHeading(string seasonKey, int? number = null) =>
        new(context.configuration.seasonsConfig.GetSeasonView(seasonKey).look, GetSeasonTitle(seasonKey), number);

    public BadgesCount GetUncollectedRewardsBadgesCount()
    {
        var reached = data.GetMaxAvailableStageIndex() + 1;
        var ofPass = season.passIsActive ? reached - season.collectedPassRewardIndices.Count + (season.rewards.bonus.availableRewardsGoods.Length > 0 ? 1 : 0) : 0;
        return new() { primaryNotificationsCount = reached - season.collectedBasicRewardIndices.Count + ofPass };
    }

    /// <summary>The whole line as it looks with so many tokens.</summary>
    /// <param name="passIsActive">A pass that has just been bought is shown as missing until its locks have opened.</param>
    public SeasonRewardsSlotView[] GetSeasonRewardsSlotsByTokens(int currentTokens, bool passIsActive)
    {
        var reached = data.GetMaxAvailableStageIndexByTokens(currentTokens) + 1;
        return
        [
            .. Enumerable.Range(0, data.GetStagesCount()).Select(stage => new SeasonRewardsSlotView
            {
                isAvailable = stage < reached,
                basicReward = Create(season.rewards.basic[stage], stage, isPass: false, season.collectedBasicRewardIndices),
                passReward = Create(season.rewards.pass[stage], stage, isPass: true, season.collectedPassRewardIndices)
            })
        ];

        SeasonRewardView Create(Reward reward, int stage, bool isPass, HashSet<int> collected) => new()
        {
            goodView = context.goodsViewModel.GetView(reward.good),
            isCue = reward.good is CueClientGood,
            isPremium = reward.isPremium,
            isPass = isPass,
            isLockedByPass = isPass && !passIsActive,
            isReached = stage < reached,
            isCollected = collected.Contains(stage)
        };
    }

    public SeasonBonusRewardView GetSeasonBonusRewardViewByTokens(int currentTokens, bool passIsActive) => new()
    {
        isLockedByPass = !passIsActive,
        collectable = passIsActive && season.rewards.bonus.availableRewardsGoods.Length > 0,
        goodViews = context.goodsViewModel.GetViews(season.rewards.bonus.rewardsGoodVariants),
        isAvailable = data.GetCurrentLevelIndexByTokens(currentTokens) >= data.GetStagesCount()
    };

    public int GetFirstUncollectedOrCurrentRewardIndex() => FindFirstUnclaimedStage() ?? data.GetMaxAvailableStageIndex() + 1;

    public NavigationToolTipsView GetNavigationToolTipsView()
    {
        var next = data.GetMaxAvailableStageIndex() + 1;
        var premium = FindStage(next, data.GetStagesCount(), stage => season.rewards.basic[stage].isPremium || season.rewards.pass[stage].isPremium);
        return new()
        {
            firstUnclaimedToolTip = FindFirstUnclaimedStage() is { } first ? new() { targetStageIndex = first, title = $"{first}" } : null,
            nextPremiumToolTip = premium is { } target ? new() { targetStageIndex = target } : null,
            lastUnlockedToolTip = new() { targetStageIndex = next, title = $"{data.GetNextStageIndex()}" }
        };
    }

    /// <summary>Of the first stages, sorted and merged.</summary>
    public BaseGoodView[] GetPassGoodViews(int stagesCount) =>
        context.goodsViewModel.GetSummaryViews(season.rewards.pass.Take(stagesCount).Select(reward => reward.good));

    public SeasonMatchTokensView GetMatchTokensView() => new()
    {
        availableCount = season.matchTokens.availableCount,
        maxCount = season.matchTokens.maxCount,
        refillStepPoints = season.matchTokens.refillStepPoints,
        finishRefillStepUtc = season.matchTokens.finishRefillStepUtc
    };

    private static int? FindStage(int from, int end, Func<int, bool> isWanted) => Enumerable.Range(from, end - from).Where(isWanted).Cast<int?>().FirstOrDefault();

    private int? FindFirstUnclaimedStage() => FindStage(0, data.GetMaxAvailableStageIndex() + 1,
        stage => !season.collectedBasicRewardIndices.Contains(stage) || season.passIsActive && !season.collectedPassRewardIndices.Contains(stage));
}

/// <summary>The assistant of the day, and what a win brings with or without it. It may be asked at any time.</summary>
public sealed class SeasonAssistantViewModel(Scenarios.ScenariosContext context)
{
    private IPlayer player => context.player;
    private ActiveSeason? season => player.seasonCoreModel.activeSeason;

    public SeasonAssistantView? GetView() => season?.assistant is not { } assistant ? null : new()
    {
        hasAssistant = true,
        timeLeftProvider = context.timerDataModel.CountDownTo(assistant.nextRotationUtc),
        matchTokensMultiplier = assistant.matchTokensMultiplier,
        icon = context.assistantBaseViewModel.GetAssistantIcon(assistant.assistantKey)
    };

    public Multiplier? GetMatchTokensMultiplier(string? assistantKey) =>
        season?.assistant is { } assistant && assistant.assistantKey == assistantKey ? assistant.matchTokensMultiplier : null;

    public SeasonTokensForWinningView GetTokensForWinningView()
    {
        if (season == null)
            return new();
        var (tokens, selectedKey) = (Math.Min(season.matchTokens.availableCount, player.clubMatchModel.seasonTokensReward), player.deckModel.assistantKey);
        var isHelped = GetMatchTokensMultiplier(selectedKey) != null && player.assistantsEnergyModel.GetEnergyValue(selectedKey!) > 0;
        return new() { isActive = season.matchTokens.availableCount > 0, tokensForWinning = isHelped ? season.assistant.matchTokensMultiplier.ApplyTo(tokens) : tokens };
    }
}
