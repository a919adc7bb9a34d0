/*
 * Gives the player object its season features: the season itself, its pass, finished seasons, the
 * last chance and missions. Each feature is one component held in a private field, and the
 * properties hand out that same object under narrow interfaces, such as a model to read, a
 * controller for requests and events to listen to. A new feature needs a field, a property in the
 * interface and a forwarding property in the class, and the field has to be set while the player
 * is constructed.
 */
namespace Client.Player;

public partial interface IPlayer
{
    SeasonCore.IModel seasonCoreModel { get; }
    SeasonCore.IController seasonCoreController { get; }
    SeasonCore.IEvents seasonCoreEvents { get; }
    SeasonCore.INextStageUnlockHardBuyer nextStageUnlockHardBuyer { get; }
    /// <summary>
    /// Only a controller, since the pass price and the flag that the pass is active are kept by the
    /// season core; read them through seasonCoreModel.
    /// </summary>
    SeasonPass.IController seasonPassController { get; }
    FinishedSeasons.IModel finishedSeasonsModel { get; }
    FinishedSeasons.IController finishedSeasonsController { get; }
    FinishedSeasons.IEvents finishedSeasonsEvents { get; }
    LastChance.IModel lastChanceModel { get; }
    LastChance.IController lastChanceController { get; }
    LastChance.IEvents lastChanceEvents { get; }
    Missions.IModel missionModel { get; }
    Missions.IController missionController { get; }
    Missions.IEvents missionEvents { get; }
}

partial class Player
{
    private readonly SeasonCore.PlayerComponent _seasonCore;
    private readonly SeasonPass.PlayerComponent _seasonPass;
    private readonly FinishedSeasons.PlayerComponent _finishedSeasons;
    private readonly LastChance.PlayerComponent _lastChance;
    private readonly Missions.PlayerComponent _missions;

    public SeasonCore.IModel seasonCoreModel => _seasonCore;
    public SeasonCore.IController seasonCoreController => _seasonCore;
    public SeasonCore.IEvents seasonCoreEvents => _seasonCore;
    public SeasonCore.INextStageUnlockHardBuyer nextStageUnlockHardBuyer => _seasonCore;
    public SeasonPass.IController seasonPassController => _seasonPass;
    public FinishedSeasons.IModel finishedSeasonsModel => _finishedSeasons;
    public FinishedSeasons.IController finishedSeasonsController => _finishedSeasons;
    public FinishedSeasons.IEvents finishedSeasonsEvents => _finishedSeasons;
    public LastChance.IModel lastChanceModel => _lastChance;
    public LastChance.IController lastChanceController => _lastChance;
    public LastChance.IEvents lastChanceEvents => _lastChance;
    public Missions.IModel missionModel => _missions;
    public Missions.IController missionController => _missions;
    public Missions.IEvents missionEvents => _missions;
}
