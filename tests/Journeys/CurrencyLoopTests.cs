using Common.GameplayConfigs.Player.Prices;

namespace Journeys;

/// <summary>Whatever can be bought again and again brings back less than it costs, even for the player to whom it pays most.</summary>
public class CurrencyLoopTests : WholeGameJourney
{
    private const int Purchases = 40;

    private double bestChipsPerGem => server.content.Get<ChipPacks.Config>().packs.Max(pack => (double)pack.chips / pack.gems);

    [Fact]
    public void NoBoxPaysForItself()
    {
        // the last club's and the top league's boxes hold most, and with every cue complete all cards turn into chips
        var account = CreateAccount(account =>
        {
            account.Get<AccountPresets>().SetGodMod();
            account.Get<Leagues>().state.leagueIndex = server.content.Get<LeaguesConfig>().topIndex;
        });

        Assert.All(server.content.Get<LootBoxSales.Config>().sales.Index(), sale => server.Transact(() =>
        {
            account.Get<Gems>().Set(Purchases * sale.Item.gems);
            var before = GetWealth(account);
            for (var bought = 0; bought < Purchases; bought++)
                account.Get<LootBoxSales>().Buy(sale.Index);
            Assert.True(GetWealth(account) < before, $"{sale.Item.lootBoxKey} turns {before:0} chips' worth into {GetWealth(account):0}");
        }));
    }

    [Fact]
    public void NoCardOnSaleIsWorthMoreAsCompensation() => Assert.All(
        server.content.Get<CueCardSale.Config>().slots,
        slot => Assert.True(slot.cards * server.content.Get<Compensations>().card[slot.rarity] < slot.gems * bestChipsPerGem));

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

    private double GetWealth(Account account) => account.Get<Chips>().amount + account.Get<Gems>().amount * bestChipsPerGem;
}
