using Common.DataTypes;
using Core.Configs.TableDifficulty;
using Move = Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext.ParticipantMove;

namespace LocalServer.Matches;

/// <param name="ball8Fall">An 8-ball that falls too early costs the turn instead of the match.</param>
public sealed record MatchRules(TableDifficulty difficulty, CallingPocketType callingPocket, bool ball8Fall)
{
    /// <summary>None to have it drawn.</summary>
    public int? breakerIndex { get; init; }

    public bool isFirstMatch { get; init; }
    public bool isPlayAssistEnabled { get; init; }

    /// <summary>How the table looks in a win streak.</summary>
    public string? tablePresetKey { get; init; }
}

/// <summary>Who takes a seat, and with what.</summary>
/// <param name="profile">The match keeps it, and switches the effects of its booster.</param>
/// <param name="cue">What the cue can do while it is charged.</param>
public abstract record Entrant(Profile profile, CueLevelSpecification cue);

public sealed record PlayerEntrant(Account account, Profile profile, CueLevelSpecification cue, CueLevelSpecification emptyCue)
    : Entrant(profile, cue);

/// <param name="difficulty">From 0 to 1.</param>
public sealed record BotEntrant(Profile profile, CueLevelSpecification cue, float difficulty) : Entrant(profile, cue);

/// <param name="isClearTable">The winner potted all its balls before the loser had a turn.</param>
/// <param name="moves">By seat, each of its visits to the table.</param>
public sealed record MatchOutcome(int winnerIndex, MatchFinishReason reason, bool isClearTable, List<Move>[] moves);
