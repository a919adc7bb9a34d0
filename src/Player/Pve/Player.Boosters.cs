using Client.Player.Pve.Boosters;
using Common.DataTypes.Pve;

namespace Client.Player;

public partial interface IPlayer
{
    Pve.Boosters.Activity.IModel pveExtraHitsBoosterActivityModel { get; }
    Pve.Tickets.IModel pveExtraHitsTicketsBoosterModel { get; }
    Pve.Tickets.IEvents pveExtraHitsTicketsBoosterEvents { get; }
    Pve.FreePeriod.IModel pveExtraHitsFreePeriodBoosterModel { get; }
    Pve.FreePeriod.IEvents pveExtraHitsFreePeriodBoosterEvents { get; }
    Pve.Boosters.TicketsBuyer.IModel pveExtraHitsTicketsBoosterBuyerModel { get; }
    Pve.Boosters.TicketsBuyer.IController pveExtraHitsTicketsBoosterBuyerController { get; }
    Pve.Boosters.Activity.IModel pveBallRemovalBoosterActivityModel { get; }
    Pve.Tickets.IModel pveBallRemovalTicketsBoosterModel { get; }
    Pve.Tickets.IEvents pveBallRemovalTicketsBoosterEvents { get; }
    Pve.FreePeriod.IModel pveBallRemovalFreePeriodBoosterModel { get; }
    Pve.FreePeriod.IEvents pveBallRemovalFreePeriodBoosterEvents { get; }
    Pve.Boosters.TicketsBuyer.IModel pveBallRemovalTicketsBoosterBuyerModel { get; }
    Pve.Boosters.TicketsBuyer.IController pveBallRemovalTicketsBoosterBuyerController { get; }
    Pve.Boosters.Activity.IModel pveExtraAccuracyBoosterActivityModel { get; }
    Pve.Tickets.IModel pveExtraAccuracyTicketsBoosterModel { get; }
    Pve.Tickets.IEvents pveExtraAccuracyTicketsBoosterEvents { get; }
    Pve.FreePeriod.IModel pveExtraAccuracyFreePeriodBoosterModel { get; }
    Pve.FreePeriod.IEvents pveExtraAccuracyFreePeriodBoosterEvents { get; }
    Pve.Boosters.TicketsBuyer.IModel pveExtraAccuracyTicketsBoosterBuyerModel { get; }
    Pve.Boosters.TicketsBuyer.IController pveExtraAccuracyTicketsBoosterBuyerController { get; }

    /// <summary>The same modules by the booster's type.</summary>
    IReadOnlyDictionary<PveMetaBoosterType, Booster> pveBoosters { get; }
}

partial class Player
{
    private readonly Pve.Boosters.Activity.ExtraHits _pveExtraHitsBoosterActivity;
    private readonly Pve.Tickets.ExtraHits _pveExtraHitsTicketsBooster;
    private readonly Pve.FreePeriod.ExtraHits _pveExtraHitsFreePeriodBooster;
    private readonly Pve.Boosters.TicketsBuyer.PlayerComponent _pveExtraHitsTicketsBoosterBuyer;
    private readonly Pve.Boosters.Activity.BallRemoval _pveBallRemovalBoosterActivity;
    private readonly Pve.Tickets.BallRemoval _pveBallRemovalTicketsBooster;
    private readonly Pve.FreePeriod.BallRemoval _pveBallRemovalFreePeriodBooster;
    private readonly Pve.Boosters.TicketsBuyer.PlayerComponent _pveBallRemovalTicketsBoosterBuyer;
    private readonly Pve.Boosters.Activity.ExtraAccuracy _pveExtraAccuracyBoosterActivity;
    private readonly Pve.Tickets.ExtraAccuracy _pveExtraAccuracyTicketsBooster;
    private readonly Pve.FreePeriod.ExtraAccuracy _pveExtraAccuracyFreePeriodBooster;
    private readonly Pve.Boosters.TicketsBuyer.PlayerComponent _pveExtraAccuracyTicketsBoosterBuyer;

    public Pve.Boosters.Activity.IModel pveExtraHitsBoosterActivityModel => _pveExtraHitsBoosterActivity;
    public Pve.Tickets.IModel pveExtraHitsTicketsBoosterModel => _pveExtraHitsTicketsBooster;
    public Pve.Tickets.IEvents pveExtraHitsTicketsBoosterEvents => _pveExtraHitsTicketsBooster;
    public Pve.FreePeriod.IModel pveExtraHitsFreePeriodBoosterModel => _pveExtraHitsFreePeriodBooster;
    public Pve.FreePeriod.IEvents pveExtraHitsFreePeriodBoosterEvents => _pveExtraHitsFreePeriodBooster;
    public Pve.Boosters.TicketsBuyer.IModel pveExtraHitsTicketsBoosterBuyerModel => _pveExtraHitsTicketsBoosterBuyer;
    public Pve.Boosters.TicketsBuyer.IController pveExtraHitsTicketsBoosterBuyerController => _pveExtraHitsTicketsBoosterBuyer;
    public Pve.Boosters.Activity.IModel pveBallRemovalBoosterActivityModel => _pveBallRemovalBoosterActivity;
    public Pve.Tickets.IModel pveBallRemovalTicketsBoosterModel => _pveBallRemovalTicketsBooster;
    public Pve.Tickets.IEvents pveBallRemovalTicketsBoosterEvents => _pveBallRemovalTicketsBooster;
    public Pve.FreePeriod.IModel pveBallRemovalFreePeriodBoosterModel => _pveBallRemovalFreePeriodBooster;
    public Pve.FreePeriod.IEvents pveBallRemovalFreePeriodBoosterEvents => _pveBallRemovalFreePeriodBooster;
    public Pve.Boosters.TicketsBuyer.IModel pveBallRemovalTicketsBoosterBuyerModel => _pveBallRemovalTicketsBoosterBuyer;
    public Pve.Boosters.TicketsBuyer.IController pveBallRemovalTicketsBoosterBuyerController => _pveBallRemovalTicketsBoosterBuyer;
    public Pve.Boosters.Activity.IModel pveExtraAccuracyBoosterActivityModel => _pveExtraAccuracyBoosterActivity;
    public Pve.Tickets.IModel pveExtraAccuracyTicketsBoosterModel => _pveExtraAccuracyTicketsBooster;
    public Pve.Tickets.IEvents pveExtraAccuracyTicketsBoosterEvents => _pveExtraAccuracyTicketsBooster;
    public Pve.FreePeriod.IModel pveExtraAccuracyFreePeriodBoosterModel => _pveExtraAccuracyFreePeriodBooster;
    public Pve.FreePeriod.IEvents pveExtraAccuracyFreePeriodBoosterEvents => _pveExtraAccuracyFreePeriodBooster;
    public Pve.Boosters.TicketsBuyer.IModel pveExtraAccuracyTicketsBoosterBuyerModel => _pveExtraAccuracyTicketsBoosterBuyer;
    public Pve.Boosters.TicketsBuyer.IController pveExtraAccuracyTicketsBoosterBuyerController => _pveExtraAccuracyTicketsBoosterBuyer;

    public IReadOnlyDictionary<PveMetaBoosterType, Booster> pveBoosters => field ??= new Dictionary<PveMetaBoosterType, Booster>
    {
        [PveMetaBoosterType.ExtraHits] = Booster.Of(
            _pveExtraHitsBoosterActivity, _pveExtraHitsFreePeriodBooster, _pveExtraHitsTicketsBooster, _pveExtraHitsTicketsBoosterBuyer),
        [PveMetaBoosterType.BallRemoval] = Booster.Of(
            _pveBallRemovalBoosterActivity, _pveBallRemovalFreePeriodBooster, _pveBallRemovalTicketsBooster, _pveBallRemovalTicketsBoosterBuyer),
        [PveMetaBoosterType.ExtraAccuracy] = Booster.Of(
            _pveExtraAccuracyBoosterActivity, _pveExtraAccuracyFreePeriodBooster, _pveExtraAccuracyTicketsBooster, _pveExtraAccuracyTicketsBoosterBuyer)
    };
}
