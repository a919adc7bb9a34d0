using System.Collections;
using Client.Core;
using Common.CancellationToken;
using Common.Core.Pve.UI;
using Common.FlyingEffects;
using QuarnMobile.Processes;

namespace Common.Core.Pve.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>Celebrates a won level and counts up what it pays. A click hurries each step but the last.</summary>
internal sealed class WinnerMessageScenario(WinnerMessageWidget widget, LeftAttemptsAmountWidget attempts, CoreScenarioContext context)
{
    private const float FlyAnimationStartDelay = 0.2f;

    private readonly int _unspentAttempts = context.components.leftAttemptsCounter.leftCount;

    public IEnumerator Process()
    {
        widget.sceneObject.SetActive(true);
        widget.Prepare(context.match.context.episodeViewConfig.characterIcon);
        context.PlaySound(context.soundsConfig.matchResultWinnerAppearSoundName);
        context.PlaySound(context.soundsConfig.fireworksStartSoundName);
        var fireworks = context.soundManager.PlaySound(context.soundsConfig.fireworksLoopSoundName, 0).SetLooped(true);

        yield return widget.PlayAnimation(widget.firstStepAnimation, new SkipToken(widget.skipClickRegistrator));
        yield return SecondStepProcess(new SkipToken(widget.skipClickRegistrator));
        yield return widget.PlayAnimation(widget.thirdStepAnimation, new CancellationToken());
        var exit = new SkipToken(widget.continueClickRegistrator);
        while (!exit.IsCancellationRequested())
            yield return null;
        yield return widget.PlayAnimation(widget.hideAnimation, new SkipToken(widget.skipClickRegistrator));
        fireworks.Stop();
    }

    /// <summary>First what the match has earned, then what each unspent attempt adds to it.</summary>
    private IEnumerator SecondStepProcess(ICancellationToken skip)
    {
        var calculator = context.components.matchMetricsRewardsCalculator;
        Reward[] rewards =
        [
            new(widget.likesCounter, context.views.GetTotalLikes(), calculator.GetUnspentAttemptsPoints(1)),
            new(widget.hardCurrencyCounter, calculator.GetWinMatchHardCurrencyCost(), calculator.GetUnspentAttemptsHardCurrencyCost(1)),
        ];
        rewards = Array.FindAll(rewards, reward => reward.After(_unspentAttempts) > 0);
        if (rewards.Length == 0)
            yield break;

        foreach (var reward in rewards)
            reward.counter.Prepare(reward.start);
        var ticks = Array.Exists(rewards, reward => reward.start > 0)
            ? context.soundManager.PlaySound(context.soundsConfig.hardCurrencyCounterChangeSoundName, 0).SetLooped(true)
            : null;
        yield return widget.PlayAnimation(widget.secondStepAnimation, skip);
        ticks?.Stop();

        // while they pay nothing they stay where they are
        if (Array.Exists(rewards, reward => reward.perAttempt > 0))
        {
            if (_unspentAttempts > 0 && !skip.IsCancellationRequested())
                yield return UnspentAttemptsConsumeAnimation(rewards, skip);
            attempts.PlayConsumeAllAttemptsAnimation();
        }
        foreach (var reward in rewards)
            reward.counter.CountTo(reward.After(_unspentAttempts));
        while (Array.Exists(rewards, reward => reward.counter.isAnimating))
            yield return null;
    }

    /// <summary>After a skip the next one is the last, and those on their way still land.</summary>
    private IEnumerator UnspentAttemptsConsumeAnimation(Reward[] rewards, ICancellationToken skip)
    {
        var flyingProcesses = new List<IProcessHandler>();
        widget.SetShadowBackgroundWithHole(attempts.rect);
        for (var flown = 1; flown <= _unspentAttempts; flown++)
        {
            if (flown > 1)
                yield return context.externalTimer.Delay(FlyAnimationStartDelay);
            attempts.PlayConsumeUnspentAttemptAnimation(-1);
            foreach (var reward in rewards.Where(reward => reward.perAttempt > 0))
                flyingProcesses.Add(context.parallelProcessor.StartProcess(() => Fly(reward, reward.After(flown), skip)));
            if (skip.IsCancellationRequested())
                break;
        }
        while (flyingProcesses.Exists(flying => flying.state != ProcessState.Finished))
            yield return null;
        widget.SetShadowBackgroundWithoutHoles();
    }

    private IEnumerator Fly(Reward reward, long amount, ICancellationToken skip)
    {
        context.PlaySound(context.soundsConfig.tokensIntoButtonSoundName);
        yield return context.Fly(FlyingEffectType.Comet2, attempts.flyStartTransform, reward.counter.transform, (int)reward.perAttempt);
        reward.counter.CountTo(skip.IsCancellationRequested() ? reward.After(_unspentAttempts) : amount);
    }

    private sealed record Reward(RewardCounterWidget counter, long start, long perAttempt)
    {
        public long After(int attemptsCount) => start + perAttempt * attemptsCount;
    }
}
