#pragma warning disable CS0067, CS0649 // raised and set by what lands next
using Client.Core.Analytics;
using Common.Core.BilliardBall;
using Common.Core.Pool8Match.Boosters;
using Common.Core.Pool8Match.Participant;
using Common.DataTypes;
using Orvex;
using CueChargeController = Common.Rnd.Core.Components.CueCharge.IController;
using IIsPlayerTurn = Common.Core.Components.ControllingParticipant.IIsPlayerTurn;
using TargetBallsEvents = Common.Core.Components.PlayerBallsTarget.IEvents;

namespace Client.Core;

/// <summary>Plays eight-ball on the table that it stands on: racks the balls, runs the turns, judges the shots.</summary>
public sealed partial class Billiard8Pool : KelvoBehavior,
    IBilliard8PoolModel, IBilliard8PoolController, IBilliard8PoolCheatController, IIsPlayerTurn, TargetBallsEvents
{
    [ThreadStatic]
    private static Billiard8Pool? _instance;

    public event Action? onStateChanged;

    /// <summary>After every shot that doesn't end the match.</summary>
    public event Action? onHitResult;
    public event Action<FallReason>? onChangePlayer;
    public event Action? onTriangleBroken;
    public event Action<TutorialHintType>? onCoreTutorialHintShow;
    public event Action? onCalling8BallPocketTutorialShow;
    public event Action? onCallingAllBallsPocketTutorialShow;
    public event Action? onTargetBallsChanged;

    /// <summary>The live match, or none.</summary>
    public static Billiard8Pool instance => _instance!;

    public IBilliard8PoolModel billiard8PoolModel => this;
    public IBilliard8PoolController billiard8PoolController => this;

    public Pool8Parameters parameters { get; private set; } = null!;
    public int playerParticipantIndex => parameters.playerIndex;
    public int opponentParticipantIndex => parameters.opponentIndex;

    public IReadOnlyList<Participant> participants { get; private set; } = null!;
    public Participant currentParticipant => participants[currentPlayerIndex];
    public CueChargeController[] cueChargeControllers { get; private set; } = null!;

    /// <summary>By participant; none for a side without a booster.</summary>
    public Pool8MatchCoreParametersBooster?[] playerMatchCoreParametersBooster { get; private set; } = null!;

    /// <summary>The participants that a bot plays.</summary>
    public IReadOnlyList<int> aiPlayers { get; private set; } = null!;

    public Pool8States state { get; private set; }
    public int currentPlayerIndex { get; private set; }

    /// <summary>In the order of the rack, so a ball's place here is its id in the physics.</summary>
    public IReadOnlyList<Pool8Ball> balls { get; private set; } = null!;
    public Pool8Ball cueBall { get; private set; } = null!;

    /// <summary>By participant.</summary>
    public IReadOnlyList<PlayerBallsTargets> playerBallsTargets { get; private set; } = null!;

    /// <summary>True once both sides have their balls, against the usual meaning of the word.</summary>
    public bool isTableOpen => playerBallsTargets.All(target => target != PlayerBallsTargets.None);

    /// <summary>Some shot has touched a ball.</summary>
    public bool isTriangleCollided { get; private set; }
    public bool isTriangleBroken { get; private set; }

    /// <summary>How much of the turn's time is left, from 1 to 0.</summary>
    public float controlTimeLeftNorm { get; private set; }

    /// <summary>In seconds, by participant.</summary>
    public IReadOnlyList<float> controlMaxTimeSeconds { get; private set; } = null!;

    public Pool8MatchResults? matchResult { get; private set; }
    public bool isGameInProcess { get; private set; } = true;
    public bool hasAnalyticEvents { get; private set; }
    public int startedAttemptId { get; private set; }

    /// <summary>No bot has the turn.</summary>
    public bool isLocalPlayerTurn { get; private set; }
    bool IIsPlayerTurn.isPlayerTurn => isLocalPlayerTurn;

    /// <summary>The participant whose turn it is is the local player.</summary>
    public bool IsLocalPlayerTurn() => currentPlayerIndex == parameters.playerIndex;

    public bool IsParticipantPlaying(int participantIndex) => participantIndex == currentPlayerIndex;

    public static int GetAnotherPlayerIndex(int participantIndex) => participantIndex == 0 ? 1 : 0;

    /// <summary>Whether the current participant may hit and pot this ball.</summary>
    public bool IsPlayerTargetBall(int physBallId) => throw new NotImplementedException();

    /// <summary>What the current participant may aim at.</summary>
    public List<BilliardBall> GetBallsToHighlight() => throw new NotImplementedException();

    public void AllowStartMatchCycle() => throw new NotImplementedException();

    /// <summary>The local player gives up.</summary>
    public void Forfeit() => throw new NotImplementedException();

    /// <summary>Ends the short wait after a lost match.</summary>
    public void SkipMatchEscaping() => throw new NotImplementedException();

    public bool FinishMatchByCheat(bool isPlayerWin) => throw new NotImplementedException();

    public void EnableTimelessTurnsByCheat(bool enabled) => throw new NotImplementedException();

    public void AddOpenSelectCueDialogEvent() => throw new NotImplementedException();

    public IAnalyticEvent ConsumeStepAnalytics() => throw new NotImplementedException();
}
