using System.Numerics;
using Common.Core.Pve.Rules;
using Common.Core.Pve.UI;

namespace Common.Core.Pve.Scenarios;

/// <summary>Keeps goals, likes and the buttons of the screen up with the match.</summary>
internal sealed class ScreenRefresher
{
    private readonly MainMenu _menu;
    private readonly CoreScenarioContext _context;
    private readonly ComponentsContainer _components;

    public ScreenRefresher(MainMenu menu, CoreScenarioContext context)
    {
        (_menu, _context, _components) = (menu, context, context.components);
        _components.matchGoals.onGoalsForcedSet += RebuildGoals;
        _components.matchLikes.onMetricsChanged += RefreshLikes;
        _components.spinPosition.onSpinPositionChanged += RefreshSpin;
        _components.cueCharge.onChargeValueChanged += RefreshDeckButton;
        _components.controlState.onControlStateChanged += OnControlStateChanged;
        OnControlStateChanged();
    }

    public void Deinitialize()
    {
        _components.matchGoals.onGoalsForcedSet -= RebuildGoals;
        _components.matchLikes.onMetricsChanged -= RefreshLikes;
        _components.spinPosition.onSpinPositionChanged -= RefreshSpin;
        _components.cueCharge.onChargeValueChanged -= RefreshDeckButton;
        _components.controlState.onControlStateChanged -= OnControlStateChanged;
    }

    /// <summary>What a goal gains while its widget is busy is shown afterwards, as one change.</summary>
    public void Tick()
    {
        var goals = _components.matchGoals;
        if (!goals.hasUnwatchedGoalChanges)
            return;
        var isBusy = false;
        foreach (var (goal, widget) in goals.goals.Zip(_menu.matchGoalsWidget.matchGoalWidgets))
        {
            if (!widget.isAnimating && widget.currentAmount != goal.remainCount)
                widget.ShowChangeValueAnimation(goal.remainCount);
            isBusy |= widget.isAnimating;
        }
        if (!isBusy)
            goals.SetGoalsChangesWatched();
    }

    public void RefreshBuffs() => _menu.spendableBuffsWidget.Prepare(_context.views.GetAvailableViews());

    private void RebuildGoals() => _menu.matchGoalsWidget.Prepare(_context.views.GetMatchGoalViews());

    private void RefreshLikes() => _menu.likesCounter.Prepare(_context.views.GetTotalLikes());

    private void RefreshSpin() => _menu.spinButtonHandler.SetSpinPosition((Vector2)_components.spinPosition.spinPosition);

    private void OnControlStateChanged()
    {
        RefreshBuffs();
        if (_context.match.isControlling)
            _menu.openDeckWidget.Refresh(!_components.cueCharge.hasCharge);
    }

    /// <summary>That the last charge is gone is shown only with the next attempt.</summary>
    private void RefreshDeckButton()
    {
        if (_components.cueCharge.hasCharge)
            _menu.openDeckWidget.Refresh(false);
    }
}

/// <summary>The buffs and locks on the pockets. They go with the scene, so nothing has to be released.</summary>
internal static class PocketViews
{
    public static void Follow(CoreScenarioContext context)
    {
        var (buffs, closed, sounds) = (context.components.activePocketBuffs, context.components.closedPockets, context.soundsConfig);
        foreach (var (id, pocket, locker) in context.root.stage.table.pockets.pockets)
        {
            buffs.onActiveBuffsChanged += () =>
            {
                if (buffs.HasBuffOnPocket(id))
                    pocket.SetIconActiveImmediately(context.views.GetPocketBuffSprite(buffs.GetBuffOnPocket(id)));
                else
                    pocket.SetIconInactive();
            };
            closed.onPocketClosed += Play(locker!.Show, sounds.woodLockerAppearSoundName);
            closed.onPocketAutoOpened += Play(locker.Hide, sounds.woodLockerDisappearSoundName);
            closed.onPocketManualOpened += Play(locker.Destroy, sounds.woodLockerDestroySoundName);
            closed.onClosedPocketsChangedImmediate += () => locker.SetActive(closed.IsClosed(id));

            Action<int> Play(Action animate, string sound) => changedId =>
            {
                if (changedId != id)
                    return;
                animate();
                context.PlaySound(sound);
            };
        }
    }
}
