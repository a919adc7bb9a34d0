using Common.DataTypes.Pve;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Pve.EpisodeMatchLobby;
using Common.Levels;
using MatchType = Common.GameplayProtocols.Player.Pve.CurrentMatchSelection.ServerContext.MatchType;

namespace LocalServer.Features;

/// <summary>What the player takes into a level.</summary>
public sealed record LevelEntry(List<PveMetaBoosterType> boosters, int bonusHits, bool earnsLikes);

public sealed record LevelEnd(bool won, int likes);

/// <summary>The progress has moved on already, and the client hears of it last.</summary>
public sealed record LevelEnded(Level level, LevelEnd end);

/// <summary>A level is the current one for the first time.</summary>
/// <param name="number">Counted from 1 over all episodes.</param>
public sealed record LevelReached(Level level, int number);

/// <param name="gems">For winning all its levels.</param>
/// <param name="clubIndex">The club that must be open.</param>
public sealed record Episode(long gems, string collectionBoxKey, int? clubIndex = null);

/// <summary>The player's way through the levels: what an entry takes, and what an end brings.</summary>
public sealed partial class Episodes(Episodes.Config config, LevelCatalog levels)
    : Feature<Episodes.State>, IServes<Wire.Pve.EpisodeFinish.IServer>, IServes<Wire.Pve.ActivityMonitor.IServer>, IHears<ClubPointsChanged>, IHears<ClubUnlocked>
{
    private readonly string[] _episodeKeys = [.. levels.episodeKeys];

    public bool isOpen => state.furthestLevelNumber > 0;
    public bool isOver => state.isOver;
    public int furthestLevelNumber => state.furthestLevelNumber;
    public IEnumerable<Level> reachedLevels => levels.all.Take(furthestLevelNumber);

    /// <summary>How many can be played until the end, or until an episode that waits for its club.</summary>
    public int levelsLeft => _episodeKeys.Skip(state.episodeIndex).TakeWhile(IsUnlocked).Sum(levels.Count) - state.wins;

    public string episodeKey => _episodeKeys[state.episodeIndex];

    /// <summary>Within the episode. It stays on the last one when that is won.</summary>
    public int levelIndex => Math.Min(state.wins, levels.Count(episodeKey) - 1);

    public Level level => levels.Get(episodeKey, levelIndex);
    public int levelNumber => CountLevelsBefore(episodeKey) + levelIndex + 1;

    private bool isFinishWaiting => state.wins == levels.Count(episodeKey) && !state.isOver;
    private MatchType matchType => !isOpen || state.isOver ? MatchType.NoMoreLevels : Get<BonusLevels>().isOffered ? MatchType.BonusLevel : MatchType.Episode;

    // The client asks for a finish only right after a match.
    public override void OnLogin()
    {
        OpenIfEarned();
        if (isFinishWaiting)
            ApplyEpisodeFinish();
    }

    public void On(ClubPointsChanged change) => OpenIfEarned();

    public void On(ClubUnlocked unlocked)
    {
        foreach (var key in _episodeKeys.Where(key => isOpen && config.episodes[key].clubIndex == unlocked.clubIndex))
            Push<Wire.Pve.Episodes.IClient.IReceiver>().ActivateEpisode(key);
    }

    public void MarkFirstVisitAsWatched()
    {
        if (!state.isVisited)
            Get<PveEnergy>().Welcome();
        state.isVisited = true;
        Push<Wire.Pve.ActivityMonitor.IClient.IReceiver>().MarkFirstVisitAsWatched();
    }

    /// <summary>Takes the fee and the boosters. A refusal undoes what was taken before it.</summary>
    public LevelEntry Enter(MatchRequest request)
    {
        Require(matchType == MatchType.Episode && !isFinishWaiting && IsUnlocked(episodeKey), "No level can be played now");
        Require(request.episodeKey == episodeKey && request.episodeLevelIndex == levelIndex, "That isn't the current level");
        var boosters = account.All<PveBooster>().OrderBy(booster => booster.type)
            .Where(booster => booster.Take(request.boosters.GetValueOrDefault(booster.type, MatchRequest.BoosterState.TicketsNotSelected)))
            .Select(booster => booster.type).ToList();
        Get<PveEnergy>().Take(request.entryFee);
        return new(boosters, Get<PveWinStreak>().bonusHits, Get<LikesEvent>().isInProgress);
    }

    /// <summary>Gives back what <see cref="Enter"/> took, and a ticket for a watched ad.</summary>
    public void Refund(MatchRequest request)
    {
        foreach (var booster in account.All<PveBooster>())
        {
            if (request.boosters.TryGetValue(booster.type, out var choice) && choice == MatchRequest.BoosterState.TicketsSelected)
                booster.Add(1);
        }
        if (request.entryFee != MatchRequest.EntryFee.EnergyFreePeriod)
            Get<PveEnergy>().Set(Get<PveEnergy>().amount + 1);
    }

    public void End(LevelEnd end)
    {
        var played = level;
        if (end.won)
            Advance();
        Get<PveWinStreak>().Count(end.won);
        Raise(new LevelEnded(played, end));
        if (end.won)
            PushProgress();
    }

    public IAppliedGood ApplyEpisodeFinish()
    {
        Require(isFinishWaiting, "No episode waits for its finish");
        Get<BonusLevels>().OfferAfter(episodeKey);
        var ball = Finish();
        PushProgress();
        PushMatchType();
        return ball;
    }

    /// <summary>Going forward collects what the levels on the way would have brought; going back takes nothing away.</summary>
    /// <param name="rawEpisodeLevel">The level's number over all episodes.</param>
    [Cheat]
    public void PveSetEpisodesProgress(string rawEpisodeLevel)
    {
        Require(int.TryParse(rawEpisodeLevel, out var number) && number >= 1 && number <= levels.all.Count(), $"The levels are numbered 1 to {levels.all.Count()}");
        if (!isOpen)
            Open();
        (state.episodeIndex, state.wins, state.isOver) = (0, 0, false);
        while (levelNumber < number)
        {
            Advance();
            if (isFinishWaiting)
                Finish();
        }
        PushProgress();
        PushMatchType();
    }

    private void OpenIfEarned()
    {
        if (!isOpen && Get<Clubs>().totalPoints >= config.clubPointsToOpen)
            Open();
    }

    private void Open()
    {
        Push<Wire.Pve.Episodes.IClient.IReceiver>().BecomeAvailable(DescribeEpisodes());
        progress.Activate(DescribeProgress());
        Get<CardRewards>().Open();
        Get<BallCollections>().Open();
        StartEpisode();
        Get<PveEnergy>().Open();
        PushMatchType();
        Push<Wire.Pve.Activity.IClient.IReceiver>().Activate();
    }

    private void StartEpisode()
    {
        Get<CardRewards>().Start(episodeKey);
        Get<BallCollections>().Start(episodeKey);
        ReachLevel();
    }

    private void Advance()
    {
        Get<CardRewards>().CountUpTo(episodeKey, ++state.wins);
        if (Get<BallCollections>().FindBall(episodeKey, state.wins) is { } ball)
            Get<Economy>().Grant(ball);
        ReachLevel();
    }

    private IAppliedGood Finish()
    {
        var ball = Get<Economy>().Grant(Get<BallCollections>().FindBall(episodeKey, level: null)!);
        state.isOver = episodeKey == _episodeKeys[^1];
        if (!state.isOver)
        {
            (state.episodeIndex, state.wins) = (state.episodeIndex + 1, 0);
            StartEpisode();
        }
        return ball;
    }

    private void ReachLevel()
    {
        if (levelNumber > state.furthestLevelNumber)
            Raise(new LevelReached(level, state.furthestLevelNumber = levelNumber));
    }

    private bool IsUnlocked(string key) => Get<Clubs>().IsUnlocked(config.episodes[key].clubIndex ?? 0);

    private int CountLevelsBefore(string key) => _episodeKeys.TakeWhile(earlier => earlier != key).Sum(levels.Count);

    public sealed class State
    {
        /// <summary>0 while the mode is locked.</summary>
        public int furthestLevelNumber;

        public int episodeIndex;

        /// <summary>In the current episode.</summary>
        public int wins;

        /// <summary>The last episode is finished.</summary>
        public bool isOver;

        public bool isVisited;
    }

    /// <param name="balls">The rack that each episode has.</param>
    [ContentFile("Server/Pve/Episodes")]
    public sealed record Config(int clubPointsToOpen, Dictionary<string, Episode> episodes, BallCollections.Ball[] balls) : IChecked
    {
        public void Check(Content content)
        {
            Content.Require(episodes.Keys.SequenceEqual(content.Get<LevelCatalog>().episodeKeys), "assets/Levels has the same episodes");
            Content.Require(episodes.Values.All(episode => content.Get<LootBoxes.Config>().boxes.ContainsKey(episode.collectionBoxKey)), "the boxes exist");
            Content.Require(
                balls.DistinctBy(ball => ball.level).Count() == balls.Length && balls.Any(ball => ball.level == null),
                "a level has one ball at most, and the finish has one");
        }
    }
}
