/*
 * Holds the player's points in one list with an entry for each open club, so the list's length
 * also says which clubs are open. AddPoints trims a change to the club's limits, stores it, pushes
 * it and raises ClubPointsChanged. UnlockNext appends an empty club and raises ClubUnlocked. The
 * server's club list and the shared limits are read with the same index, which Config.Check backs
 * by comparing their lengths.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.Clubs;
using ClubLimits = Common.GameplayConfigs.Player.Clubs.ConfigModel;

namespace LocalServer.Features;

/// <summary>
/// The delta is what was really applied after trimming, so it can be smaller than the points asked
/// for, or zero.
/// </summary>
public sealed record ClubPointsChanged(int clubIndex, int delta);

public sealed record ClubUnlocked(int clubIndex);

/// <param name="lossPoints">Below zero.</param>
/// <param name="pointsToUnlock">Of all clubs together.</param>
/// <param name="experience">For a win; a loss gives half.</param>
/// <param name="avatarKey">For filling the club with points.</param>
public sealed record Club(
    long fee, int winPoints, int lossPoints, int pointsToUnlock, int collectionLevelToUnlock,
    float botDifficulty, CallingPocketType calledPocket, long experience, string avatarKey)
{
    public long prize => 2 * fee;
}

/// <summary>The clubs that are open to the player, and the points in each.</summary>
public sealed class Clubs(Clubs.Config config, ClubLimits limits) : Feature<Clubs.State>, IUnlocksClubs, IShowsInMatches
{
    /// <summary>
    /// A new state has one entry, which gives 0: the first club is open from the start.
    /// </summary>
    public int maxUnlockedClubIndex => state.points.Count - 1;
    public long highestFee => config.clubs[maxUnlockedClubIndex].fee;
    public bool areAllUnlocked => maxUnlockedClubIndex == limits.GetMaxExistingClubIndex();

    /// <summary>The player's rating.</summary>
    public int totalPoints => state.points.Sum();

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.clubs = new()
    {
        clubConfigs = Array.ConvertAll(limits.items, club => new ClubConfig { maxPoints = club.maxPoints }),
        clubPoints = state.points
    };

    public void Fill(Profile profile) => profile.clubPoints = totalPoints;

    public bool Exists(int clubIndex) => clubIndex >= 0 && clubIndex <= limits.GetMaxExistingClubIndex();

    public bool IsUnlocked(int clubIndex) => clubIndex >= 0 && clubIndex <= maxUnlockedClubIndex;

    /// <summary>
    /// Reads the list directly, so the index of a locked club throws.
    /// </summary>
    public bool IsFull(int clubIndex) => state.points[clubIndex] >= limits.GetClubMaxPoints(clubIndex);

    /// <summary>As much of a change as keeps the club between empty and full.</summary>
    public int Limit(int clubIndex, int delta) =>
        Math.Clamp(state.points[clubIndex] + delta, 0, limits.GetClubMaxPoints(clubIndex)) - state.points[clubIndex];

    public void AddPoints(int clubIndex, int points)
    {
        // In a club with 95 of 100 points a gain of 10 becomes 5, and with 3 points a loss of 10
        // becomes -3.
        var delta = Limit(clubIndex, points);
        state.points[clubIndex] += delta;
        client.AddPoints(clubIndex, delta);
        Raise(new ClubPointsChanged(clubIndex, delta));
    }

    [Cheat]
    public void SetClubPoints(int clubIndex, int points)
    {
        Require(IsUnlocked(clubIndex), "That club is locked");
        Require(points >= 0 && points <= limits.GetClubMaxPoints(clubIndex), $"The club holds 0 to {limits.GetClubMaxPoints(clubIndex)} points");
        // AddPoints takes a change, so going from 55 to 40 points is passed as -15.
        AddPoints(clubIndex, points - state.points[clubIndex]);
    }

    internal void UnlockNext()
    {
        // The entry comes first, so that maxUnlockedClubIndex below already names the new club.
        // Nothing here checks that another club exists; the caller must.
        state.points.Add(0);
        client.UnlockNextClub();
        Raise(new ClubUnlocked(maxUnlockedClubIndex));
    }

    public sealed class State
    {
        /// <summary>One entry for each open club.</summary>
        public List<int> points = [0];
    }

    [ContentFile("Server/Clubs")]
    public sealed record Config(Club[] clubs, int seasonTokensForWin) : IChecked
    {
        public void Check(Content content)
        {
            var limits = content.Get<ClubLimits>();
            Content.Require(clubs.Length > 0 && clubs.Length == limits.items.Length, "Player/Clubs/Clubs.json has the same clubs");
            Content.Require(clubs.All(club => club is { fee: > 0, winPoints: > 0, lossPoints: <= 0 }), "a club has a fee, a win brings points and a loss none");
            // Club 2 is held against the total for club 1: a higher threshold could not be reached
            // with the points of the clubs below.
            Content.Require(clubs.Index().All(club => club.Item.pointsToUnlock <= limits.GetTotalPointsForClub(club.Index - 1)), "the clubs below can open each club");
        }
    }
}
