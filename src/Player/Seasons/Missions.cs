using Common.GameplayProtocols.Player.Missions;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace Client.Player.Missions;

public interface IModel
{
    bool isActive { get; }
    ActiveState? activeState { get; }
}

public interface IController
{
    IAsyncOperation RequestMissionSwap(string missionKey);
}

public interface IEvents
{
    /// <summary>With the goal as it was before the delta.</summary>
    event Action<string, BaseClientMission, IGoal, IDelta>? onProgressChanged;

    event Action? onMissionsAdded;

    /// <summary>The old key, the new key and the new mission.</summary>
    event Action<string, string, BaseClientMission>? onMissionSwapped;

    event Action? onMissionsSwapRefreshed;
    event Action? onMissionRemoved;
    event Action? onDeactivated;
}

public sealed class PlayerComponent(PlayerContext context, ServerContext state)
    : ServerRpcHandler<IClient>(context), IClient.IReceiver, IModel, IController, IEvents
{
    private readonly IServer.ISender _server = context.GetSender<IServer.ISender>();

    public event Action<string, BaseClientMission, IGoal, IDelta>? onProgressChanged;
    public event Action? onMissionsAdded;
    public event Action<string, string, BaseClientMission>? onMissionSwapped;
    public event Action? onMissionsSwapRefreshed;
    public event Action? onMissionRemoved;
    public event Action? onDeactivated;

    public bool isActive => activeState != null;
    public ActiveState? activeState => state.activeState;

    private ActiveState active => activeState ?? throw new InvalidOperationException("Missions are not active");

    public IAsyncOperation RequestMissionSwap(string missionKey) => _server.SwapMission(missionKey);

    void IClient.IReceiver.Activate(ActiveState activeState) => state.activeState = activeState;

    void IClient.IReceiver.Deactivate()
    {
        state.activeState = null;
        onDeactivated?.Invoke();
    }

    void IClient.IReceiver.ChangeMissionProgress(string missionKey, IRawDelta rawDelta)
    {
        var mission = active.missions[missionKey];
        var (goal, delta) = (GoalsRetriever.Retrieve(mission.rawGoal), DeltasRetriever.Retrieve(rawDelta));
        mission.rawGoal = goal.ApplyDelta(delta).GetRaw();
        onProgressChanged?.Invoke(missionKey, mission, goal, delta);
    }

    void IClient.IReceiver.RefreshSwaps(int swapsRemaining, int maxSwaps, DateTime refreshSwapsUtc)
    {
        (active.swapsRemaining, active.maxSwaps, active.refreshSwapsUtc) = (swapsRemaining, maxSwaps, refreshSwapsUtc);
        onMissionsSwapRefreshed?.Invoke();
    }

    void IClient.IReceiver.ConsumeMissionReward(string missionKey)
    {
        active.missions.Remove(missionKey);
        onMissionRemoved?.Invoke();
    }

    void IClient.IReceiver.SwapMission(string oldMissionKey, string newMissionKey, BaseClientMission newClientMission)
    {
        active.missions.Remove(oldMissionKey);
        active.missions.Add(newMissionKey, newClientMission);
        active.swapsRemaining--;
        onMissionSwapped?.Invoke(oldMissionKey, newMissionKey, newClientMission);
    }

    void IClient.IReceiver.AddDailyMissions(string[] missionKeys, BaseClientMission[] missions, DateTime nextGenerationUtc)
    {
        active.nextDailyMissionUtc = nextGenerationUtc;
        Add(missionKeys, missions);
    }

    void IClient.IReceiver.AddSeasonMissions(string[] missionKeys, BaseClientMission[] missions, DateTime? nextGenerationUtc)
    {
        active.nextSeasonsMissionsUtc = nextGenerationUtc;
        Add(missionKeys, missions);
    }

    private void Add(string[] missionKeys, BaseClientMission[] missions)
    {
        foreach (var (key, mission) in missionKeys.Zip(missions))
            active.missions.Add(key, mission);
        onMissionsAdded?.Invoke();
    }
}
