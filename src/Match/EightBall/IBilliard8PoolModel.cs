using Common.Core.Pool8Match.Participant;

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
