/*
 * Keeps the points of the unlocked clubs in one list, state.clubPoints, whose length also tells
 * how many clubs are unlocked. Clubs therefore open strictly in order, and UnlockNextClub opens
 * one by appending a zero. There is no controller: points and unlocks come from the server, and
 * are stored before the events are raised.
 */
using Common.GameplayProtocols.Player.Clubs;
using Attributed = Client.Services.TrackWell.Schema;
using Reported = Client.Services.Pushmetry.Analytics.Schema;

namespace Client.Player.Clubs;

public interface IModel
{
    ClubConfig[] clubConfigs { get; }
    int maxUnlockedClubIndex { get; }
    int clubsCount { get; }
    bool allClubsUnlocked { get; }

    /// <summary>0 for a locked club.</summary>
    int GetClubPoints(int clubIndex);

    /// <summary>The player's rating.</summary>
    int GetTotalPoints();

    bool IsClubUnlocked(int clubIndex);
    bool IsClubCompleted(int clubIndex);
}

public interface IEvents
{
    /// <summary>With the club's index and the change, which a loss makes negative.</summary>
    event Action<int, int>? onPointsAdded;

    event Action? onNextClubUnlocked;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state, Milestones milestones)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IEvents
{
    public event Action<int, int>? onPointsAdded;
    public event Action? onNextClubUnlocked;

    public ClubConfig[] clubConfigs => state.clubConfigs;
    /// <summary>
    /// With three entries the highest unlocked index is 2; with an empty list it is -1, and club 0
    /// counts as locked.
    /// </summary>
    public int maxUnlockedClubIndex => state.clubPoints.Count - 1;
    public int clubsCount => clubConfigs.Length;
    public bool allClubsUnlocked => state.clubPoints.Count == clubsCount;

    public int GetClubPoints(int clubIndex) => IsClubUnlocked(clubIndex) ? state.clubPoints[clubIndex] : 0;

    public int GetTotalPoints() => state.clubPoints.Sum();

    public bool IsClubUnlocked(int clubIndex) => clubIndex <= maxUnlockedClubIndex;

    public bool IsClubCompleted(int clubIndex) => IsClubUnlocked(clubIndex) && GetClubPoints(clubIndex) == clubConfigs[clubIndex].maxPoints;

    void IClient.IReceiver.AddPoints(int clubIndex, int points)
    {
        // The club must be unlocked already, since the list has no entry for a locked one.
        state.clubPoints[clubIndex] += points;
        onPointsAdded?.Invoke(clubIndex, points);
    }

    void IClient.IReceiver.UnlockNextClub()
    {
        state.clubPoints.Add(0);
        // Read after the append, so it is the new club's number counted from 1: the third club has
        // index 2 and number 3.
        var clubNumber = state.clubPoints.Count;
        milestones.Send(Reported.CreateClubUnlockedEvent(clubNumber), Attributed.CreateClubUnlockEvent(clubNumber));
        if (clubNumber == 3)
            milestones.Send(Reported.CreateClub3UnlockedEvent(), Attributed.CreateClub3UnlockEvent());
        onNextClubUnlocked?.Invoke();
    }
}
