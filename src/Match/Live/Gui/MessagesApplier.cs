using System.Collections;
using Client.Core;
using Common.CancellationToken;
using Common.Core.Components.WinnerToShow;
using Common.Core.Hud;
using Common.Core.Pool8.UI;
using Common.DataTypes;
using Common.Sounds;
using QuarnMobile.AsyncOperation;
using CallingType = Common.Core.Pool8.UI.CallingPocketTutorialMessageWidget.CallingType;
using State = Common.Core.Components.ControlState.State;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>Shows the large messages that the match has asked for: one at a time, the most urgent first.</summary>
internal sealed class MessagesApplier(MessagesWidget messagesWidget, ITutorialHintsView tutorialHintsView, CoreScenarioContext context)
{
    private readonly MessagesWidget _widgets = messagesWidget;
    private readonly ComponentsContainer _components = context.components;
    private readonly SoundsConfig _sounds = context.soundsConfig;
    private readonly TutorialHintMessagesScenario _hints = new(tutorialHintsView, context);
    private readonly CancellationToken _stopped = new();
    private readonly ProcessSlot _message = new(context.parallelProcessor);

    private bool hasWon => _components.winnerToShow.winnerContext is { isWinner: true };

    /// <summary>Those that the end of the match waits for.</summary>
    public bool HasMessagesToShow() => _message.isActive || hasWon || _components.fallReasonToShow.fallReason != null
        || _components.ballTargetsToShow.messageBallsTargets != null || _components.playerTurnToShow.hasMessage;

    /// <summary>After the end nobody has a group or a turn.</summary>
    public void ResetFinalOptionalMessages()
    {
        _components.ballTargetsToShow.Reset();
        _components.playerTurnToShow.Clear();
    }

    /// <summary>Ends the hints that wait for the player.</summary>
    public void ForcedStop() => _stopped.CancelRequest();

    public void Tick()
    {
        if (!_message.isActive && TakeNext() is { } next)
            _message.Start(next);
    }

    private IEnumerator? TakeNext()
    {
        var tutorials = _components.tutorialsToShow;
        if (_components.streakToShow.streaksCount is { } count)
            return StreakProcess(count);
        if (_components.fallReasonToShow.fallReason is { } fallReason)
            return FallReasonProcess(fallReason, _components.fallReasonToShow.hasPlayerBallInHand);
        if (hasWon)
            return WinnerProcess(_components.winnerToShow.winnerContext!);
        if (_components.ballTargetsToShow.messageBallsTargets is { } targets && _components.controllingParticipant.isPlayerTurn)
            return BallsTargetsProcess(targets);
        if (_components.playerTurnToShow.hasMessage)
            return PlayerTurnProcess(_components.playerTurnToShow.Dequeue());
        if (tutorials.callingAllBallsTutorialNeedShow)
            return CallingPocketTutorialProcess(CallingType.All, tutorials.SetCallingAllBallsTutorialToShow);
        if (tutorials.calling8BallTutorialNeedShow)
            return CallingPocketTutorialProcess(CallingType.Ball8, tutorials.SetCalling8BallTutorialToShow);
        return tutorials.tutorialHintTypeToShow is { } hint ? _hints.Process(hint, _stopped) : null;
    }

    private IEnumerator StreakProcess(int count)
    {
        _components.streakToShow.Set(null);
        return Show(_widgets.streakMessageWidget, _sounds.inARowSoundName, (widget, skip, shown) => widget.Show(count, skip, shown));
    }

    /// <summary>The request is taken at once, as the next foul may come while this one is shown.</summary>
    private IEnumerator FallReasonProcess(FallReason reason, bool? hasPlayerBallInHand)
    {
        _components.fallReasonToShow.Set(null);
        return Show(_widgets.fallReasonMessageWidget, reason == FallReason.TimeOut ? null : _sounds.foulSoundName,
            (widget, skip, shown) => widget.Show(reason, hasPlayerBallInHand, skip, shown));
    }

    private IEnumerator BallsTargetsProcess(MessageBallsTargets targets)
    {
        _components.ballTargetsToShow.Reset();
        return Show(_widgets.ballsTargetsMessageWidget, _sounds.ballTypeDefinedSoundName, (widget, skip, shown) => widget.Show(targets, skip, shown));
    }

    private IEnumerator PlayerTurnProcess(bool isLocalPlayer)
        => Show(_widgets.playerTurnMessageWidget, isLocalPlayer ? _sounds.playerTurnSoundName : _sounds.opponentTurnSoundName,
            (widget, skip, shown) => widget.Show(isLocalPlayer, skip, shown));

    private IEnumerator WinnerProcess(WinnerContext outcome)
    {
        if (outcome.reason == WinnerContext.Reason.Denial)
            yield return Show(_widgets.denialMessageWidget, null, (widget, skip, shown) => widget.ShowDenial(skip, shown));
        else if (outcome.reason == WinnerContext.Reason.PerfectRaw)
            yield return Show(_widgets.perfectRawMessageWidget, _sounds.inARowSoundName, (widget, skip, shown) => widget.Show(skip, shown));

        // it stays: the match ends behind it
        var winner = _widgets.winnerMessageWidget;
        winner.sceneObject.SetActive(true);
        winner.skipClickRegistrator.ResetClicked();
        var fireworks = context.soundManager.PlaySound(_sounds.fireworksLoopSoundName, 0);
        winner.StartAnimation(outcome.hasOpponentLeft);
        while (winner.isAnimating && !(winner.skipClickRegistrator.isClicked && winner.CanStopAnimation()))
            yield return null;
        winner.StopAnimation();
        fireworks.Stop();
        _components.winnerToShow.Clear();
    }

    private IEnumerator CallingPocketTutorialProcess(CallingType callingType, Action<bool> setNeedShow)
    {
        var widget = _widgets.callingPocketTutorialMessageWidget;
        widget.sceneObject.SetActive(true);
        yield return widget.Show(callingType);
        setNeedShow(false);
        widget.sceneObject.SetActive(false);
        // a quick player has called already
        context.stage.table.pockets.SetTutorialHighlightActive(_components.controlState.state == State.CallingPocket);
    }

    private IEnumerator Show<T>(T widget, string? soundName, Func<T, ICancellationToken, AsyncOperation, IEnumerator> show)
        where T : SkippableMessageWidget => TableMessages.Show(widget, context.soundManager, soundName, show);
}
