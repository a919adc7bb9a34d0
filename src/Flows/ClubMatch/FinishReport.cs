using Client.Core;
using Common.Core.Pool8Match.Participant.CueChargesDecorators.ChargeUp;
using Common.Core.Pool8Match.Participant.CueChargesDecorators.SetAutoChargeUp;
using Common.Core.Pool8Match.Participant.HistoryTriggerActionsRepository;
using Common.Core.Pool8Match.Participant.HitApplierDecorators.Hit;
using Common.DataTypes;
using Report = Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext;

namespace Client.Scenarios.ClubMatch.MatchScenario;

/// <summary>What the server is told of a match on this device.</summary>
public static class FinishReport
{
    public static Report GenerateFinishMatchClientContext(Pool8MatchResults results, MatchParams matchParams, bool isWin, string? seasonAssistantKey)
    {
        var own = results.participants[matchParams.playerParticipantIndex];
        return new Report
        {
            isWin = isWin,
            playerParticipant = new()
            {
                historyTriggerActions = Array.ConvertAll(own.historyTriggerActions, Convert),
                movesHistory = own.moves.ConvertAll(move => new Report.ParticipantMove { order = move.order, attempts = move.attempts.ConvertAll(Convert) }),
                resultState = new()
                {
                    softCurrency = new() { amount = own.resultState.softCurrency.amount },
                    hardCurrency = new() { amount = own.resultState.hardCurrency.amount },
                    cueCharge = GenerateCueCharge(own.resultState.cueCharge),
                },
            },
            playerActiveAssistant = matchParams.activeAssistantKey is { } key ? new() { key = key } : null,
            opponentActiveAssistant = matchParams.opponentParticipantClubMatchPlayer.assistant is { isEnoughCharge: true } its ? new() { key = its.assistantKey } : null,
            playerSeasons = new() { assistantKey = seasonAssistantKey },
            isClearTable = results.isClearTable,
            playerPottedBalls = own.moves.SelectMany(move => move.attempts).Sum(attempt => attempt.pocketedBalls.rightPocketedBalls.Count),
            finishReason = Convert(results.finishReason),
        };
    }

    private static Report.IHistoryTriggerAction Convert(IHistoryTriggerAction historyTriggerAction) => historyTriggerAction switch
    {
        ChargeUpHistoryTriggerAction charging => new Report.ChargeUpHistoryTriggerAction { exchangeEnabled = charging.exchangeEnabled },
        SetAutoChargeUpHistoryTriggerAction switching => new Report.SetAutoChargeUpHistoryTriggerAction { isAutoChargeUp = switching.isAutoChargeUp },
        HitHistoryTriggerAction => new Report.HitHistoryTriggerAction(),
        _ => throw new ArgumentOutOfRangeException(nameof(historyTriggerAction)),
    };

    private static Report.Attempt Convert(ParticipantMove.Attempt attempt) => new()
    {
        cueKey = attempt.cueKey,
        pocketedBalls = new()
        {
            rightPocketedBallsIndexes = attempt.pocketedBalls.rightPocketedBalls.ConvertAll(ball => (int)ball),
            wrongPocketedBallsIndexes = attempt.pocketedBalls.wrongPocketedBalls.ConvertAll(ball => (int)ball),
        },
        fall = attempt.fall,
        trickShots = attempt.trickShots,
    };

    private static Report.BaseCueCharge GenerateCueCharge(Pool8MatchResults.Participant.BaseCueCharge cueCharge) => cueCharge switch
    {
        Pool8MatchResults.Participant.ConsumableCueCharge charge
            => new Report.ConsumableCueCharge { key = charge.key, isAutoChargeUp = charge.isAutoChargeUp, leftChargesCount = charge.leftChargesCount },
        Pool8MatchResults.Participant.UnlimitedCueCharge charge => new Report.UnlimitedCueCharge { key = charge.key },
        _ => throw new Exception("Unhandled match cue Charge Type"),
    };

    private static Report.FinishReason Convert(MatchFinishReason finishReason) => finishReason switch
    {
        MatchFinishReason.Default => Report.FinishReason.Default,
        MatchFinishReason.Forfeit => Report.FinishReason.Forfeit,
        MatchFinishReason.EightAndCueBallPocketed => Report.FinishReason.EightBallWithCueBallPocketed,
        MatchFinishReason.EightBallPocketed => Report.FinishReason.EightBallPocketed,
        MatchFinishReason.EightAndCueBallPocketedLastHit => Report.FinishReason.EightAndCueBallPocketedLastHit,
        MatchFinishReason.EightBallPocketedWrongPocketLastHit => Report.FinishReason.EightBallPocketedWrongPocketLastHit,
        _ => throw new ArgumentOutOfRangeException(nameof(finishReason), finishReason, null),
    };
}
