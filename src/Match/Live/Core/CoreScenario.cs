using System.Collections;
using Client.Core;
using Common.Core.Pool8.Api;
using Common.Pool.Core.Processes.Timeout;
using BallDrag = Common.Core.Processes.UserInputs.BallDrag;
using State = Common.Core.Components.ControlState.State;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>
/// Plays one live match in the scene that was loaded for it. The server decides; the balls roll here too, from the same inputs,
/// and each state of the server's proves that they came to rest in the same places.
/// </summary>
public sealed class CoreScenario(CoreScenarioInputs inputs)
{
    private CoreScenarioContext _context;
    private MatchStateApplier _matchStateApplier;
    private CommandsApplier _commandsApplier;
    private TimeoutWatcher _timeoutWatcher;
    private TableProcesses _processes;
    private BallDrag.ViewRefresher _ballDragViewRefresher;

    private ComponentsContainer components => _context.components;
    private int stateId => inputs.externalMatchStateModel.stateId;
    private float deltaTime => _context.root.frame.unscaledDeltaTime;

    /// <summary>What came before the connection ended is still played.</summary>
    private bool isOver => components.forfeit.isRequested || !inputs.externalModel.active
        && inputs.externalMatchStateModel is { hasReceivedMatchStates: false, hasReceivedMatchStateResults: false };

    /// <summary>Ends when the last message has been shown and the connection is gone.</summary>
    public IEnumerator Process(BaseMatchContext matchContext)
    {
        var (soundManager, sounds) = (inputs.soundManager, inputs.soundsConfig);
        soundManager.LoadSoundBank(sounds.coreSoundBankName);
        Init(matchContext);
        soundManager.PlaySoundUi(sounds.shakeBallsSoundName, 0);
        var background = soundManager.PlaySound(matchContext.matchBackgroundSoundName, 0)
            .SetVolume(sounds.matchBackgroundSoundVolume).SetLooped(true);
        var guiClosed = new CancellationToken();
        var gui = new ProcessSlot(inputs.parallelProcessor);
        gui.Start(new GuiScenario(_context).Process(guiClosed));

        for (var passed = 0f; !isOver; passed = deltaTime)
        {
            Tick(passed);
            yield return null;
        }

        // nobody can play on behind the last messages
        components.controlState.SetState(State.Disabled);
        guiClosed.CancelRequest();
        while (gui.isActive)
        {
            _context.stage.table.gutter.Tick(deltaTime);
            yield return null;
        }
        background.Stop();
        Deinitialize();
        while (inputs.externalModel.active)
            yield return null;
    }

    private void Init(BaseMatchContext matchContext)
    {
        var root = Root.Root.Find() ?? throw new InvalidOperationException("Scene root object not found");
        root.match = _context = new CoreScenarioContext(inputs, matchContext, root);
        var (stage, simulator) = (root.stage, _context.simulator);
        _matchStateApplier = new MatchStateApplier(_context);
        _matchStateApplier.ApplyInitialState(matchContext.initialMatchState);
        _commandsApplier = new CommandsApplier(_context.inputControllers);
        _timeoutWatcher = new TimeoutWatcher(components.controllingParticipant, components.controllingParticipant, components.controlState);
        _processes = new TableProcesses(stage, _context.physics, simulator, components, _context.inputControllers, inputs.soundsConfig,
            inputs.soundManager, ballId => components.shooter.ballsTarget.IsPlayerTargetBall(components.balls.balls[ballId].targetType));
        var highlighting = components.ballDragHighlightingToShow;
        _ballDragViewRefresher = new BallDrag.ViewRefresher(highlighting, highlighting, highlighting, components.draggingBall,
            components.draggingBall, components.controlState, components.controlState, components.cuePull, components.cuePull,
            components.balls, components.controllingParticipant, stage.ballDragHighlights, stage.dragZoneHighlights);

        // a turn of the cue that goes on by itself reaches the opponent like one made by hand
        var (autoTurn, rotation) = (_processes.cueAngleAutoChanger, _context.cueRotateInputsMediator);
        autoTurn.onStartAutoChanging += rotation.StartRotate;
        autoTurn.onAngleSet += rotation.Rotate;
        autoTurn.onFinalAngleSet += rotation.StopRotate;
        autoTurn.onResetAutoChanging += rotation.Reset;

        components.simulatorState.onSimulationStart += () => components.controlState.SetState(State.Disabled);
        components.simulatorState.onSimulationEnd += () => inputs.externalCommandsSender.SetAttemptWatched(stateId);
        _timeoutWatcher.onTimeoutReached += () => inputs.externalCommandsSender.SetTimeoutReached(stateId);
    }

    private void Tick(float passed)
    {
        var utcNow = inputs.externalCommandsTimer.fixedUtcNow;
        inputs.externalCommandConsumer.TickCommandStream(utcNow);
        _commandsApplier.ApplyCommands(inputs.externalCommandConsumer.ConsumeCommands(utcNow, stateId));
        if (components.hit.hitContext == null && !_context.simulator.isSimulating)
            ApplyDueStates(utcNow);

        _timeoutWatcher.Tick();
        _processes.Tick(passed, stateId);
        _ballDragViewRefresher.Tick();
    }

    private void ApplyDueStates(DateTime utcNow)
    {
        if (inputs.externalMatchStateController.TryConsumeMatchStateResult(stateId, utcNow, out var result))
        {
            PvpLogger.Warning($"Apply matchStateResult {result.matchStateId}");
            _matchStateApplier.ApplyMatchStateResult(result);
        }
        if (inputs.externalMatchStateController.TryConsumeNewMatchState(utcNow, out var state))
        {
            PvpLogger.Warning($"Apply MatchState {state.id}");
            _matchStateApplier.ApplyMatchState(state);
        }
    }

    private void Deinitialize()
    {
        _processes.Deinitialize();
        _ballDragViewRefresher.Deinitialize();
        _context.physics.Dispose();
        _context.root.match = null;
    }
}
