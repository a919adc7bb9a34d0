/*
 * Checks how cues are gained, upgraded, recharged and collected by rank, and how emoji slots are
 * filled, with one player joined to a test server. OnServer calls reach the account's services
 * directly, while Ask goes through the player's protocol; a refusal surfaces as
 * RequestRefusedException. Results are read from the returned goods, the pushes or a new login.
 * TakePushes also empties the queue, so a test may call it first to drop what its preparation
 * caused.
 */
using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.CuesCharge;
using Common.GameplayProtocols.Player.Goods;

namespace LocalServer.Tests.Features;

public sealed class CueTests : IDisposable
{
    private const string Harbour = "HarbourCue";

    private readonly TestServer _test = new();
    private readonly TestPlayer _player;

    public CueTests() => _player = _test.Join();

    public void Dispose() => _test.Dispose();

    [Fact]
    public void ANewCueIsOwnedOnlyWhenItsChargeAndLevelAreKnown()
    {
        Assert.True(Give(Harbour, 3).isNew);
        // Charge and level 0 must be pushed before the cue is added as owned, and the points come
        // last. The comparison is by sequence, so a reordered push fails it.
        Assert.Equal(
        [
            "CuesCharge.UnlockCueCharge(HarbourCue, _)", "CuesProgression.CueUnlocked(HarbourCue, 0)", "CuesCollection.AddOwnedCue(HarbourCue)",
            "CuesProgression.CuePointsAdded(HarbourCue, 3)"
        ], _player.TakePushes());
    }

    [Fact]
    public void CardsBeyondTheTopLevelBecomeChips()
    {
        Give(Harbour, 177);
        Upgrade();
        // The upgrade took 4 of the 177 cards, leaving 173. Of the 5 new cards 2 fit under the
        // limit of 175; the other 3 become 60 chips, 20 for each.
        var applied = Give(Harbour, 5);
        var chips = Assert.IsType<SoftCurrencyAppliedGood>(applied.compensation!.appliedGood);
        Assert.Equal((173, 175, false, 60), (applied.previousCount, applied.newCount, applied.isNew, chips.newAmount - chips.previousAmount));
    }

    [Fact]
    public void AnUpgradeWithoutEnoughCardsCostsNothing()
    {
        Give(Harbour, 11);
        Upgrade();
        Assert.Throws<Wire.RequestRefusedException>(Upgrade);

        var snapshot = _player.LogIn();
        var cue = snapshot.cuesProgression.cues[Harbour];
        // The first upgrade took 4 of 11 cards and 100 of the 2000 chips a new player holds. The
        // refused second one must leave those numbers as they were.
        Assert.Equal((1, 7, 1900, 5), (cue.levelIndex, cue.points, snapshot.softCurrency.amount, snapshot.cuesCollectionProgression.points));
    }

    [Theory]
    [InlineData(CueRarity.Epic, 0, CueRarity.Common)]
    [InlineData(CueRarity.Epic, 2, CueRarity.Rare)]
    [InlineData(CueRarity.Epic, 3, CueRarity.Epic)]
    public void ARandomCueIsOfTheRarityThatWasPromised(CueRarity asked, int clubIndex, CueRarity expected)
    {
        var good = new RandomCueGoodConfig(asked, 1);
        // Describe and Grant get the same config and club and must agree on the rarity: an epic
        // cue asked for in club 0 is both promised and granted as common.
        var promised = (RandomCuesClientGood)_player.OnServer(account => account.Get<Economy>().Describe(good, clubIndex));
        var granted = (CueAppliedGood)_player.OnServer(account => account.Get<Economy>().Grant(good, clubIndex));

        var cue = _player.snapshot.cuesCollection.allCues[granted.cueKey];
        Assert.Equal((expected, expected), (promised.rarity, cue.rarity));
        Assert.InRange(Assert.IsType<ClubDropCondition>(cue.dropCondition).clubIndex, 0, clubIndex);
    }

    [Fact]
    public void AChargeUpFillsAUsedCueForTheWholePrice()
    {
        Give("EmberCue", 1);
        // EmberCue has not been used yet, so there is nothing to fill; after TryUse the same
        // request is accepted.
        Assert.Throws<Wire.RequestRefusedException>(() => ChargeUp("EmberCue"));
        Assert.Throws<Wire.RequestRefusedException>(() => ChargeUp("HouseCue"));
        _player.OnServer(account => account.Get<CueCharges>().TryUse("EmberCue"));
        _player.TakePushes();

        ChargeUp("EmberCue");
        Assert.Equal(["SoftCurrency.Change(-30)", "CuesCharge.ChangeChargeValue(EmberCue, 1)"], _player.TakePushes());

        void ChargeUp(string cueKey) => _player.Ask<IServer.ISender>(server => server.ChargeUp(cueKey, RechargePlaces.Equipment));
    }

    [Fact]
    public void WatchingCollectsTheRanksReachedAndClaimingTheRestOnce()
    {
        _player.OnServer(account => account.Get<CuesCollectionProgression>().AddPoints(60));
        // The request claims 9999 points while the account holds 60, so the watched points must
        // stop at 60, as the login below confirms.
        var ranks = _player.Ask<Wire.CuesCollectionProgression.IServer.ISender, IAppliedGood[]>(server => server.ApplyWatchedProgress(9999));
        Assert.Equal(1, Assert.IsType<CuesCollectionRankAppliedGood>(Assert.Single(ranks)).rankIndex);
        Assert.Equal(5.2f, _player.OnServer(account => account.Get<Cues>().GetParameters("HouseCue")).force);

        // Six indexes are sent, -1 and 99 among them, and two of them pay. Repeating the request
        // gives an empty array, not a refusal.
        Assert.Equal(2, Collect().Length);
        Assert.Empty(Collect());
        Assert.Equal(60, _player.LogIn().cuesCollectionProgression.lastWatchedPoints);

        IAppliedGood[] Collect() => _player.Ask<Wire.CuesCollectionProgression.IServer.ISender, IAppliedGood[]>(server => server.CollectRewards([-1, 0, 1, 2, 3, 99]));
    }

    [Theory]
    [InlineData(1, "sad", true)]
    [InlineData(1, "smile", false)]
    [InlineData(1, "cool", false)]
    [InlineData(1, "PhraseThanks", false)]
    [InlineData(4, "sad", false)]
    public void ASlotTakesAnOwnedEmojiThatIsInNoOther(int slotIndex, string key, bool isTaken)
    {
        // Slots run from 0 to 3, so 4 lies outside them, and smile is refused because slot 0
        // already holds it. The login afterwards shows whether slot 1 really changed.
        var refusal = Record.Exception(() => _player.Ask<Wire.ReactionsDeck.IServer.ISender>(server => server.SelectEmoji(slotIndex, key)));
        Assert.Equal(isTaken, refusal is not Wire.RequestRefusedException);
        Assert.Equal(["smile", isTaken ? key : "laugh", "wink", "wow"], _player.LogIn().reactionsDeck.emojiSlots);
    }

    private CueAppliedGood Give(string cueKey, int cards) => (CueAppliedGood)_player.OnServer(account => account.Get<Economy>().Grant(new CueGoodConfig(cueKey, cards)));

    private void Upgrade() => _player.Ask<Wire.CuesUpgrade.IServer.ISender>(server => server.UpgradeCue(Harbour));
}
