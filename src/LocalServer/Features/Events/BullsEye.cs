/*
 * Runs a recurring target game in which a token buys an attempt and prizes wait until they are
 * collected. A start method takes the token and opens the attempt; ApplyAttemptResult closes it
 * and queues the prize of a hit ring; ConsumeRewards grants the queue. CatchUp opens the event and
 * rotates it, which tops up the free token. Deal picks the kind of table by whether a free token
 * is held, so tokens have to be settled before it runs.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using Common.GameplayProtocols.Player.BullsEye;
using Common.GameplayProtocols.Player.Goods;
using static Common.GameplayProtocols.Player.BullsEye.AvailableServerStateContext;

namespace LocalServer.Features;

public sealed record BullsEyeRewardsCollected(int count);

/// <summary>One shot at a target for a token. The client never asks whether a free table can be paid, so one stands only while a free token is held.</summary>
public sealed class BullsEye(BullsEye.Config config) : RecurringEvent<BullsEye.State>(config.unlockPoints), IServes<IServer>, IAllowsMissions
{
    private const int TablesCount = 5;
    private const int RingsCount = 5;
    private const int AttemptCost = 1;

    /// <summary>
    /// Kept outside State, so it isn't part of the player's data. While it is set, a due rotation
    /// waits for a later CatchUp, so the table doesn't change under a player at play.
    /// </summary>
    private bool _isSessionInProcess;

    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private bool hasFreeToken => Get<BullsEyeFreeTokens>().amount >= AttemptCost;
    private Table table => state.table ?? throw new Wire.RequestRefusedException("The bull's-eye is locked");

    public override void CatchUp()
    {
        if (state.table == null && isOpen)
        {
            // Rotate has to come first, for Describe reads the table that it deals.
            Rotate();
            client.SetAvailable(Describe());
        }
        else if (state.table != null && GetEnd(state.nextRotationUtc, day) <= now && !_isSessionInProcess)
        {
            Rotate();
            client.ChangeNextRotationUtc(state.nextRotationUtc);
            PushTable();
        }
    }

    /// <summary>A shot that was left is missed. One that died with the server can be taken again.</summary>
    public override void OnLogin()
    {
        // Calling off gives the token back and closes the attempt, so the miss below then finds
        // nothing to do.
        if (state.isAttemptOpen && Get<Sessions>().isAfterBreakdown)
            CallOffAttempt();
        MissOpenAttempt();
    }

    public override void Fill(Snapshot snapshot) =>
        snapshot.bullsEye = new() { serverStateContext = state.table != null ? Describe() : new UnavailableServerStateContext { unlockRating = unlockPoints } };

    /// <summary>
    /// Without this a connection lost in mid-session would go on holding back the rotation.
    /// </summary>
    public override void OnDisconnected() => _isSessionInProcess = false;

    public bool Allows(Wire.Missions.ServerContext.BaseClientMission mission) => isOpen && mission is Wire.Missions.ServerContext.CollectBullsEyeRewardClientMission;

    public void SetSessionInProcess(bool inProcess)
    {
        MissOpenAttempt();
        _isSessionInProcess = inProcess;
    }

    public void StartFreeAttempt() => StartAttempt(isFree: true, new BullsEyeFreeTokensGoodConfig(AttemptCost));

    public void StartPaidAttempt() => StartAttempt(isFree: false, new BullsEyePaidTokensGoodConfig(AttemptCost));

    public void ApplyAttemptResult(BaseAttemptResult attemptResult)
    {
        Require(state.isAttemptOpen, "No attempt has been started");
        state.isAttemptOpen = false;
        if (attemptResult is SuccessAttemptResult { knockedOutIndex: var ring })
        {
            // The range is tested before Add, which returns false for a ring already won, so a
            // ring pays once per table.
            Require(ring is >= 0 and < RingsCount && table.wonRings.Add(ring), "That ring isn't on the table");
            // The prize keeps the table's club, so a club unlocked before it is collected doesn't
            // change it.
            state.uncollected.Add(new(config.GetRewards(table.isFree)[ring], table.isFree, table.clubIndex));
        }

        // A free table lasts for one shot, hit or miss. A paid one stays with its won rings until
        // it is reset or rotated away.
        if (table.isFree)
            Deal();
        PushTable();
    }

    public IAppliedGood[] ConsumeRewards()
    {
        Require(state.uncollected.Count > 0, "No reward waits");
        var prizes = state.uncollected;
        // The queue is emptied before anything is granted, so the pushed table no longer lists
        // these prizes and they can't be collected twice.
        state.uncollected = [];
        PushTable();
        Raise(new BullsEyeRewardsCollected(prizes.Count));
        return [.. prizes.Select(prize => Get<Economy>().Grant(prize.good, prize.clubIndex))];
    }

    public IAppliedGood[] ConsumeDeferredRewards() => ConsumeRewards();

    public void ResetTable()
    {
        Require(!state.isAttemptOpen, "The attempt goes on");
        // Asking too early is ignored, not refused: an unfinished paid table can be left only for
        // a free one, when a free token is held.
        if (table.wonRings.Count < RingsCount && !hasFreeToken)
            return;
        Deal();
        PushTable();
    }

    public IAppliedGood ApplyBoughtPaidToken()
    {
        Get<Economy>().Charge(new IapPriceConfig(config.tokensIapKey));
        return Get<Economy>().Grant(new BullsEyePaidTokensGoodConfig(config.tokensForPurchase));
    }

    private void StartAttempt<TToken>(bool isFree, TToken token) where TToken : IGoodConfig
    {
        Require(table.isFree == isFree && table.wonRings.Count < RingsCount, "That isn't the table that stands");
        // Taken before the attempt is opened, so if Take throws, no attempt stands open.
        Get<Economy>().Take(token);
        (state.isAttemptOpen, state.isAttemptFree) = (true, isFree);
    }

    private void CallOffAttempt()
    {
        state.isAttemptOpen = false;
        // The free token is set back to one, whereas a paid token is added to those the player
        // holds.
        if (state.isAttemptFree)
            Get<BullsEyeFreeTokens>().Set(AttemptCost);
        else
            Get<Economy>().Grant(new BullsEyePaidTokensGoodConfig(AttemptCost));
    }

    private void MissOpenAttempt()
    {
        if (state.isAttemptOpen)
            ApplyAttemptResult(new FailedAttemptResult());
    }

    private void Rotate()
    {
        state.nextRotationUtc = midnight;
        // Free tokens don't pile up: an unused one is kept, and no second is added.
        if (!hasFreeToken)
            Get<BullsEyeFreeTokens>().Set(AttemptCost);
        // A paid table with one to four rings won survives the rotation, so that progress isn't
        // lost. No table, a free one, an untouched one or a full one is dealt anew.
        if (state.table is not { isFree: false, wonRings.Count: > 0 and < RingsCount })
            Deal();
    }

    /// <summary>
    /// The first table has index 0, since adding to a missing index gives null. After 4 comes 5 % 5
    /// = 0 again.
    /// </summary>
    private void Deal() => state.table = new((state.table?.index + 1 ?? 0) % TablesCount, hasFreeToken, Get<Clubs>().maxUnlockedClubIndex);

    private void PushTable() => client.ChangeTableProgress(DescribeTable());

    private AvailableServerStateContext Describe() => new()
    {
        unlockRating = unlockPoints,
        nextRotationUtc = state.nextRotationUtc,
        freeTokensAttemptCost = AttemptCost,
        paidTokensAttemptCost = AttemptCost,
        tableProgress = DescribeTable(),
        paidTokensPrice = new() { iapKey = config.tokensIapKey },
        buyTokensAmount = config.tokensForPurchase
    };

    private TableProgress DescribeTable()
    {
        var goods = Get<Economy>().Describe(config.GetRewards(table.isFree), table.clubIndex);
        return new()
        {
            tableIndex = table.index,
            rewards = table.isFree
                ? new FreeRewards { rewardGoods = goods }
                : new PaidRewards { rewardGoods = goods, collected = [.. Enumerable.Range(0, RingsCount).Select(table.wonRings.Contains)] },
            uncollectedRewards =
                [.. state.uncollected.Select(prize => new UncollectedReward { rewardGood = Get<Economy>().Describe(prize.good, prize.clubIndex), isFree = prize.isFree })]
        };
    }

    public sealed record Table(int index, bool isFree, int clubIndex)
    {
        public HashSet<int> wonRings = [];
    }

    public sealed record Prize(IGoodConfig good, bool isFree, int clubIndex);

    public sealed class State
    {
        /// <summary>None until the event has opened.</summary>
        public Table? table;

        public DateTime nextRotationUtc;
        public bool isAttemptOpen;
        public bool isAttemptFree;
        public List<Prize> uncollected = [];
    }

    /// <param name="freeRewards">The outermost ring first.</param>
    [ContentFile("Server/Events/BullsEye")]
    public sealed record Config(int unlockPoints, string tokensIapKey, int tokensForPurchase, IGoodConfig[] freeRewards, IGoodConfig[] paidRewards) : IChecked
    {
        public IGoodConfig[] GetRewards(bool isFree) => isFree ? freeRewards : paidRewards;

        public void Check(Content content)
        {
            Content.Require(unlockPoints > 0 && content.Get<GeneralProgressRewards.Config>().milestones.All(milestone => milestone.points != unlockPoints),
                "the event has its points to itself, or the trophy road leaves it out");
            content.Get<Products>().Require([tokensIapKey]);
            // Rings index straight into these arrays, so a shorter one would fail when an outer
            // index is hit.
            Content.Require(freeRewards.Length == RingsCount && paidRewards.Length == RingsCount, "each ring has one reward");
        }
    }
}
