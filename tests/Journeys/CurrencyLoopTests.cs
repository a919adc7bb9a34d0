using Common.GameplayConfigs.Player.Prices;

namespace Journeys;

/// <summary>Whatever can be bought again and again brings back less than it costs, even for the player to whom it pays most.</summary>
public class CurrencyLoopTests : WholeGameJourney
{
    private const int Times = 40;

    [Fact]
    public void NoBoxPaysForItself()
    {
        var account = CreateBestPaidAccount();
        Assert.All(server.content.Get<LootBoxesBuyer.Config>().sales.Index(), sale => server.Transact(() =>
        {
            account.Get<Gems>().Set(Times * sale.Item.gems);
            var before = GetWealth(account);
            for (var bought = 0; bought < Times; bought++)
                account.Get<LootBoxesBuyer>().Buy(sale.Index);
            Assert.True(GetWealth(account) < before, $"{sale.Item.lootBoxKey} turns {before:0} chips' worth into {GetWealth(account):0}");
        }));
    }

    [Fact]
    public void NoCardOnSaleIsWorthMoreAsCompensation()
    {
        var account = CreateAccount();
        var chipsPerGem = server.Transact(() => GetChipsPerGem(account));
        Assert.All(
            server.content.Get<DirectCueCardBuyer.Config>().slots,
            slot => Assert.True(slot.cards * server.content.Get<Compensations>().card[slot.rarity] < slot.gems * chipsPerGem));
    }

    [Fact]
    public void LackingChipsAreNeverCheaperThanTheBestPack()
    {
        var account = CreateAccount();
        Assert.All([1, 99, 101, 999, 1001, 4200, 29_999, 30_001, 1_000_000], (long lack) => server.Transact(() =>
        {
            account.Get<Chips>().Set(0);
            account.Get<Gems>().Set(100_000);
            var before = GetWealth(account);
            account.Get<Economy>().Charge(new SoftCurrencyPriceConfig(lack));
            Assert.True(before - GetWealth(account) >= lack);
        }));
    }

    [Fact]
    public void NoSeasonPaysForItsStages()
    {
        var (account, config) = (CreateBestPaidAccount(), server.content.Get<SeasonsConfig>());
        server.Transact(() =>
        {
            var (seasons, before) = (account.Get<Seasons>(), GetWealth(account));
            var key = config.GetKey(seasons.state.run!.occurrence);
            while (seasons.state.run.tokens < config.lastStageTokens)
                seasons.UnlockNextStage(key);
            foreach (var stage in Enumerable.Range(0, config.stages.Length))
                seasons.CollectBasicReward(key, stage);
            Assert.True(GetWealth(account) < before);
        });
    }

    [Fact]
    public void NoClubPaysForLosing()
    {
        var account = CreateBestPaidAccount();
        Assert.All(Enumerable.Range(0, server.content.Get<Clubs.Config>().clubs.Length), clubIndex => server.Transact(() =>
        {
            var before = GetWealth(account);
            for (var lost = 0; lost < Times; lost++)
            {
                account.Get<ClubMatches>().Enter(clubIndex);
                account.Get<ClubMatches>().Settle(clubIndex, new(isWon: false));
            }
            Assert.True(GetWealth(account) < before);
        }));
    }

    /// <summary>The last club's and the top league's boxes hold most, and with every cue complete all cards turn into chips.</summary>
    private Account CreateBestPaidAccount() => CreateAccount(account =>
    {
        account.Get<AccountPresets>().SetGodMod();
        account.Get<Leagues>().state.leagueIndex = server.content.Get<LeaguesConfig>().topIndex;
        account.CatchUp();
    });

    private static double GetWealth(Account account) => account.Get<Chips>().amount + account.Get<Gems>().amount * GetChipsPerGem(account);

    private static double GetChipsPerGem(Account account) =>
        account.Get<SoftCurrencyBuyerHardSlots>().softPrices.Max(pack => (double)pack.softAmount / pack.hardAmount);
}
