using System.Collections;
using Client.Core;
using Common.Core.Pve.Api;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pve.Scenarios;

/// <summary>Shows what the match has asked for: of the large messages one at a time, the most urgent first, and the notes about the cue beside them.</summary>
internal sealed class MessagesApplier(MainMenu menu, CoreScenarioContext context, AttemptsChangeAnimationApplier attempts)
{
    private readonly ComponentsContainer _components = context.components;
    private readonly ProcessSlot _message = new(context.parallelProcessor);
    private readonly ProcessSlot _smallMessage = new(context.parallelProcessor);
    private readonly ProcessSlot _topMessage = new(context.parallelProcessor);

    /// <summary>Those that the end of the match waits for.</summary>
    public bool HasMessagesToShow() => _message.isActive || _components.winnerToShow.hasWinner;

    public void Tick()
    {
        if (!_message.isActive && TakeNext() is { } next)
            _message.Start(next);
        if (!_smallMessage.isActive && _components.cueChargeUpToShow.needShow)
        {
            var news = menu.messagesWidget.chargeUpSmallMessageWidget;
            _smallMessage.Start(TableMessages.Show(news, news.Show, context.externalTimer.Delay(news.showDelay), news.Hide));
            _components.cueChargeUpToShow.Set(false);
        }
        if (_components.cueOutOfChargeToShow.needShow && context.match.isControlling)
        {
            var warning = menu.messagesWidget.cueOutOfChargeMessageWidget;
            _topMessage.Start(TableMessages.Show(warning, warning.Show, context.externalTimer.Delay(warning.showDelay), warning.Hide));
            _components.cueOutOfChargeToShow.SetShown();
        }
    }

    public void Deinitialize()
    {
        _smallMessage.Interrupt();
        _topMessage.Interrupt();
    }

    private IEnumerator? TakeNext()
    {
        if (_components.tutorialsToShow.TryPeek(out var tutorial))
            return TutorialProcess(tutorial);
        if (_components.initialPocketBuffs.Count > 0)
            return InitialBuffsProcess();
        if (_components.streakToShow.streaksCount is { } count)
            return StreakProcess(count);
        if (_components.matchGoals.hasUnwatchedGoalChanges)
            return null;
        if (_components.winnerToShow.hasWinner)
            return WinnerProcess();
        // what a fallen cue ball costs is seen before the offer covers it
        return _components.outOfAttemptsToShow && !context.isOver && !attempts.IsActive() ? new OutOfAttemptsScenario(context).Process() : null;
    }

    private IEnumerator TutorialProcess(MatchContext.Tutorial tutorial)
    {
        yield return context.coreOverlayMenuManager.Run<TutorialMenu, TutorialMenu.Context>(new(tutorial.prefab), Read);
        _components.tutorialsToShow.Dequeue();

        IEnumerator Read(TutorialMenu card)
        {
            yield return context.externalTimer.Delay(tutorial.delay);
            card.SetCloseAvailable();
            var closed = new SkipToken(card.closeClickRegistrator);
            while (!closed.IsCancellationRequested() && !context.isOver)
                yield return null;
        }
    }

    /// <summary>As many as there are free pockets.</summary>
    private IEnumerator InitialBuffsProcess()
    {
        var free = context.root.stage.table.pockets.pockets.Where(binding => !_components.activePocketBuffs.HasBuffOnPocket(binding.id)).ToList();
        var placed = new Dictionary<int, MatchContext.PocketBuff>();
        foreach (var buff in _components.initialPocketBuffs.Take(free.Count))
        {
            var (id, pocket, _) = context.match.Draw(free);
            pocket.SetIconActiveAnimated(context.views.GetPocketBuffSprite(buff.type));
            while (pocket.isAnimating)
                yield return null;
            placed.Add(id, buff);
        }
        _components.activePocketBuffs.SetBuffsToPockets(placed);
        _components.initialPocketBuffs.Clear();
    }

    private IEnumerator StreakProcess(int count)
    {
        _components.streakToShow.Set(null);
        return TableMessages.Show(menu.messagesWidget.streakMessageWidget, context.soundManager, context.soundsConfig.inARowSoundName,
            (widget, skip, shown) => widget.Show(count, skip, shown));
    }

    private IEnumerator WinnerProcess()
    {
        yield return new WinnerMessageScenario(menu.messagesWidget.winnerMessageWidget, menu.leftAttemptsAmountWidget, context).Process();
        _components.winnerToShow.Clear();
    }
}
