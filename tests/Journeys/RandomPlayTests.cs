using Client.Ui.Cheats;
using Client.Ui.PlayerProfile;
using Orvex;
using Xunit.Abstractions;

namespace Journeys;

/// <summary>The random player over the whole game. <c>tools/random-play</c> runs it for long.</summary>
public class RandomPlayTests(ITestOutputHelper output) : WholeGameJourney(typeof(Deliveries))
{
    /// <summary>Calendars that are sent only at the login, and what the client remembers for one session.</summary>
    private static readonly string[] _renewedAtLogin =
    [
        "offersToShowModel", "timeOffersModel.activeOffers", "vipBrawlFacadeModel.eventStartUtcs", "seasonCoreModel.seasonStartUtcs",
        "newestLeaguesModel.previousPlaceNumber"
    ];

    private readonly Dictionary<string, string> _paid = [];

    /// <summary>Seed and minutes. One of each kind of account, and each that ever found a fault in the game.</summary>
    public static TheoryData<int, int> runs => Environment.GetEnvironmentVariable("RANDOM_PLAY")?.Split(' ') is [var seed, var minutes]
        ? new() { { int.Parse(seed), int.Parse(minutes) } }
        : new() { { 1, 2 }, { 2, 2 }, { 3, 2 } };

    [Theory]
    [MemberData(nameof(runs))]
    public void NothingBreaksAndEveryPurchaseIsGrantedOnce(int seed, int minutes)
    {
        // seasons, events and offers go by the calendar
        clock.Jump(TimeSpan.FromHours(new Random(seed).Next(24 * 28)));
        var game = Install(CreateAccount((seed % 3) switch
        {
            1 => account => account.Get<AccountPresets>().SetAveragePlayer(),
            2 => account => account.Get<AccountPresets>().SetGodMod(),
            _ => null
        }));
        game.changeLayers = layers => layers with { store = new WatchedStore(layers.store!, _paid) };
        var player = new RandomPlayer(game.Start(), seed) { avoids = EndsTheAccount, ignores = _renewedAtLogin };

        player.PlayRoughly(TimeSpan.FromMinutes(minutes));

        player.GoToLobby(until: () => GetDelivered().Count >= _paid.Count);
        Assert.Equal(_paid.Values.Order(), GetDelivered().Order());
        output.WriteLine($"Purchases: {_paid.Count}");

        List<string> GetDelivered() => server.Transact(() => game.account.Get<Deliveries>().state);
    }

    private static bool EndsTheAccount(SceneObject button) =>
        button.GetComponentInParent<CheatsOverlayMenu>() != null || button.GetComponentInParent<PlayerProfileAnonymizationVerifyMenu>() != null;
}
