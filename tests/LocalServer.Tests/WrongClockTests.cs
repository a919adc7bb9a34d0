/*
 * Checks that state saved under a clock running 400 days ahead leaves no far-off date in what a
 * player receives once the clock is right again. The test lets one account start timers, unlocks
 * and purchases in the false future, restarts the server, turns the clock back and logs in. It
 * then looks for dates in the snapshot of that login.
 */
using System.Text.Json;
using System.Text.RegularExpressions;
using Common.GameplayConfigs.Player.Goods;

namespace LocalServer.Tests;

public sealed partial class WrongClockTests : IDisposable
{
    /// <summary>The starts of the coming seasons are announced so far ahead.</summary>
    private static readonly TimeSpan _farthest = TimeSpan.FromDays(100);

    private readonly TestServer _test = new();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void NothingHangsOnADateThatNeverWas()
    {
        var player = _test.Join();
        player.OnServer(account => account.Get<AccountPresets>().SetGodMod());
        _test.Jump(TimeSpan.FromDays(400));
        player.LogIn();
        player.OnServer(account =>
        {
            account.Get<Economy>().Grant(new PveEnergyFreePeriodGoodConfig(TimeSpan.FromHours(1)));
            account.Get<SlotLootBoxes>().AddSlotLootBox("bronze", 0);
            account.Get<SlotLootBoxes>().StartUnlockingLootBox(0);
            account.Get<SoftCurrencyBuyerAdSlots>().StartCooldown(0);
            account.Get<StarterPack>().SetWatched();
            account.Get<IapCurrency>().state.keys.Add("brawl_pass");
            account.Get<VipBrawl>().ApplyPurchase();
            account.Get<SpinWheel>().SpinBasicWheelForFree();
            account.Get<DailyCheckIn>().CollectMajorReward(0);
        });

        _test.Restart();
        _test.clock.Jump(TimeSpan.FromDays(-400));
        var snapshot = player.LogIn();

        // The snapshot is searched as JSON text, so a date counts however deeply it is nested. A
        // match keeps its quotes, which makes it a JSON string that can be deserialized.
        var dates = DateInJson().Matches(JsonSerializer.Serialize(snapshot, Json.stored)).Select(found => JsonSerializer.Deserialize<DateTime>(found.Value));
        Assert.All(dates, date => Assert.True(date < _test.server.calendar.now + _farthest, $"{date}"));
    }

    [GeneratedRegex("\"\\d{4}-\\d\\d-\\d\\dT[^\"]+\"")]
    private static partial Regex DateInJson();
}
