using Client.Core.Analytics;
using Common.Core.BilliardBall;
using Common.Core.Pool8Match.Participant;
using Common.DataTypes;

namespace Client.Core;

/// <summary>What whoever entered the match may know of it.</summary>
public interface IBilliard8PoolModel
{
    Pool8Parameters parameters { get; }
    int playerParticipantIndex { get; }
    int opponentParticipantIndex { get; }
    Participant currentParticipant { get; }
    IReadOnlyList<Participant> participants { get; }

    /// <summary>False once the result may be read.</summary>
    bool isGameInProcess { get; }
    bool hasAnalyticEvents { get; }
    int currentPlayerIndex { get; }
    int startedAttemptId { get; }
    Pool8States state { get; }

    /// <summary>None before the end.</summary>
    Pool8MatchResults? matchResult { get; }

    bool IsParticipantPlaying(int participantIndex);
}

public interface IBilliard8PoolController
{
    /// <summary>Takes out the oldest record that waits.</summary>
    IAnalyticEvent ConsumeStepAnalytics();

    void AllowStartMatchCycle();
}

public interface IBilliard8PoolCheatController
{
    /// <summary>False when the match was over already.</summary>
    bool FinishMatchByCheat(bool isPlayerWin);
}

public enum Pool8States
{
    Prepare = 0,

    /// <summary>The table stands; whoever entered the match lets it begin.</summary>
    WaitAllowedStartMatchCycle = 1,
    StartMatchCycleAllowed = 2,

    /// <summary>A participant aims.</summary>
    Control = 3,
    Simulation = 4,

    /// <summary>The turn passes to the other participant.</summary>
    Changing = 5,
    WinnerCongrats = 6,
    Results = 7,
}

public enum TutorialHintType
{
    Timer = 0,
    BallInHand = 2,
    TargetBalls = 3,
    Profile = 4,
    Prize = 5,
    MenuButton = 6,
}

public sealed record Pool8Ball(BallType type, BilliardBall billiardBall);
