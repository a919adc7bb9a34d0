/*
 * Finishes the match once and leads the player to the results. Giving up, the cheat and the turn
 * loop all end in FinishMatch, which stops the turns, stores matchResult and starts ShowResult.
 * That waits for the effects, shows the winner's messages or a short pause, and sets the state to
 * Results.
 */
using System.Collections;
using Client.Core.Messages;
using Common.DataTypes;

namespace Client.Core;

// how the match ends
partial class Billiard8Pool
{
    private const float LostMatchDelay = 1;
    private const int PerfectRowStreak = 8;

    private bool _isMatchEscaping;

    /// <summary>The local player gives up.</summary>
    public void Forfeit()
    {
        // Ignored until the turns have begun and once they have stopped.
        if (_matchCycle is { isRunning: true })
            FinishMatch(parameters.opponentIndex, MatchFinishReason.Forfeit, false);
    }

    public bool FinishMatchByCheat(bool isPlayerWin)
    {
        if (matchResult != null)
            return false;
        FinishMatch(isPlayerWin ? parameters.playerIndex : parameters.opponentIndex, MatchFinishReason.Default, false);
        return true;
    }

    /// <summary>Ends the short wait after a lost match, if it runs.</summary>
    public void SkipMatchEscaping() => _isMatchEscaping = false;

    private void FinishMatch(int winnerIndex, MatchFinishReason finishReason, bool isClearTable)
    {
        if (matchResult != null)
            throw new InvalidOperationException("Match is already finished");

        _matchCycle?.Stop();
        // The match can end in the middle of aiming, and Changing disables the controls.
        if (isAiming)
            ChangeState(Pool8States.Changing);
        participants[parameters.playerIndex].reactionToShowEvents.onReactionAdded -= _usedReactionIdsSelf.Add;
        matchResult = new Pool8MatchResults
        {
            winnerPlayerIndex = winnerIndex,
            finishReason = finishReason,
            isClearTable = isClearTable,
            participants = [.. participants.Select((participant, index) => CreateResult(participant, _participantsMoves[index]))],
        };
        StartProcedure(ShowResult(matchResult));
    }

    private IEnumerator ShowResult(Pool8MatchResults result)
    {
        // Lets the effects of the last shot play out before any message.
        while (_effects.IsPlaying())
            yield return null;

        if (result.winnerPlayerIndex == parameters.playerIndex)
        {
            // A cleared table outranks a long streak, so at most one of the two messages precedes
            // the congratulations.
            if (result.isClearTable)
                yield return ShowMessage(new BilliardCoreDenialMessage());
            else if (_streak >= PerfectRowStreak)
                yield return ShowMessage(new BilliardCorePerfectRowWarning());
            ChangeState(Pool8States.WinnerCongrats);
            yield return ShowMessage(new BilliardCoreWinnerMessage());
        }
        else
        {
            var end = frame.time + LostMatchDelay;
            _isMatchEscaping = true;
            // Checked each frame, so SkipMatchEscaping cuts the wait short.
            while (frame.time < end && _isMatchEscaping)
                yield return null;
        }
        ChangeState(Pool8States.Results);
    }
}
