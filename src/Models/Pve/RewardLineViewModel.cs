using Client.Player.Pve.Events.RewardLine;
using Client.Ui.Views.Pve.Events.RewardLine;
using Client.ViewConfigs.Pve;
using QuarnMobile.Monitoring.Log;
using static Common.GameplayProtocols.Player.Pve.Events.RewardLineContext;

namespace Client.ViewModels.Pve.Events;

/// <summary>The likes or the treasure.</summary>
public sealed class RewardLineViewModel
{
    private readonly IModel _model;
    private readonly EventConfig _config;
    private readonly Goods.ViewModel _goods;
    private readonly DataModels.Timer.DataModel _timer;
    private readonly ILogger _logger;

    public RewardLineViewModel(IModel model, IEvents events, EventConfig config, Goods.ViewModel goods, DataModels.Timer.DataModel timer, ILogger logger)
    {
        (_model, _config, _goods, _timer, _logger) = (model, config, goods, timer, logger);
        events.onStateChanged += () => onChanged?.Invoke();
        events.onProgressChanged += (_, _) => onChanged?.Invoke();
        events.onRewardCollected += _ => onChanged?.Invoke();
    }

    /// <summary>Its state, its points or its rewards.</summary>
    public event Action? onChanged;

    /// <summary>None without an event, or for an edition that this client doesn't know.</summary>
    public StyleConfig? GetCurrentStyleConfig()
    {
        if (_model.runningState is not { eventKey: var key })
            return null;
        if (_config.HasStyle(key))
            return _config.GetStyle(key);
        _logger.Log(Severity.Warning, new LogData($"The event \"{key}\" has no look here, and doesn't appear"));
        return null;
    }

    public bool IsUncollectedReward(int rewardIndex) => _model.GetProgress().uncollectedRewardsIndexes.Contains(rewardIndex);

    /// <summary>None without an event.</summary>
    public BaseRunningState? CreateView() => _model.running ? CreateActiveView() : null;

    public BaseRunningState CreateActiveView()
    {
        var (progress, rewards) = (_model.GetProgress(), _model.GetRewards());
        BaseRunningState view = _model.runningState switch
        {
            IFinishedState => new FinishedState(),
            ILastChanceState => new LastChanceState(),
            _ => new ProgressState()
        };
        view.endTimeLeftProvider = _timer.CountDownTo(_model.runningState!.eventEndUtc);
        view.rewardViews = [.. rewards.Select((_, index) => CreateRewardView(index))];
        view.progressView = new()
        {
            totalPoints = progress.totalPoints,
            points = progress.points,
            uncollectedRewardsIndexes = [.. progress.uncollectedRewardsIndexes],
            currentPointsPositiveProgressOnPreview = progress.lastWatchedTokensPreview,
            currentPointsPositiveProgressOnProgress = progress.lastWatchedTokensProgress,
            nextStageProgress = GetStage(progress.points, rewards)
        };
        return view;
    }

    public RewardView CreateRewardView(int rewardIndex)
    {
        var (progress, reward) = (_model.GetProgress(), _model.GetRewards()[rewardIndex]);
        return new()
        {
            stageIndex = rewardIndex,
            unlockPoints = reward.unlockPoints,
            state = GetRewardState(progress.points),
            statePreview = GetRewardState(progress.lastWatchedTokensPreview),
            stateProgress = GetRewardState(progress.lastWatchedTokensProgress),
            goodView = _goods.GetView(reward.good)
        };

        RewardView.State GetRewardState(int points) =>
            points < reward.unlockPoints ? RewardView.State.NotReached : IsUncollectedReward(rewardIndex) ? RewardView.State.ReadyToCollect : RewardView.State.Collected;
    }

    private static StageProgressView GetStage(int points, BaseReward[] rewards)
    {
        var index = Math.Min(rewards.Count(reward => reward.unlockPoints <= points), rewards.Length - 1);
        var (lower, upper) = (index == 0 ? 0 : rewards[index - 1].unlockPoints, rewards[index].unlockPoints);
        return new(index, Math.Min(points, upper) - lower, upper - lower);
    }
}
