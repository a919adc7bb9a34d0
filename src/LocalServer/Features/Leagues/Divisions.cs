using Common.GameplayProtocols.Player.NewestLeagues;
using QuarnMobile.MathHelpers;
using Member = Common.GameplayProtocols.Player.NewestLeagues.BaseLeagueData.LeaderBoard.MemberData;

namespace LocalServer.Features;

/// <summary>Boards of house bots. Nothing is stored but a seed: the same one gives the same bots again.</summary>
public sealed class Divisions(Bots.Config config, LeaguesConfig ladder) : Feature
{
    private const int BotsAtOnce = 12;
    private const int SessionsPerWeek = 60;
    private const double LeastShare = 0.05;
    private const double GreatestShare = 0.9;
    private const int LevelsPerLeague = 5;

    /// <summary>What the least win brings, so that nobody has won what no wins add up to.</summary>
    private const int PointsStep = 200;

    private static readonly TimeSpan _joiningTime = TimeSpan.FromHours(1);

    public static long GetPlace(IEnumerable<Member> bots, long points) => 1 + bots.Count(bot => bot.points >= points);

    public static BaseLeagueData.LeaderBoard List(IEnumerable<Member> members, int leagueIndex, int listed) =>
        new() { leagueIndex = leagueIndex, membersData = [.. members.OrderByDescending(member => member.points).Take(listed)] };

    /// <summary>Without points yet. Those of leagues above the player's have come further.</summary>
    public Member[] CreateBots(int seed, int count, int leaguesAhead = 0, bool areChampions = false)
    {
        var dice = new Random(seed);
        string[] names = [.. areChampions ? config.champions : config.nicknames];
        dice.Shuffle(names);
        return
        [
            .. names.Take(count).Select(name => name == Get<Nickname>().state.nickname ? names[^1] : name).Select((name, index) => new Member
            {
                playerId = index + 1,
                nickname = new() { text = name },
                avatar = new() { key = config.GetAvatarKey(name) },
                accountLevelIndex = Math.Min(Get<Bots>().GetLevelIndex(name) + leaguesAhead * LevelsPerLeague, Get<AccountProgress>().maxLevelIndex)
            })
        ];
    }

    /// <summary>The bots that have joined by a time, with what they have won since the week began.</summary>
    public Member[] Play(Division division, LeaguesConfig.League league, int botsCount, DateTime time)
    {
        var dice = new Random(~division.seed);
        var weekPart = (time - division.startUtc) / (division.finishUtc - division.startUtc);
        var joined = new List<Member>();
        var bots = CreateBots(division.seed, botsCount, division.leagueIndex - Get<Leagues>().index, areChampions: division.leagueIndex == ladder.topIndex);
        foreach (var (index, bot) in bots.Index())
        {
            // most play a little, a few a lot
            var share = double.Lerp(LeastShare, GreatestShare, Math.Pow(dice.NextDouble(), 2));
            var sessions = Enumerable.Range(0, SessionsPerWeek).Count(_ => dice.NextDouble() < weekPart);
            bot.points = (long)Math.Ceiling(league.mark * share * sessions / SessionsPerWeek / PointsStep) * PointsStep;
            var joinUtc = division.createdUtc + dice.NextDouble() * _joiningTime;
            if (index < BotsAtOnce || joinUtc <= time)
                joined.Add(bot);
        }

        return [.. joined];
    }

    /// <summary>The player stands last among equals, and apart if that is below the board.</summary>
    public CurrentLeagueData Rank(Member[] bots, long points, bool hasShield, int leagueIndex, int listed)
    {
        var place = GetPlace(bots, points);
        var player = new Member
        {
            playerId = Common.DataTypes.Leagues.PlayerId,
            nickname = new() { text = Get<Nickname>().state.nickname, isPremium = Get<PremiumNickname>().state.isActive },
            avatar = new()
            {
                key = Get<Avatar>().url ?? Get<Avatar>().state.key,
                facebook = Get<Avatar>().url != null,
                frameIndex = Get<CuesCollectionProgression>().state.rankIndex,
                vipBrawlCrownKey = Get<VipBrawl>().state.crownKey
            },
            accountLevelIndex = Get<AccountProgress>().state.levelIndex,
            points = points,
            isForcePromoted = hasShield
        };
        return new()
        {
            currentPlayerId = player.playerId,
            leaderBoard = List([.. bots, player], leagueIndex, listed),
            notOnBoardPlayerData = place > listed ? new() { placeNumber = place, points = points } : null
        };
    }
}

/// <summary>The bots of one league for one week.</summary>
public sealed record Division(int seed, int leagueIndex, DateTime startUtc, DateTime finishUtc, DateTime createdUtc);
