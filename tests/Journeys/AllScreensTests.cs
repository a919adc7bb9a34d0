using System.Text.RegularExpressions;
using Client.Ui.Promotions;
using Common.DataTypes;
using LocalServer;

namespace Journeys;

/// <summary>What holds for every screen, also for those that are yet to come.</summary>
public partial class AllScreensTests() : Journey(allowsCheats: true)
{
    private const int ClubIndex = 2;

    private static readonly string[] _assistantKeys = ["vera", "otto"];

    protected override bool hasEvents => true;
    protected override bool hasSeasons => true;

    [Fact]
    public void NobodyListensOnAfterItsScreenHasGone()
    {
        var (game, tour) = Begin();
        var rounds = new List<Dictionary<string, int>>();
        while (rounds.Count < 3)
        {
            foreach (var route in tour.routes.Values)
            {
                tour.Follow(route);
                tour.GoHome();
            }
            game.PlayMatch(isWon: false, ClubIndex);
            game.OpenEpisodes();
            game.EnterLevel();
            game.GiveUpLevel();
            game.AwaitEpisodesHome();
            tour.GoHome();
            rounds.Add(game.Do(() => Listeners.Count(game.player, game.context)));
        }
        Assert.NotEmpty(rounds[0]);
        // a first visit may well make a model that listens from then on
        Assert.DoesNotContain(rounds[2], last => last.Value > Get(1, last.Key) && Get(1, last.Key) > Get(0, last.Key));

        int Get(int round, string listened) => rounds[round].GetValueOrDefault(listened);
    }

    [Fact]
    public void AnOpenScreenFollowsThePlayer()
    {
        var (game, tour) = Begin();
        game.OnServer(account =>
        {
            foreach (var assistantKey in _assistantKeys)
                account.Get<Assistants>().UnlockAssistant(assistantKey);
        });
        var (stale, compared) = (new List<string>(), 0);
        foreach (var route in tour.routes.Values)
        {
            tour.Follow(route);
            game.OnServer(account => Change(account, compared));
            var (screen, open) = Look();
            tour.GoHome();
            tour.Follow(route);
            var (sameScreen, anew) = Look();
            tour.GoHome();
            // a list may have another order now
            if (screen != sameScreen)
                continue;
            compared++;
            if (!open.SetEquals(anew))
                stale.Add($"{screen} shows {string.Join(", ", open.Except(anew))} instead of {string.Join(", ", anew.Except(open))}");
        }
        Assert.True(stale.Count == 0, string.Join('\n', stale));
        Assert.InRange(compared, tour.routes.Count * 3 / 4, tour.routes.Count);

        (string screen, HashSet<string> texts) Look()
        {
            game.Wait(2);
            // banners change by themselves
            var banners = game.FindAll<PromotionWidget>().SelectMany(game.Read);
            return (tour.screen, [.. game.texts.Except(banners).Where(text => !time.IsMatch(text))]);
        }
    }

    [GeneratedRegex(@"\d+ ?[dhms]\b")]
    private static partial Regex time { get; }

    private static void Change(Account account, int number)
    {
        account.Get<Chips>().Set(7000 + 1111 * number);
        account.Get<Gems>().Set(70 + 11 * number);
        account.Get<Cues>().AddCuePoints(account.Get<Cues>().GetDroppable(CueRarity.Common, ClubIndex)[0], 1);
        account.Get<Deck>().SelectAssistant(_assistantKeys[number % 2]);
        if (account.Get<Assistants>().GetEnergy(_assistantKeys[number % 2]) > 0)
            account.Get<Assistants>().ConsumeAssistantEnergy(_assistantKeys[number % 2]);
        account.Get<PveEnergy>().Set(1 + number % 3);
    }

    private (Game game, Tour tour) Begin()
    {
        var game = Play(account => account.Get<AccountPresets>().SetAveragePlayer());
        var newcomer = new Newcomer(game);
        while (!newcomer.isInLobby)
            game.PressBack();
        var tour = new Tour(game);
        tour.Explore();
        return (game, tour);
    }
}
