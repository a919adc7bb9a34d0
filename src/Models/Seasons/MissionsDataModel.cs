using Common.DataTypes;

namespace Client.DataModels;

/// <summary>Only while missions are active.</summary>
public sealed class MissionsDataModel(Player.Missions.IModel missionsModel)
{
    public int GetPoolMissionsCount(MissionPool pool) => missionsModel.activeState!.missions.Values.Count(mission => mission.pool == pool);
}
