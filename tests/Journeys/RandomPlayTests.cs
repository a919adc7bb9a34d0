using System.Numerics;
using Client.Ui.Cheats;
using Client.Ui.PlayerProfile;
using Common.Core.Pve.UI;
using Common.DataTypes;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using Xunit.Abstractions;

namespace Journeys;

/// <summary>The random player over the whole game. <c>tools/random-play</c> runs it for long.</summary>
public class RandomPlayTests(ITestOutputHelper output) : WholeGameJourney(typeof(Deliveries))
{
    private static readonly string[] _platforms = ["Linux", "Linux", "Linux", Device.Android, Device.Ios];

    private readonly Dictionary<string, string> _paid = [];

    /// <summary>
    /// Seed and minutes: each seed that ever found a fault in the game, which makes every kind of account.
    /// A seed plays otherwise once a screen changes, so each of those faults has a test of its own too.
    /// </summary>
    public static TheoryData<int, int> runs
    {
        get
        {
            if (Environment.GetEnvironmentVariable("RANDOM_PLAY")?.Split(' ') is not [var minutes, .. var seeds])
                return new() { { 50, 2 }, { 52, 2 }, { 96, 2 }, { 114, 2 }, { 147, 2 } };
            var asked = new TheoryData<int, int>();
            foreach (var seed in seeds)
                asked.Add(int.Parse(seed), int.Parse(minutes));
            return asked;
        }
    }

    /// <summary>Each dialog draws the screen behind it.</summary>
    protected internal override Vector2 screenSize => base.screenSize / 2;

    [Theory]
    [MemberData(nameof(runs))]
    public void NothingBreaksAndEveryPurchaseIsGrantedOnce(int seed, int minutes)
    {
        // seasons, events and offers go by the calendar
        clock.Jump(TimeSpan.FromHours(new Random(seed).Next(24 * 28)));
        var game = Start(seed);
        var player = new RandomPlayer(game, seed) { avoids = CheatsOrEndsTheAccount };

        player.PlayRoughly(TimeSpan.FromMinutes(minutes));

        player.GoToLobby(until: () => GetDelivered().Count >= _paid.Count);
        Assert.Equal(_paid.Values.Order(), GetDelivered().Order());
        output.WriteLine($"Seed {seed}: {player.visits.Count} menus, {game.player.statsModel.totalMatches} matches, {_paid.Count} purchases");
        output.WriteLine(string.Join(", ", player.visits.OrderByDescending(visit => visit.Value).Select(visit => $"{visit.Key} {visit.Value}")));
    }

    private static bool CheatsOrEndsTheAccount(SceneObject button) =>
        button.GetComponentInParent<BaseMenu>() is CheatsOverlayMenu or DevelopersMenu or PlayerProfileAnonymizationVerifyMenu;

    /// <summary>The seed chooses a first start, an average or a rich account, its level in the episodes, the age and the platform.</summary>
    private Game Start(int seed)
    {
        var (isNew, isRich, isChild) = (seed % 3 == 0, seed % 3 == 2, seed % 4 == 0);
        var game = Install(isNew ? null : CreateAccount(account =>
        {
            account.Get<Registration>().state = account.Get<Registration>().state with { age = isChild ? Age.Child : Age.Adult };
            if (isRich)
                account.Get<AccountPresets>().SetGodMod();
            else
                account.Get<AccountPresets>().SetAveragePlayer();
            var episodes = account.Get<Episodes>();
            episodes.PveSetEpisodesProgress($"{1 + seed * 7 % episodes.levelsLeft}");
        }));
        game.platformName = _platforms[seed % _platforms.Length];
        game.changeLayers = layers => layers with { store = new WatchedStore(layers.store!, _paid) };
        game.Start();
        if (!isNew)
            return game;
        game.ChooseAge(isAdult: !isChild);
        game.Click("Play");
        return game;
    }

    // a sign-in may lead to another account
    private List<string> GetDelivered() => server.Transact(() => server.accounts.all.SelectMany(account => account.Get<Deliveries>().state).ToList());
}
