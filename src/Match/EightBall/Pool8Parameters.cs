/*
 * Bundles what an 8-ball table is set up from: the table and its balls, the player indexes and
 * rules, the AI configurations, the timers and the input wrappers. Properties marked required must
 * be set in the initializer; the others fall back to null, zero or false. Nothing can be assigned
 * after that, so a variation is made as a copy by a with expression.
 */
using System.Numerics;
using Client.Core.Ai;
using Client.Core.ClubMatchTutorials;
using Common.Core;
using Common.Core.Common.Api;
using Common.Core.Configuration;
using Common.Core.Configuration.Table;
using Common.Core.Input;
using Common.Core.Pool8Match;
using Common.DataTypes;

namespace Client.Core;

public record Pool8Parameters : IBilliardParameters
{
    /// <summary>
    /// Order matters when TableInputs receives such a list: a later factory wraps an earlier one,
    /// and null counts as an empty list.
    /// </summary>
    public IReadOnlyList<IInputControllerDecoratorFactory>? inputControllerDecoratorFactories { get; init; }
    public required string tableVisualizationTemplatePath { get; init; }
    public required TableConfig tableConfig { get; init; }
    public IExternalTimerController? replayTimerController { get; init; }

    /// <summary>An 8-ball pocketed too early is put back, and costs the turn instead of the match.</summary>
    public bool isBall8FallMode { get; init; }
    public int tableDifficultyIndex { get; init; }
    public int playerIndex { get; init; }
    public CallingPocketType callingPocketType { get; init; }
    public int firstTurnPlayerIndex { get; init; }

    /// <summary>The rack's places in the order of its slots, the cue ball's first.</summary>
    public required IReadOnlyList<Vector2> ballPositions { get; init; }
    public required float ballRadius { get; init; }
    public bool isAutoAimAvailable { get; init; }
    public required BilliardAiConfig aiPlayerConfig { get; init; }
    public required BilliardAiConfig autoAimAiConfig { get; init; }
    public required Context context { get; init; }
    public required IMatchControlPreferences matchControlPreferences { get; init; }
    public IClubMatchTutorials? clubMatchTutorials { get; init; }
    public required IExternalTimer externalTimer { get; init; }
    public required BallAimHintsConfig.ClubBallAimHints ballAimHintsConfig { get; init; }

    /// <summary>
    /// Assumes two players: 0 gives 1, and 1 gives 0. Computed on each read, so it stays right in a
    /// copy with another playerIndex.
    /// </summary>
    public int opponentIndex => playerIndex == 0 ? 1 : 0;
}
