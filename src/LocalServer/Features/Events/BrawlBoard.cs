/*
 * Works out a brawl's leaderboard anew on each request, from the accounts that hold a score in it
 * and from simulated bots. Nothing about the bots is stored: the brawl's index seeds them, so each
 * call draws the same wins at the same moments, and the clock decides how many have happened. Rank
 * sorts both groups together and then takes the player's own row out.
 */
using Common.GameplayProtocols.Player.VipBrawl.Facade;
using static Common.GameplayProtocols.Player.VipBrawl.Facade.LeaderboardData;

namespace LocalServer.Features;

/// <param name="sinceUtc">Of equal scores the older one stands higher.</param>
public sealed record BrawlScore(long wins, DateTime sinceUtc);

/// <summary>A brawl's table as one player sees it. The house bots' wins follow from the brawl's index and the clock.</summary>
public sealed class BrawlBoard(VipBrawl.Config config) : Feature
{
    /// <summary>The client puts the player's own row between the others.</summary>
    public LeaderboardData Rank(int index)
    {
        var holders = server.accounts.all.Where(holder => holder.Get<VipBrawl>().state.scores.ContainsKey(index))
            .Select(holder => new Entry(holder, Describe(holder), holder.Get<VipBrawl>().state.scores[index]));
        // Equal wins go to the earlier time: 5 wins since 10:00 stand above 5 since 10:05.
        var board = PlayBots(index).Concat(holders).OrderByDescending(entry => entry.score.wins).ThenBy(entry => entry.score.sinceUtc).ToList();
        board.ForEach(entry => entry.data.winsCount = entry.score.wins);

        // Bots have no holder and so never match. The asking account must hold a score in this
        // brawl; otherwise the index is -1 and the lookup below throws.
        var own = board.FindIndex(entry => entry.holder == account);
        return new()
        {
            topPlayers = [.. board.Where(entry => entry.holder != account).Select(entry => entry.data)],
            currentPlayer = new() { placeNumber = own + 1, winsCount = board[own].score.wins },
            maxTopPlayersCount = board.Count
        };
    }

    private static PlayerData Describe(Account holder)
    {
        var profile = holder.Get<MatchProfile>().Enter().profile;
        return new()
        {
            nickname = new() { text = profile.nickname.value, isPremium = profile.nickname.isPremium },
            avatar = new()
            {
                key = (profile.avatar as Profile.UrlAvatarInfo)?.url ?? (profile.avatar as Profile.MetaAvatarInfo)?.avatarKey,
                facebook = profile.avatar is Profile.UrlAvatarInfo,
                frameIndex = profile.cuesCollectionRank,
                vipBrawlCrownKey = profile.vipBrawlCrownKey
            },
            accountLevelIndex = profile.accountProgressLevelIndex,
            leagueIndex = profile.leagueIndex
        };
    }

    private IEnumerable<Entry> PlayBots(int index)
    {
        var (start, finish) = (config.schedule.GetStart(index), config.schedule.GetFinish(index));
        // All bots draw from this one sequence in turn, so a change to one bot's final wins shifts
        // the moments of those after it.
        var dice = new Random(index);
        foreach (var (bot, finalWins) in Get<Divisions>().CreateBots(seed: ~index, config.botWins.Length).Zip(config.botWins))
        {
            // Each final win gets a moment between start and finish and counts once that has
            // passed. Four wins at 10%, 40%, 60% and 90% of the brawl make two at half-time.
            var wins = Enumerable.Range(0, finalWins).Select(_ => start + (finish - start) * dice.NextDouble()).Where(time => time <= now).ToList();
            var data = new PlayerData
            {
                nickname = new() { text = bot.nickname.text },
                avatar = new() { key = bot.avatar.key },
                accountLevelIndex = bot.accountLevelIndex,
            };
            // The score dates from the latest win, or from the start while there is none.
            yield return new(null, data, new(wins.Count, wins.DefaultIfEmpty(start).Max()));
        }
    }

    private sealed record Entry(Account? holder, PlayerData data, BrawlScore score);
}
