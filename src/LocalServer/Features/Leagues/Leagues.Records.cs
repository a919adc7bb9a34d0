/*
 * Turns the stored league state and the clock into what the client is shown. Reading `stand` picks
 * one phase from the config, the state and the time; the parameterless Describe maps that phase to
 * a protocol state. Fill puts the description into a snapshot, and Tell pushes it when the stand
 * differs from the one last told. AddPoints and Advance change the state first and call Tell
 * afterwards, so a push shows the finished change.
 */
using Common.GameplayProtocols.Player.NewestLeagues;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.NewestLeagues.ActiveStateInfo;

namespace LocalServer.Features;

partial class Leagues
{
    public enum Phase { Off, Closed, Awaiting, EntranceLocked, Active, Finishing, Result, Promotion }

    /// <summary>
    /// The order of the arms decides: a missing league index hides everything else, and a waiting
    /// result comes before an entry. The detail makes two stands of one phase unequal: with 30 club
    /// points missing and then 20, the phase stays Closed, but the client is told again. A new
    /// division does the same by its seed, a new week by its index.
    /// </summary>
    private Stand stand => state switch
    {
        _ when !config.isOn => new(Phase.Off),
        { leagueIndex: null } => new(Phase.Closed, missingClubPoints),
        { result: { } result } => new(result.isForced ? Phase.Promotion : Phase.Result),
        { entry.division: { } division } => new(now < division.finishUtc ? Phase.Active : Phase.Finishing, division.seed),
        _ => new(config.schedule.FindRunning(now) == null ? Phase.Awaiting : Phase.EntranceLocked, config.schedule.GetIndex(now))
    };

    public override void Fill(Snapshot snapshot)
    {
        snapshot.leagues = Describe();
        // Without a league the index sent is 0, although `perks` grants nothing until one is set.
        snapshot.leaguesPerks = new()
        {
            levelIndex = state.leagueIndex ?? 0,
            levels = [.. config.leagues.Select(each => new Wire.LeaguesPerks.Level { perks = each.perks })],
        };
    }

    /// <summary>
    /// Null when either bound is missing, which is how a league without promotion or demotion is
    /// shown. With riseUpTo 3 the range is 1 to 3; with fallFrom 8 and 10 members it is 8 to 10.
    /// </summary>
    private static RangeRaw<long>? Places(long? from, long? to) => from is { } min && to is { } max ? new() { min = min, max = max } : null;

    private static InactiveStateInfo Inactive(InactiveStateInfo.BaseState inner) => new() { state = inner };

    private static ActiveStateInfo Active(BaseState inner) => new() { state = inner };

    /// <summary>
    /// Stands are records and compare by value, so calling this after a request that changed
    /// nothing visible pushes nothing.
    /// </summary>
    private void Tell()
    {
        if (state.told == stand)
            return;
        state.told = stand;
        Push<IClient.IReceiver>().SetNewState(Describe());
    }

    /// <summary>
    /// The forgiving operators rest on `stand`: it yields Active only with an entry, and Result or
    /// Promotion, which share the last arm, only with a result. A new phase needs its own arm here,
    /// or it would land in that last one and read a null result.
    /// </summary>
    private ServerContext Describe()
    {
        var (key, week) = (config.eventKey, config.schedule.GetIndex(now));
        return new()
        {
            leagueIndex = state.leagueIndex,
            state = stand.phase switch
            {
                Phase.Off => Inactive(new InactiveStateInfo.NoEventsState()),
                Phase.Closed => Inactive(new InactiveStateInfo.UnavailableState { clubPointsToUnlock = missingClubPoints }),
                Phase.Awaiting => Inactive(new InactiveStateInfo.AwaitingEventStartState { eventPresetKey = key, eventStartUtc = config.schedule.GetStart(week + 1) }),
                Phase.EntranceLocked => Active(new EntranceLockedState { eventPresetKey = key, eventFinishUtc = config.schedule.GetFinish(week) }),
                Phase.Finishing => Active(new WaitFinishingState { eventPresetKey = key }),
                Phase.Active => Active(new ActiveState
                {
                    eventPresetKey = key,
                    eventFinishUtc = state.entry!.division.finishUtc,
                    leagues = config.leagues.Index().ToDictionary(each => each.Index, each => Describe(each.Item, isTop: each.Index == config.topIndex))
                }),
                _ => Active(Describe(state.result!))
            }
        };
    }

    /// <summary>
    /// Usable only while there is an entry, whose club index was fixed on joining. Claim grants
    /// with that same index, so the boxes described here match those given later. The top league
    /// has no mark and no capacity to show.
    /// </summary>
    private ActiveState.League Describe(LeaguesConfig.League described, bool isTop) => new()
    {
        placesRewards = Array.ConvertAll(described.rewards, reward =>
            new ActiveState.League.PlacesReward
            {
                placesRange = Places(reward.from, reward.to)!,
                clientGoods = Get<Economy>().Describe(reward.goods, state.entry!.clubIndex),
            }),
        pointsToForceUp = isTop ? null : described.mark,
        divisionCapacity = isTop ? null : described.members,
        upLeaguePlacesRange = Places(1, described.riseUpTo),
        downLeaguePlacesRange = Places(described.fallFrom, described.members)
    };

    /// <summary>
    /// `league` and `index` still mean the league that was played, since Claim moves the player
    /// only when the result is taken. From index 2 a new index of 3 is an upgrade, 1 a downgrade,
    /// and 2 neither.
    /// </summary>
    private BaseState Describe(Result result)
    {
        var (entry, goods) = (result.entry, Get<Economy>().Describe(league.rewards.GetGoods(result.place), result.entry.clubIndex));
        return result.isForced
            ? new WaitApplyForcePromoteResultState
            {
                eventPresetKey = config.eventKey,
                newLeagueIndex = result.newLeagueIndex,
                resultPlaceNumber = result.place,
                points = entry.points,
                clientGoods = goods,
                // too late for this week's new league, there is nothing to count down to
                eventFinishUtc = isEntranceOpen ? entry.division.finishUtc : now
            }
            : new WaitApplyResultState
            {
                eventPresetKey = config.eventKey,
                newLeagueIndex = result.newLeagueIndex,
                resultPlaceNumber = result.place,
                points = entry.points,
                clientGoods = goods,
                isUpgrade = result.newLeagueIndex > index,
                isDowngrade = result.newLeagueIndex < index,
                isForcePromoted = entry.hasShield
            };
    }

    /// <param name="detail">Tells apart two states of one phase.</param>
    public sealed record Stand(Phase phase, int detail = 0);
}
