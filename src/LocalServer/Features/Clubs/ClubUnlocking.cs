/*
 * Offers the next closed club to the player and opens it on confirmation. CheckNextClub runs at
 * login and after each change of club or collection points; once both thresholds are met, it sets
 * isNextWaiting and pushes a description of the club. SetClubUnlocked then leads to OpenNextClub,
 * which lets Clubs add the club, clears the flag and checks the club after it. Two separate marks
 * hold how far the player has watched each condition being met, and they only rise.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Cues;
using Common.GameplayProtocols.Player.ClubUnlocking;

namespace LocalServer.Features;

/// <summary>The next club waits once both its conditions hold, and opens when the player has seen that.</summary>
public sealed class ClubUnlocking(Clubs.Config config, ConfigModel cues)
    : Feature<ClubUnlocking.State>, IServes<IServer>, IHears<ClubPointsChanged>, IHears<CollectionPointsAdded>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private Clubs clubs => Get<Clubs>();
    /// <summary>
    /// Once all clubs are open this points past the last one, so areAllUnlocked or Exists has to be
    /// checked before it is used as an index.
    /// </summary>
    private int nextClubIndex => clubs.maxUnlockedClubIndex + 1;

    public override void OnLogin() => CheckNextClub();

    public override void Fill(Snapshot snapshot) => snapshot.clubUnlocking = new()
    {
        clubConfigs = Array.ConvertAll(config.clubs,
            club => new ClubConfig { totalClubPointsToUnlock = club.pointsToUnlock, cuesCollectionLevelToUnlock = club.collectionLevelToUnlock }),
        unlockableClub = state.isNextWaiting ? DescribeNextClub() : null,
        droppableCues = Enumerable.Range(0, config.clubs.Length).ToDictionary(index => index, GetNewCues),
        ratingConditionWatchedMaxClubIndex = state.pointsWatched,
        cuesCollectionLevelConditionWatchedMaxClubIndex = state.levelWatched
    };

    public void On(ClubPointsChanged change) => CheckNextClub();

    public void On(CollectionPointsAdded added) => CheckNextClub();

    /// <summary>Those that no lower club's boxes hold.</summary>
    public string[] GetNewCues(int clubIndex) =>
    [
        .. cues.collection.cues.Where(cue => cue.Value is { rarity: not CueRarity.Beginner, dropCondition: ClubDropCondition drop } && drop.clubIndex == clubIndex)
            .Select(cue => cue.Key)
    ];

    /// <summary>
    /// The client is sent the mark as stored, which can differ from the index it asked for.
    /// </summary>
    public void SetRatingConditionWatchedMaxClubIndex(int clubIndex) =>
        client.SetRatingConditionWatchedMaxClubIndex(state.pointsWatched = RaiseMark(state.pointsWatched, clubIndex));

    public void SetCuesCollectionLevelConditionWatchedMaxClubIndex(int clubIndex) =>
        client.SetCuesCollectionLevelConditionWatchedMaxClubIndex(state.levelWatched = RaiseMark(state.levelWatched, clubIndex));

    public void SetClubUnlocked()
    {
        // A repeated or early confirmation does nothing, because only a club that met its
        // conditions is waiting.
        if (state.isNextWaiting)
            OpenNextClub();
    }

    [Cheat]
    public void UnlockNextClub() => ForceUnlockClub(nextClubIndex);

    /// <summary>Opens all clubs up to this one, with nothing left to show about them.</summary>
    [Cheat]
    public void ForceUnlockClub(int clubIndex)
    {
        Require(clubs.Exists(clubIndex), "There is no such club");
        if (clubIndex < nextClubIndex)
            return;
        SetRatingConditionWatchedMaxClubIndex(clubIndex);
        SetCuesCollectionLevelConditionWatchedMaxClubIndex(clubIndex);
        // Each pass opens one club, so with clubs 0 to 2 open and clubIndex 4 it runs for 3 and
        // then 4.
        while (nextClubIndex <= clubIndex)
            OpenNextClub();
    }

    // A level that a new player has anyway is no news.
    protected override State Create() => new() { levelWatched = Array.FindLastIndex(config.clubs, club => club.collectionLevelToUnlock <= 1) };

    /// <summary>
    /// With six clubs and a mark of 2, a request for 9 gives 5 and a request for 1 leaves 2.
    /// </summary>
    private int RaiseMark(int mark, int clubIndex) => Math.Max(mark, Math.Min(clubIndex, config.clubs.Length - 1));

    private UnlockableClub DescribeNextClub() => new() { clubIndex = nextClubIndex, droppableCues = GetNewCues(nextClubIndex) };

    private void OpenNextClub()
    {
        clubs.UnlockNext();
        state.isNextWaiting = false;
        // The reset goes out before the check, or it would wipe the announcement of a following
        // club that is ready at once.
        client.UnlockableClubReset();
        CheckNextClub();
    }

    private void CheckNextClub()
    {
        // A waiting club is not judged again, and with all clubs open the index below would be out
        // of range.
        if (state.isNextWaiting || clubs.areAllUnlocked)
            return;
        var next = config.clubs[nextClubIndex];
        state.isNextWaiting = clubs.totalPoints >= next.pointsToUnlock && Get<CuesCollectionProgression>().level >= next.collectionLevelToUnlock;
        if (state.isNextWaiting)
            client.UnlockableClubSet(DescribeNextClub());
    }

    public sealed class State
    {
        /// <summary>It stays so, even if points are lost before the player has looked.</summary>
        public bool isNextWaiting;

        public int pointsWatched;
        public int levelWatched;
    }
}
