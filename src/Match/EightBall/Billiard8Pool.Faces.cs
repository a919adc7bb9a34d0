using Client.Core.Analytics;
using Client.Core.Rules;
using Common.Core.BilliardBall;
using Common.Core.Pool8Match.Boosters;
using Common.Core.Pool8Match.Participant;
using Common.Core.Processes.BallAimHintHighlighting;
using Common.DataTypes;
using CueChargeController = Common.Rnd.Core.Components.CueCharge.IController;
using IIsPlayerTurn = Common.Core.Components.ControllingParticipant.IIsPlayerTurn;
using TargetBallsEvents = Common.Core.Components.PlayerBallsTarget.IEvents;

namespace Client.Core;

// what the match offers to those around it
partial class Billiard8Pool :
    IBilliard8PoolModel, IBilliard8PoolController, IBilliard8PoolCheatController, IIsPlayerTurn, IBallsProvider, TargetBallsEvents
{
    public event Action? onStateChanged;

    /// <summary>After every shot that doesn't end the match.</summary>
    public event Action? onHitResult;
    public event Action<FallReason>? onChangePlayer;
    public event Action? onTriangleBroken;
    public event Action<TutorialHintType>? onCoreTutorialHintShow;
    public event Action? onCalling8BallPocketTutorialShow;
    public event Action? onCallingAllBallsPocketTutorialShow;
    public event Action? onTargetBallsChanged;

    public IBilliard8PoolModel billiard8PoolModel => this;
    public IBilliard8PoolController billiard8PoolController => this;

    public Pool8Parameters parameters { get; private set; } = null!;
    public int playerParticipantIndex => parameters.playerIndex;
    public int opponentParticipantIndex => parameters.opponentIndex;

    public IReadOnlyList<Participant> participants { get; private set; } = null!;
    public Participant currentParticipant => participants[currentPlayerIndex];
    public CueChargeController[] cueChargeControllers { get; private set; } = null!;

    /// <summary>By participant; none for a side without a booster.</summary>
    public IReadOnlyList<Pool8MatchCoreParametersBooster?> playerMatchCoreParametersBooster { get; private set; } = null!;

    /// <summary>The participants that a bot plays.</summary>
    public IReadOnlyList<int> aiPlayers { get; private set; } = null!;

    public Pool8States state { get; private set; }
    public int currentPlayerIndex => _referee.currentPlayerIndex;

    /// <summary>In the order of the rack, so a ball's place here is its id in the physics.</summary>
    public IReadOnlyList<Pool8Ball> balls { get; private set; } = [];
    public Pool8Ball cueBall { get; private set; } = null!;

    /// <summary>By participant.</summary>
    public IReadOnlyList<PlayerBallsTargets> playerBallsTargets => _referee.targets;

    /// <summary>True once both sides have their balls, against the usual meaning of the word.</summary>
    public bool isTableOpen => _referee.targets.All(target => target != PlayerBallsTargets.None);

    /// <summary>Some shot has touched a ball.</summary>
    public bool isTriangleCollided => _referee.isTriangleCollided;
    public bool isTriangleBroken { get; private set; }

    /// <summary>How much of the turn's time is left, from 1 to 0.</summary>
    public float controlTimeLeftNorm =>
        float.Clamp((_controlTimeout - frame.time) / controlMaxTimeSeconds[currentPlayerIndex], 0, 1);

    /// <summary>In seconds, by participant.</summary>
    public IReadOnlyList<float> controlMaxTimeSeconds { get; private set; } = null!;

    public Pool8MatchResults? matchResult { get; private set; }
    public bool isGameInProcess => _gameProcess is not { isRunning: false } || state != Pool8States.Results;
    public bool hasAnalyticEvents => _analyticEvents.Count > 0;
    public int startedAttemptId { get; private set; }

    /// <summary>No bot has the turn.</summary>
    public bool isLocalPlayerTurn => !aiPlayers.Contains(currentPlayerIndex);
    bool IIsPlayerTurn.isPlayerTurn => isLocalPlayerTurn;

    /// <summary>The participant whose turn it is is the local player.</summary>
    public bool IsLocalPlayerTurn() => currentPlayerIndex == parameters.playerIndex;

    public bool IsParticipantPlaying(int participantIndex) => participantIndex == currentPlayerIndex;

    public static int GetAnotherPlayerIndex(int participantIndex) => participantIndex == 0 ? 1 : 0;

    /// <summary>Whether the current participant may hit and pot this ball.</summary>
    public bool IsPlayerTargetBall(int physBallId) => IsPlayerTargetBall(balls[physBallId]);

    /// <summary>What the current participant may aim at.</summary>
    public List<BilliardBall> GetBallsToHighlight() =>
        [.. ballsOnTable.Where(IsPlayerTargetBall).Select(ball => ball.billiardBall)];

    public void AllowStartMatchCycle() => state = Pool8States.StartMatchCycleAllowed;

    public IAnalyticEvent ConsumeStepAnalytics() => _analyticEvents.Dequeue();

    public void AddOpenSelectCueDialogEvent() => _analyticEvents.Enqueue(new MatchCuesDeckOpenAnalyticsEvent());

    private IEnumerable<Pool8Ball> ballsOnTable => balls.Where(ball => !ball.billiardBall.pocketed);

    private PlayerBallsTargets currentTarget => _referee.currentTarget;

    private bool IsPlayerTargetBall(Pool8Ball ball) => EightBallRules.IsRightBall(currentTarget, ball.type);
}
