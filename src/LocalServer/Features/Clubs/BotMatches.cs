using Common.GameplayProtocols.Player.ClubMatch;
using static Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext;

namespace LocalServer.Features;

/// <summary>Those who hear it may equip the bot, and decide who breaks.</summary>
public sealed record BotMatchStarted(int clubIndex, MatchStartServerContext match);

/// <summary>Those who hear it add the bot's bonuses.</summary>
public sealed record BotMatchFinished(int clubIndex, bool isWon, MatchResultServerContext result);

/// <summary>A club match that the client plays by itself against a bot, and reports.</summary>
public sealed class BotMatches(Clubs.Config config) : Feature<BotMatches.State>, IServes<IServer>
{
    /// <summary>Far more than lie on a table.</summary>
    private const int MostBalls = 100;

    /// <summary>A match that was left is lost. One that died with the server is paid back, as a live one is.</summary>
    public override void OnLogin()
    {
        if (state.open != null && Get<Sessions>().isAfterBreakdown)
        {
            Get<ClubMatches>().CallOff(state.open.clubIndex);
            state.open = null;
        }
        LoseOpenMatch();
    }

    public MatchStartServerContext StartMatch(int clubIndex)
    {
        LoseOpenMatch();
        var match = new MatchStartServerContext
        {
            matchId = DrawId(),
            playerDeck = Get<ClubMatches>().Enter(clubIndex),
            opponentParticipant = Get<Bots>().Choose(clubIndex),
            playerParticipantIndex = random.Next(2),
            firstTurnParticipantIndex = random.Next(2),
            prepareTableRandomSeed = random.Next()
        };
        state.open = new(clubIndex, Get<Deck>().state.cueKey);
        Raise(new BotMatchStarted(clubIndex, match));
        return match;
    }

    /// <summary>Nobody watches replays here.</summary>
    public void AddBinaryReplayHistoryItems(byte[][] binaryReplayHistoryItems)
    {
    }

    public MatchResultServerContext FinishMatch(MatchResultClientContext result)
    {
        Require(state.open != null, "No match is open");
        Require(result.playerPottedBalls is >= 0 and <= MostBalls);
        foreach (var action in result.playerParticipant.historyTriggerActions)
            Book(action, state.open.cueKey);
        return Finish(state.open.clubIndex, new MatchReport(result.isWin)
        {
            pottedBalls = result.playerPottedBalls,
            isClearTable = result.isWin && result.isClearTable,
            moves = result.playerParticipant.movesHistory
        });
    }

    public void LoseOpenMatch()
    {
        if (state.open == null)
            return;
        Finish(state.open.clubIndex, new MatchReport(isWon: false));
        Get<MatchLetters>().TellOfLoss();
    }

    private MatchResultServerContext Finish(int clubIndex, MatchReport report)
    {
        state.open = null;
        var club = config.clubs[clubIndex];
        var result = new MatchResultServerContext
        {
            playerReward = Get<ClubMatches>().Settle(clubIndex, report).reward,
            opponentReward = report.isWon ? new() { clubPointsDiff = club.lossPoints } : new() { softCurrencyReward = club.prize, clubPointsDiff = club.winPoints }
        };
        Raise(new BotMatchFinished(clubIndex, report.isWon, result));
        return result;
    }

    // The client notes a charge-up before it tries it, so one that can't be paid did not happen.
    private void Book(IHistoryTriggerAction action, string cueKey)
    {
        var charges = Get<CueCharges>();
        switch (action)
        {
            case HitHistoryTriggerAction:
                charges.TryUse(cueKey);
                break;
            case ChargeUpHistoryTriggerAction chargeUp:
                charges.TryRefill(cueKey, exchangeForbidden: !chargeUp.exchangeEnabled);
                break;
            case SetAutoChargeUpHistoryTriggerAction automatic:
                charges.ChangeAutoChargeUp(cueKey, automatic.isAutoChargeUp);
                if (automatic.isAutoChargeUp && charges.state[cueKey].value == 0)
                    charges.TryRefill(cueKey, exchangeForbidden: true);
                break;
        }
    }

    public sealed record OpenMatch(int clubIndex, string cueKey);

    public sealed class State
    {
        public OpenMatch? open;
    }
}
