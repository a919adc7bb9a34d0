/*
 * Keeps the missions of the running season: it hands them out on a timetable, gathers their
 * progress and pays for those achieved. Seasons calls Activate at the start, KeepUp while the
 * season runs and Deactivate at its end. Progress comes in two steps: Count only tallies amounts
 * by mission key, and Book, run once before the commit, applies them to the goals, tells the
 * client and passes tokens to Seasons. New missions, whether daily, weekly or swapped in, go
 * through Add, which gets them from MissionDraw.
 */
using Common.DataTypes;
using Common.GameplayProtocols.Player.Missions;
using QuarnMobile.MathHelpers;
using static Common.GameplayProtocols.Player.Missions.ServerContext;

namespace LocalServer.Features;

/// <summary>The season's tasks. They need no claim: one that is achieved pays its tokens and goes.</summary>
public sealed class Missions(MissionsConfig config) : Feature<Missions.State>, IServes<IServer>
{
    private static readonly TimeSpan _week = TimeSpan.FromDays(7);

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    /// <summary>
    /// Only for use while a season is active; outside one it is null despite the mark.
    /// </summary>
    private ActiveState active => state.active!;

    public override void Fill(Snapshot snapshot) => snapshot.missions = new() { activeState = state.active };

    public void SwapMission(string missionKey)
    {
        Require(state.active is { swapsRemaining: > 0 }, "No swap is left");
        Require(active.missions.TryGetValue(missionKey, out var old) && IsOpen(old), "That mission is missing or locked");
        // The new mission is drawn while the old one is still held, so the old kind, and those
        // like it, sort behind the others and are unlikely to come straight back.
        var (key, mission) = Add(config.GetDifficulty(old), old.isPass);
        // Keeps the promised reward, even if the configured tokens have changed since the old
        // mission was drawn.
        mission.tokens = old.tokens;
        active.missions.Remove(missionKey);
        active.swapsRemaining--;
        client.SwapMission(missionKey, key, mission);
    }

    public void Count<TMission>(long amount = 1) where TMission : BaseClientMission => Count(mission => mission is TMission ? amount : 0);

    /// <summary>Adds to each open mission what it is given. The client hears once of each, when the transaction ends.</summary>
    public void Count(Func<BaseClientMission, long> getAmount)
    {
        foreach (var (key, mission) in state.active?.missions ?? [])
        {
            // Skips zeros but lets negative amounts through, as a lost match needs them to reset a
            // streak.
            if (!IsOpen(mission) || getAmount(mission) is not (not 0 and var amount))
                continue;
            // An empty tally means that Book isn't awaited yet. Later amounts in the same
            // transaction join the tally without registering it again.
            if (state.counted.Count == 0)
                server.BeforeCommit(Book);
            state.counted[key] = state.counted.GetValueOrDefault(key) + amount;
        }
    }

    /// <summary>
    /// The order matters: AddWeeks reads the finish, and both Add methods need the active state.
    /// The client gets the filled state in one message at the end.
    /// </summary>
    internal void Activate(DateTime startUtc, DateTime finishUtc)
    {
        state.finishUtc = finishUtc;
        state.active = new()
        {
            missions = [],
            swapsRemaining = config.swapsPerDay,
            maxSwaps = config.swapsPerDay,
            refreshSwapsUtc = midnight,
            maxDailyMissionsCount = config.dailyCount,
            nextDailyMissionUtc = startUtc,
            nextSeasonsMissionsUtc = startUtc,
            unknownMissions = config.DescribeUnknown()
        };
        // A season that has just begun has one daily mission due, so the minimum fills the pool
        // from the start.
        AddDaily(atLeast: config.dailyCount);
        AddWeeks();
        client.Activate(active);
    }

    internal void Deactivate()
    {
        state.active = null;
        // Book may already be registered. With an empty tally it does nothing, where otherwise it
        // would reach for the active state that is now null.
        state.counted.Clear();
        client.Deactivate();
    }

    internal void KeepUp()
    {
        // Swaps are set back to the full number, not added, so unused ones don't pile up.
        if (GetEnd(active.refreshSwapsUtc, day) <= now)
            client.RefreshSwaps(active.swapsRemaining = config.swapsPerDay, active.maxSwaps = config.swapsPerDay, active.refreshSwapsUtc = midnight);
        active.nextDailyMissionUtc = GetEnd(active.nextDailyMissionUtc, config.dailyInterval)!.Value;
        // AddDaily runs only if the time has come, and moves that time on before it is sent. With
        // a full pool the lists are empty, but the client still learns the next time.
        if (active.nextDailyMissionUtc <= now && AddDaily(atLeast: 0) is var daily)
            client.AddDailyMissions([.. daily.Keys], [.. daily.Values], active.nextDailyMissionUtc);
        // After the last week the time is null, the comparison is false and nothing more is added.
        if (active.nextSeasonsMissionsUtc <= now && AddWeeks() is var weekly)
            client.AddSeasonMissions([.. weekly.Keys], [.. weekly.Values], active.nextSeasonsMissionsUtc);
    }

    private static IDelta Advance<T>(BaseClientMission mission, IGoal<T> goal, T amount)
    {
        mission.rawGoal = goal.AddProgress(amount, out var delta).GetRaw();
        return delta;
    }

    private bool IsOpen(BaseClientMission mission) => !mission.isPass || Get<Seasons>().hasPass;

    private Dictionary<string, BaseClientMission> AddDaily(int atLeast)
    {
        // Counts the intervals that have passed, including the one just due. With 8 hours each and
        // a due time 20 hours ago, that is 1 + 2 = 3, and the next time moves 24 hours to lie 4
        // hours ahead.
        var due = 1 + (int)((now - active.nextDailyMissionUtc) / config.dailyInterval);
        active.nextDailyMissionUtc += due * config.dailyInterval;
        var room = active.maxDailyMissionsCount - active.missions.Values.Count(mission => mission.pool == MissionPool.Daily);
        // Missions beyond the free room are lost, not postponed, since the time has already moved
        // on: 3 due with room for 2 adds 2. ToDictionary is what runs the Add calls, once each.
        return Enumerable.Range(0, Math.Min(Math.Max(due, atLeast), room)).Select(_ => Add(MissionDifficulty.Daily, isPass: false)).ToDictionary();
    }

    private Dictionary<string, BaseClientMission> AddWeeks()
    {
        var added = new List<(string, BaseClientMission)>();
        // Catches up on all weeks begun so far: a player who joins on the 15th day after the start
        // gets the sets of days 0, 7 and 14 together. A week that would begin at or after the
        // finish is never set.
        while (active.nextSeasonsMissionsUtc is { } due && due <= now)
        {
            added.AddRange(config.week.Select(slot => Add(slot.difficulty, slot.isPass)));
            active.nextSeasonsMissionsUtc = due + _week < state.finishUtc ? due + _week : null;
        }

        return added.ToDictionary();
    }

    private (string key, BaseClientMission mission) Add(MissionDifficulty difficulty, bool isPass)
    {
        // Drawn before it is added, so that it doesn't count itself among the held ones.
        var (key, mission) = ($"mission{++state.drawn}", Get<MissionDraw>().Draw(difficulty, active.missions.Values));
        mission.isPass = isPass;
        active.missions.Add(key, mission);
        return (key, mission);
    }

    private void Book()
    {
        foreach (var (key, amount) in state.counted)
        {
            // The mission may have been swapped away in the same transaction; its progress goes
            // with it.
            if (!active.missions.TryGetValue(key, out var mission))
                continue;
            var goal = GoalsRetriever.Retrieve(mission.rawGoal);
            // An int goal takes at most 32767 at once, or -32768 downwards: an amount of 100000 is
            // cut, not wrapped round.
            var delta = goal is IGoal<long> wide ? Advance(mission, wide, amount) : Advance(mission, (IGoal<int>)goal, short.CreateSaturating(amount));
            // A delta that isn't significant is kept in the goal all the same; only the message is
            // left out.
            if (delta.isSignificant)
                client.ChangeMissionProgress(key, delta.GetRaw());
            // The goal here was read before the progress, so the delta is applied to it to see
            // where the mission now stands.
            if (!goal.ApplyDelta(delta).achieved)
                continue;
            // Removing is fine inside the loop, which walks the tally and not the missions.
            active.missions.Remove(key);
            Get<Seasons>().AddTokens(mission.tokens);
            client.ConsumeMissionReward(key);
        }

        state.counted.Clear();
    }

    public sealed class State
    {
        public ActiveState? active;
        /// <summary>
        /// Kept so that AddWeeks knows where to stop.
        /// </summary>
        public DateTime finishUtc;

        /// <summary>Over all seasons, so that no key is used twice.</summary>
        public int drawn;

        /// <summary>Within one transaction; never stored.</summary>
        internal readonly Dictionary<string, long> counted = [];
    }
}
