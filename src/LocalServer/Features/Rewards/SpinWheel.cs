using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.SpinWheel;
using QuarnMobile.MathHelpers;
using QuarnMobile.Serialization;
using Bonus = Common.GameplayProtocols.Player.SpinWheelSeasonBonus;
using Reward = Common.GameplayProtocols.Player.SpinWheel.Reward;

namespace LocalServer.Features;

public sealed record WheelSpun;

/// <summary>Two wheels that take one ticket a spin. The basic one also has a free spin each day, which can't be saved up.</summary>
public sealed class SpinWheel(SpinWheel.Config config) : Feature<SpinWheel.State>, IServes<IServer>, IHears<ClubPointsChanged>, IHears<ClubUnlocked>, IAllowsMissions
{
    private bool _needsWatch;

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    private bool isOpen => state.nextRotationUtc != null;

    public override void CatchUp()
    {
        if (isOpen ? GetEnd(state.nextRotationUtc, day) > now : Get<GeneralProgressRewards>().highestPoints < config.unlockPoints)
            return;
        var wasOpen = isOpen;
        (state.freeSpins, state.nextRotationUtc) = (1, midnight);
        if (!wasOpen)
        {
            state.watchedDay = now.Date;
            client.SetAvailable(Describe());
            return;
        }
        client.ChangeFreeSpins(state.freeSpins);
        client.ChangeNextRotationUtc(state.nextRotationUtc.Value);
    }

    public override void OnLogin()
    {
        _needsWatch = state.freeSpins > 0 && state.watchedDay != now.Date;
        state.watchedDay = now.Date;
    }

    public override void Fill(Snapshot snapshot)
    {
        snapshot.spinWheel = new() { serverStateContext = isOpen ? Describe() : new UnavailableServerStateContext { unlockRating = config.unlockPoints } };
        snapshot.spinWheelDailyWatch = new() { needWatch = _needsWatch };
    }

    public bool Allows(Wire.Missions.ServerContext.BaseClientMission mission) => isOpen && mission is Wire.Missions.ServerContext.SpinWheelClientMission;

    public void On(ClubPointsChanged changed) => CatchUp();

    public void On(ClubUnlocked unlocked)
    {
        if (isOpen)
            client.ChangeRewards(Describe(config.basic), Describe(config.premium));
    }

    public AppliedReward SpinBasicWheelForFree()
    {
        if (state.freeSpins > 0)
            client.ChangeFreeSpins(--state.freeSpins);
        else
            Get<SpinWheelSeasonBonus>().Take();
        return Spin(config.basic);
    }

    public AppliedReward SpinBasicWheel() => SpinForTicket(WheelType.Basic, config.basic);

    public AppliedReward SpinPremiumWheel() => SpinForTicket(WheelType.Premium, config.premium);

    private AppliedReward SpinForTicket(WheelType type, Sector[] sectors)
    {
        Get<Economy>().Take(new WheelTicketsGoodConfig(type, 1));
        return Spin(sectors);
    }

    private AppliedReward Spin(Sector[] sectors)
    {
        Require(isOpen, "The wheel is locked");
        Raise(new WheelSpun());
        var index = RandomHelper.RandomWeightIndex([.. sectors.Select(sector => sector.weight)], random);
        return new() { index = index, jackpot = sectors[index].isJackpot, appliedGood = Get<Economy>().Grant(Grow(sectors[index].good)) };
    }

    private IGoodConfig Grow(IGoodConfig good) => good is SoftCurrencyGoodConfig chips
        ? new SoftCurrencyGoodConfig((long)(chips.amount * (1 + config.chipsGrowthPerClub * Get<Clubs>().maxUnlockedClubIndex)))
        : good;

    private AvailableServerStateContext Describe() => new()
    {
        unlockRating = config.unlockPoints,
        freeSpinCount = state.freeSpins,
        nextRotationUtc = state.nextRotationUtc!.Value,
        basicCost = new() { type = WheelType.Basic, count = 1 },
        basicRewards = Describe(config.basic),
        premiumCost = new() { type = WheelType.Premium, count = 1 },
        premiumRewards = Describe(config.premium)
    };

    private Reward[] Describe(Sector[] sectors) =>
        Array.ConvertAll(sectors, sector => new Reward { jackpot = sector.isJackpot, clientGood = Get<Economy>().Describe(Grow(sector.good)) });

    public sealed class State
    {
        /// <summary>None while the wheel is locked.</summary>
        public DateTime? nextRotationUtc;

        public int freeSpins;

        /// <summary>The wheel opens by itself only at the first login of a later day.</summary>
        public DateTime watchedDay;
    }

    public sealed record Sector(IGoodConfig good, int weight, bool isJackpot = false);

    [ContentFile("Server/SpinWheel")]
    public sealed record Config(int unlockPoints, double chipsGrowthPerClub, int dailyBonusSpins, Sector[] basic, Sector[] premium) : IChecked
    {
        public void Check(Content content) =>
            Content.Require(
                basic.Length > 1 && premium.Length > 1 && basic.Concat(premium).All(sector => sector.weight > 0),
                "each wheel has sectors, and each can be won");
    }
}

/// <summary>The further free spins that a season can bring.</summary>
[StoredAs("BonusSpins")]
public sealed class SpinWheelSeasonBonus(SpinWheel.Config config)
    : Feature<SpinWheelSeasonBonus.State>, IGrants<SpinWheelSeasonBonusActivationGoodConfig>, IHears<SeasonEnded>
{
    private Bonus.IClient.IReceiver client => Push<Bonus.IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.spinWheelSeasonBonus = new()
    {
        serverStateContext = state.active ?? (Bonus.BaseServerStateContext)new Bonus.InactiveServerStateContext(),
        dailyBonusSpinCount = config.dailyBonusSpins
    };

    public override void CatchUp()
    {
        if (state.active is not { } active || GetEnd(active.nextRotationUtc, day) > now)
            return;
        client.ChangeBonusSpins(active.bonusSpinCount = config.dailyBonusSpins);
        client.ChangeNextRotationUtc(active.nextRotationUtc = midnight);
    }

    public IClientGood Describe(SpinWheelSeasonBonusActivationGoodConfig good, int clubIndex) => new SpinWheelSeasonBonusActivationClientGood();

    public IAppliedGood Grant(SpinWheelSeasonBonusActivationGoodConfig good, int clubIndex)
    {
        client.SetState(state.active = new() { bonusSpinCount = config.dailyBonusSpins, nextRotationUtc = midnight });
        return new SpinWheelSeasonBonusActivationAppliedGood();
    }

    public void On(SeasonEnded ended)
    {
        if (state.active == null)
            return;
        state.active = null;
        client.SetState(new Bonus.InactiveServerStateContext());
    }

    internal void Take()
    {
        Require(state.active is { bonusSpinCount: > 0 }, "No free spin is left");
        client.ChangeBonusSpins(--state.active.bonusSpinCount);
    }

    public sealed class State
    {
        public Bonus.ActiveServerStateContext? active;
    }
}
