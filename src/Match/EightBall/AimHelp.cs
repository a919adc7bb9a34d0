/*
 * Builds and drives two aids for the player: the highlighting of target balls and the play assist
 * with its arrows for turning the cue. Both work from the match, the table components and the
 * stage passed to the constructor. The owner calls Tick regularly while the match runs and
 * Deinitialize once at the end.
 */
using Common.Core.Configuration;
using Common.Core.Presentation;
using Common.Core.Processes.BallAimHintHighlighting;
using PlayAssist = Common.Core.Processes.PlayAssist.PlayAssist;

namespace Client.Core;

/// <summary>Shows players who hesitate which balls are theirs, and beginners how the cue is turned.</summary>
internal sealed class AimHelp
{
    private readonly TargetAimState _targetAimState;
    private readonly Highlighting _ballAimHintHighlighting;
    private readonly PlayAssist _playAssist;

    public AimHelp(BallAimHintsConfig config, Billiard8Pool match, TableComponents components, MatchStage stage)
    {
        var (timer, controlState) = (match.parameters.externalTimer, components.controlState);
        // Made before the highlighting, because both its show and its hide conditions hold this
        // same object.
        _targetAimState = new TargetAimState(config.aimGainTime, config.aimLoseTime, components.predictAimToTarget, timer);
        // Some objects are passed several times, such as controlState and match, since one object
        // fills several roles in the parameter list.
        _ballAimHintHighlighting = new Highlighting(config.showingTime, stage.ballsHighlighter, match,
            ShowConditionsFactory.GetCondition(config.idlingTime, config.noAimingTime, match.parameters.ballAimHintsConfig,
                controlState, controlState, match, match, components.cueAngle, _targetAimState, timer),
            HideConditionsFactory.GetCondition(controlState, controlState, _targetAimState));
        _playAssist = new PlayAssist(stage.cueRotationArrows, components.playAssist, components.cueBall, components.cueAngle,
            components.cueAngle, components.draggingBall, match, controlState);
    }

    public void Tick()
    {
        // Goes first, so that the highlighting conditions see the aim state of this tick and not
        // of the one before.
        _targetAimState.Tick();
        _ballAimHintHighlighting.Tick();
        _playAssist.Tick();
    }

    /// <summary>
    /// Releases the highlighting and the play assist; Tick should not be called afterwards.
    /// </summary>
    public void Deinitialize()
    {
        _ballAimHintHighlighting.Deinitialize();
        _playAssist.Deinitialize();
    }
}
