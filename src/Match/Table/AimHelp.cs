using Common.Core.Common.Api;
using Common.Core.Components.ControllingParticipant;
using Common.Core.Configuration;
using Common.Core.Presentation;
using Common.Core.Processes.BallAimHintHighlighting;
using PlayAssist = Common.Core.Processes.PlayAssist.PlayAssist;
using PlayerBallsTarget = Common.Core.Components.PlayerBallsTarget;

namespace Client.Core;

/// <summary>Shows players who hesitate which balls are theirs, and beginners how the cue is turned.</summary>
internal sealed class AimHelp
{
    private readonly TargetAimState _targetAimState;
    private readonly Highlighting _ballAimHintHighlighting;
    private readonly PlayAssist _playAssist;

    /// <param name="clubHints">Which kinds of hesitation count here.</param>
    /// <param name="targetBalls">The local player's, like the events of their change.</param>
    public AimHelp(BallAimHintsConfig config, BallAimHintsConfig.ClubBallAimHints clubHints, TableComponents components, MatchStage stage,
        IBallsProvider targetBalls, PlayerBallsTarget.IEvents targetEvents, IIsPlayerTurn turn, IExternalTimer timer)
    {
        var controlState = components.controlState;
        _targetAimState = new TargetAimState(config.aimGainTime, config.aimLoseTime, components.predictAimToTarget, timer);
        _ballAimHintHighlighting = new Highlighting(config.showingTime, stage.ballsHighlighter, targetBalls,
            ShowConditionsFactory.GetCondition(config.idlingTime, config.noAimingTime, clubHints,
                controlState, controlState, targetEvents, turn, components.cueAngle, _targetAimState, timer),
            HideConditionsFactory.GetCondition(controlState, controlState, _targetAimState));
        _playAssist = new PlayAssist(stage.cueRotationArrows, components.playAssist, components.cueBall, components.cueAngle,
            components.cueAngle, components.draggingBall, turn, controlState);
    }

    public void Tick()
    {
        _targetAimState.Tick();
        _ballAimHintHighlighting.Tick();
        _playAssist.Tick();
    }

    public void Deinitialize()
    {
        _ballAimHintHighlighting.Deinitialize();
        _playAssist.Deinitialize();
    }
}
