using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.ClubMatch;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Matchmaking;
using static Common.GameplayProtocols.Player.ClubMatch.MatchResultClientContext;
using ParticipantReward = Common.GameplayProtocols.Player.ClubMatch.MatchResultServerContext.ParticipantReward;
using PlayerDeck = Common.GameplayProtocols.Player.ClubMatch.MatchStartServerContext.PlayerDeck;

namespace LocalServer.Features;

/// <summary>How a match went for one of its players.</summary>
public sealed record MatchReport(bool isWon)
{
    public int pottedBalls { get; init; }
    public bool isClearTable { get; init; }
    public List<ParticipantMove> moves { get; init; } = [];

    public static MatchReport Of(Matches.MatchOutcome outcome, int seat) => new(isWon: seat == outcome.winnerIndex)
    {
        pottedBalls = outcome.moves[seat].SelectMany(move => move.attempts).Sum(attempt => attempt.pocketedBalls.rightPocketedBallsIndexes.Count),
        isClearTable = outcome.isClearTable && seat == outcome.winnerIndex,
        moves = outcome.moves[seat]
    };
}

/// <summary>What a match brings one of its players.</summary>
public sealed class Settlement(int clubIndex, MatchReport report)
{
    public int clubIndex { get; } = clubIndex;
    public MatchReport report { get; } = report;

    /// <summary>For the result screen. Bonuses come on top of the plain numbers.</summary>
    public ParticipantReward reward { get; } = new();

    /// <summary>What counts for a league: the prize with its bonus, but not what an assistant saves of a lost fee.</summary>
    public long wonChips => reward.softCurrencyReward > 0 ? reward.softCurrencyReward + reward.softCurrencyBonus : 0;

    public long experience { get; set; }

    /// <summary>A box that comes whatever the result. Without one a win draws its own.</summary>
    public string? boxPresetKey { get; set; }

    public bool offersWinnerBonus { get; set; } = true;

    /// <summary>How much of its usual time a box from this match takes to open.</summary>
    public float boxTimeShare { get; set; } = 1;

    /// <summary>The plain prize, once it has been paid.</summary>
    public SoftCurrencyAppliedGood? paidPrize { get; internal set; }
}

/// <summary>The fee is paid. Those who hear it add to the deck what the player takes along.</summary>
public sealed record ClubMatchEntered(int clubIndex, PlayerDeck deck);

/// <summary>Nothing is paid yet, and it may be a mere forecast: those who hear it change the numbers, but no state.</summary>
public sealed record ClubMatchReckoned(Settlement settlement);

/// <summary>Chips, points and experience are paid. Those who hear it grant their own, and note it in the reward.</summary>
public sealed record ClubMatchSettled(Settlement settlement);

/// <summary>What a match in a club costs and brings, whoever the opponent is.</summary>
public sealed class ClubMatches(Clubs.Config config) : Feature<Wire.ClubMatchCounter.ServerContext>
{
    public int matchesFinished => state.matchesFinished;

    private Economy economy => Get<Economy>();

    public override void Fill(Snapshot snapshot)
    {
        snapshot.clubMatch = new() { clubMatchConfigs = [.. config.clubs.Select(Describe)], seasonTokensReward = config.seasonTokensForWin };
        snapshot.clubMatchCounter = state;
    }

    public bool CanEnter(int clubIndex) => Get<Clubs>().IsUnlocked(clubIndex) && economy.CanPay(GetFee(clubIndex));

    /// <summary>Takes the fee, buying missing chips with gems.</summary>
    public PlayerDeck Enter(int clubIndex)
    {
        Require(Get<Clubs>().IsUnlocked(clubIndex), "That club is locked");
        economy.Charge(GetFee(clubIndex));
        var deck = new PlayerDeck { cueLevelSpecification = Get<Cues>().GetParameters(Get<Deck>().state.cueKey) };
        Raise(new ClubMatchEntered(clubIndex, deck));
        return deck;
    }

    /// <summary>For a match that never began, or died with the server.</summary>
    public void CallOff(int clubIndex)
    {
        economy.Refund(GetFee(clubIndex));
        Get<MatchLetters>().TellOfCancellation();
    }

    /// <summary>What <see cref="Settle"/> would pay.</summary>
    public Settlement Reckon(int clubIndex, MatchReport report)
    {
        var club = config.clubs[clubIndex];
        var settlement = new Settlement(clubIndex, report) { experience = report.isWon ? club.experience : club.experience / 2 };
        var reward = settlement.reward;
        (reward.softCurrencyReward, reward.clubPointsDiff) = report.isWon ? (club.prize, club.winPoints) : (0, club.lossPoints);
        Raise(new ClubMatchReckoned(settlement));

        var points = Get<Clubs>().Limit(clubIndex, reward.clubPointsDiff + reward.clubPointsBonus);
        reward.clubPointsDiff = Get<Clubs>().Limit(clubIndex, reward.clubPointsDiff);
        reward.clubPointsBonus = points - reward.clubPointsDiff;
        return settlement;
    }

    /// <summary>Less what the assistant in the running match saves.</summary>
    public MatchSessionInfo.ForfeitContext GetForfeit(int clubIndex)
    {
        var reward = Reckon(clubIndex, new MatchReport(isWon: false)).reward;
        return new()
        {
            softCurrency = config.clubs[clubIndex].fee - reward.softCurrencyBonus,
            clubPoints = -(reward.clubPointsDiff + reward.clubPointsBonus)
        };
    }

    /// <summary>The caller sees to it that a match is settled only once.</summary>
    public Settlement Settle(int clubIndex, MatchReport report)
    {
        var settlement = Reckon(clubIndex, report);
        var reward = settlement.reward;
        settlement.paidPrize = (SoftCurrencyAppliedGood)economy.Grant(new SoftCurrencyGoodConfig(reward.softCurrencyReward));
        if (reward.softCurrencyBonus > 0)
            economy.Grant(new SoftCurrencyGoodConfig(reward.softCurrencyBonus));
        Get<Clubs>().AddPoints(clubIndex, reward.clubPointsDiff + reward.clubPointsBonus);
        if (settlement.experience > 0)
            reward.accountProgressReward = new() { appliedGood = economy.GrantMatchExperience(settlement.experience) };
        Get<Stats>().Count(report, reward.softCurrencyReward + reward.softCurrencyBonus);
        state.matchesFinished++;
        Push<Wire.ClubMatchCounter.IClient.IReceiver>().ReportClubMatchFinished();
        Raise(new ClubMatchSettled(settlement));
        return settlement;
    }

    private static ClubMatchConfig Describe(Club club, int clubIndex) => new()
    {
        softCurrencyPrice = new() { amount = club.fee },
        softCurrencyReward = club.prize,
        winDiffPoints = club.winPoints,
        loseDiffPoints = club.lossPoints,
        tableDifficultyIndex = clubIndex,
        callingPocketType = club.calledPocket
    };

    private SoftCurrencyPriceConfig GetFee(int clubIndex) => new(config.clubs[clubIndex].fee);
}
