/*
 * Runs the beginners' league from the onboarding to its reward. The phase isn't stored but derived
 * from the onboarding step, the deadline, the win flag and the clock. Matches add points,
 * SetOnboardingFinished starts the deadline, and ConsumeRewards clears it and opens the regular
 * leagues. The methods that change something end in CatchUp or call it on their way, apart from
 * the preset handler, and CatchUp pushes a state only if it differs from the last one told.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.FirstLeagueTutorial;
using Common.GameplayProtocols.Player.Goods;
using CurrentLeagueData = Common.GameplayProtocols.Player.NewestLeagues.CurrentLeagueData;
using Member = Common.GameplayProtocols.Player.NewestLeagues.BaseLeagueData.LeaderBoard.MemberData;
using TopLeagueData = Common.GameplayProtocols.Player.NewestLeagues.TopLeagueData;

namespace LocalServer.Features;

/// <summary>The beginners' league: bots that stand still, two looks at the board, and then a day to reach the mark. Everybody rises.</summary>
public sealed class FirstLeague(FirstLeague.Config config, LeaguesConfig ladder) : Feature<FirstLeague.State>,
    IServes<IServer>, IHears<ClubMatchSettled>, IHears<PresetApplied>, IHoldsBack<Leagues>
{
    public enum Phase { Finished, Onboarding, Regular, Result }

    /// <summary>
    /// While this is true, Leagues won't open by itself, even for a player with enough club points.
    /// </summary>
    public bool isHoldingBack => phase != Phase.Finished;

    /// <summary>
    /// The onboarding outranks all else. After it a missing deadline means Finished, so clearing
    /// finishUtc is enough to end the league.
    /// </summary>
    private Phase phase => Get<Onboarding>().IsDue(Step.League) ? Phase.Onboarding
        : state.finishUtc is not { } finish ? Phase.Finished
        : state.isWonByScore || GetEnd(finish, config.duration) <= now ? Phase.Result
        : Phase.Regular;

    /// <summary>
    /// Built anew on each read, yet the same for one account, because the seed comes from its
    /// registration time. The points come from the config alone, so only the player's own points
    /// can change the place.
    /// </summary>
    private Member[] bots
    {
        get
        {
            // two beginners side by side, who don't stand on each other's board, meet other rivals there
            var members = Get<Divisions>().CreateBots(seed: (int)Get<Registration>().state.createdUtc.Ticks, config.botPoints.Length);
            foreach (var (bot, points) in members.Zip(config.botPoints))
                bot.points = points;
            return members;
        }
    }

    /// <summary>
    /// The place can't slip between showing and granting the reward, since matches add no points in
    /// the Result phase.
    /// </summary>
    private IGoodConfig[] reward => config.rewards.GetGoods(GetCurrentPlaceNumber());

    public override void Fill(Snapshot snapshot)
    {
        ServerContext.League own = new()
        {
            placesRewards = Describe(config.rewards),
            pointsToForceUp = config.mark,
            divisionCapacity = config.places,
            upLeaguePlacesRange = new() { min = 1, max = config.places }
        };
        // The player's own league is put in front and takes key 0, so the ladder's league 0 gets
        // key 1.
        var higher = ladder.leagues.Select(league => new ServerContext.League { placesRewards = Describe(league.rewards) });
        snapshot.firstLeagueTutorial = new() { state = Describe(), leagues = higher.Prepend(own).Index().ToDictionary() };
    }

    // Each state is told once: the client congratulates on every regular one that it hears of.
    public override void CatchUp()
    {
        var stand = new Stand(phase, state.seenPlace, state.isSecondLookDue);
        if (state.told == stand)
            return;
        state.told = stand;
        Push<IClient.IReceiver>().SetState(Describe());
    }

    /// <summary>
    /// The phase is read before the points change, because it decides how this match counts.
    /// Onboarding points are kept but can't win: with a mark of 1000 and 1200 points at its end,
    /// the league goes on until the next match that brings chips. A match without a prize doesn't
    /// end it. The second look, once due, isn't withdrawn by later matches.
    /// </summary>
    public void On(ClubMatchSettled settled)
    {
        var (before, prize) = (phase, settled.settlement.wonChips);
        if (before is Phase.Finished or Phase.Result)
            return;
        state.points += prize;
        if (before == Phase.Onboarding)
            state.isSecondLookDue |= Get<Clubs>().totalPoints >= config.secondLookClubPoints;
        else
            state.isWonByScore = prize > 0 && state.points >= config.mark;
        CatchUp();
    }

    /// <summary>
    /// Without a deadline the league is Finished as soon as its onboarding step isn't due, whatever
    /// the points. Nothing is pushed here; the next CatchUp tells it.
    /// </summary>
    public void On(PresetApplied applied) => state.finishUtc = null;

    /// <summary>
    /// Only the first look records a place; later calls keep it.
    /// </summary>
    public void SetFirstProgressWatched()
    {
        if (phase == Phase.Onboarding)
            state.seenPlace ??= GetCurrentPlaceNumber();
        CatchUp();
    }

    /// <summary>The look stays due until the next request: a game that is closed between the two would never send that one.</summary>
    public void SetSecondProgressWatched()
    {
    }

    /// <summary>
    /// The deadline starts only if this call finished the step, so a repeated request can't prolong
    /// the league.
    /// </summary>
    public void SetOnboardingFinished()
    {
        if (Get<Onboarding>().Finish(Step.League))
            state.finishUtc = now + config.duration;
        CatchUp();
    }

    /// <summary>
    /// Clearing the deadline comes first: the phase becomes Finished, so a second request gets
    /// nothing and CatchUp tells the finished state. The reward can still be read afterwards, as it
    /// depends on the points and not on the phase.
    /// </summary>
    public IAppliedGood[] ConsumeRewards()
    {
        if (phase != Phase.Result)
            return [];
        state.finishUtc = null;
        var applied = Get<Economy>().Grant(reward);
        CatchUp();
        Get<Leagues>().Open();
        return applied;
    }

    public CurrentLeagueData GetLeaderboardData() => Get<Divisions>().Rank(bots, state.points, hasShield: false, leagueIndex: 0, config.places);

    /// <summary>Counted from this league, every other stands one higher.</summary>
    public TopLeagueData GetTopLeaderboardData() =>
        new() { leaderBoard = new() { leagueIndex = ladder.topIndex + 1, membersData = Get<Leagues>().ListTopLeague().membersData } };

    public long GetCurrentPlaceNumber() => Divisions.GetPlace(bots, state.points);

    /// <summary>
    /// Before the first look the previous place is taken to be the last one, so with nine bots it
    /// is 10. The deadline can be read in the Regular phase because `phase` yields that only when
    /// one is set.
    /// </summary>
    private IState Describe() => phase switch
    {
        Phase.Onboarding => new OnboardingState
        {
            previousPlaceNumber = state.seenPlace ?? config.places,
            isFirstProgressWatched = state.seenPlace != null,
            needSecondProgressWatched = state.isSecondLookDue
        },
        Phase.Regular => new RegularState { finishUtc = state.finishUtc!.Value },
        Phase.Result => new CollectRewardState
        {
            isLeagueCompletedByScore = state.isWonByScore,
            placeNumber = GetCurrentPlaceNumber(),
            points = state.points,
            reward = Get<Economy>().Describe(reward)
        },
        _ => new FinishedState()
    };

    private ServerContext.League.PlacesReward[] Describe(LeaguesConfig.PlacesReward[] rewards) => Array.ConvertAll(rewards, band =>
        new ServerContext.League.PlacesReward { placesRange = new() { min = band.from, max = band.to }, clientGoods = Get<Economy>().Describe(band.goods) });

    /// <summary>
    /// Points are left out on purpose of the comparison: a win below the mark changes none of these
    /// values and so causes no push.
    /// </summary>
    public sealed record Stand(Phase phase, long? seenPlace, bool isSecondLookDue);

    public sealed class State
    {
        public long points;

        /// <summary>At the first look.</summary>
        public long? seenPlace;

        public bool isSecondLookDue;

        /// <summary>From the end of the onboarding until the reward is taken.</summary>
        public DateTime? finishUtc;

        public bool isWonByScore;

        /// <summary>What the client was last told.</summary>
        public Stand? told;
    }

    /// <param name="mark">After the onboarding, a win that reaches it ends the league.</param>
    [ContentFile("Server/FirstLeague")]
    public sealed record Config(int secondLookClubPoints, long mark, TimeSpan duration, long[] botPoints, LeaguesConfig.PlacesReward[] rewards) : IChecked
    {
        public int places => botPoints.Length + 1;

        public void Check(Content content)
        {
            Content.Require(botPoints.Length < content.Get<Bots.Config>().nicknames.Length, "each bot has a name, and one is to spare");
            // GetGoods returns an empty array for a place outside all bands, so a gap is caught
            // here at the check. Nine bots mean places 1 to 10.
            Content.Require(Enumerable.Range(1, places).All(place => rewards.GetGoods(place).Length > 0), "every place has a reward");
        }
    }
}
