namespace Journeys;

/// <summary>The sensible player's hour a day. <c>tools/month</c> lets it play thirty, and prints the diary.</summary>
public class MonthTests : WholeGameJourney
{
    private const int MatchesADay = 12;

    private readonly Dictionary<string, int> _openedAfter = [];
    private readonly List<string> _days = [];

    [Fact]
    public void TheGameOpensUpAtASensiblePace()
    {
        var (days, seed) = Environment.GetEnvironmentVariable("MONTH")?.Split(' ') is [var count, var number] ? (int.Parse(count), int.Parse(number)) : (1, 1);
        var game = Install(CreateAccount());
        var player = new SensiblePlayer(game, seed);
        var winsForFirstFeatures = 0;

        for (var day = 1; day <= days; day++)
        {
            game.Start().Until(() => game.isLoggedIn);
            for (var match = 0; match < MatchesADay; match++)
            {
                player.PlayMatch();
                if (!_openedAfter.ContainsKey("wheel"))
                    winsForFirstFeatures = game.player.statsModel.wonMatches;
                game.OnServer(account => NoteFeatures(account, game.player.statsModel.totalMatches));
            }
            _days.Add($"| {day} | {game.player.statsModel.wonMatches} of {game.player.statsModel.totalMatches} | {game.OnServer(Describe)} | {player.timesBroke} |");
            WriteDiary(seed);
            game.Quit();
            Jump(TimeSpan.FromDays(1) - MatchesADay * SensiblePlayer.matchTime);
        }

        // how many matches that takes is up to the coin
        Assert.InRange(winsForFirstFeatures, 1, 4);
        if (days < 30)
            return;
        Assert.InRange(_openedAfter["brawl"], 1, 3 * MatchesADay);
        Assert.Contains("club 6", _openedAfter);
    }

    private void NoteFeatures(Account account, int matches)
    {
        var points = account.Get<GeneralProgressRewards>().highestPoints;
        var features = new Dictionary<string, bool>
        {
            ["whole lobby"] = !account.Get<Onboarding>().IsDue(LocalServer.Features.Step.League),
            ["wheel"] = account.Get<SpinWheel>().state.nextRotationUtc != null,
            ["episodes"] = account.Get<Episodes>().isOpen,
            ["bull's-eye"] = points >= server.content.Get<BullsEye.Config>().unlockPoints,
            ["season"] = account.Get<Seasons>().isActive,
            ["check-in"] = account.Get<DailyCheckIn>().isOpen,
            ["leagues"] = account.Get<Leagues>().state.leagueIndex != null,
            ["win streak"] = points >= server.content.Get<WinStreak.Config>().unlockPoints,
            ["brawl"] = points >= server.content.Get<VipBrawl.Config>().unlockPoints,
            [$"club {account.Get<Clubs>().maxUnlockedClubIndex + 1}"] = account.Get<Clubs>().maxUnlockedClubIndex > 0
        };
        foreach (var (feature, _) in features.Where(feature => feature.Value))
            _openedAfter.TryAdd(feature, matches);
    }

    private static string Describe(Account account) => string.Join(" | ",
        account.Get<Chips>().amount, account.Get<Gems>().amount, account.Get<Clubs>().maxUnlockedClubIndex + 1, account.Get<Clubs>().totalPoints,
        account.Get<Cues>().state.owned.Values.Max(cue => cue.levelIndex) + 1,
        account.Get<CuesCollectionProgression>().level, account.Get<Leagues>().state.leagueIndex + 1);

    private void WriteDiary(int seed) => File.WriteAllLines(Path.Combine(Directory.CreateDirectory(picturesFolder).FullName, $"diary {seed}.md"),
    [
        $"Open after so many matches: {string.Join(", ", _openedAfter.Select(opened => $"{opened.Key} {opened.Value}"))}.",
        "",
        "| day | won | chips | gems | club | club points | best cue's level | collection level | league | times broke |",
        "|---|---|---|---|---|---|---|---|---|---|",
        .. _days
    ]);
}
