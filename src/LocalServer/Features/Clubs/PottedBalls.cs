/*
 * Counts balls potted in settled club matches towards a loot box, then pauses and starts again.
 * The state is either counting, with a count, or pausing, with a refresh time, or empty when the
 * player has no box. Changes go through MoveTo, which replaces the state and pushes the matching
 * context, while Describe derives that context for both pushes and snapshots. CatchUp starts the
 * count, first for a new player and again after each pause.
 */
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.PottedBallsReward;
using static Common.GameplayProtocols.Player.PottedBallsReward.ServerContext;

namespace LocalServer.Features;

/// <summary>A box for potting so many balls, which returns after a pause.</summary>
public sealed class PottedBalls(PottedBalls.Config config)
    : Feature<PottedBalls.State>, IServes<IServer>, IHears<ClubMatchSettled>, IHears<ClubUnlocked>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();
    private LootBoxGoodConfig box => new(config.lootBoxKey);
    private LootBoxClientGood promise => (LootBoxClientGood)Get<Economy>().Describe(box);

    public override void Fill(Snapshot snapshot) => snapshot.pottedBallsReward = new() { stateContext = Describe() };

    public override void CatchUp()
    {
        // The two conditions stand apart: isOpen only decides whether an empty state gets a box,
        // while a pause that is over restarts the count either way.
        if (GetEnd(state.refreshUtc, config.pause) <= now || config.isOpen && state is { count: null, refreshUtc: null })
            MoveTo(new(count: 0));
    }

    public void On(ClubMatchSettled settled) => Add(settled.settlement.report.pottedBalls);

    public void On(ClubUnlocked unlocked)
    {
        // The promise is described anew for the opened club; a player without a box gets no push.
        if (Describe() is GoodStateContext good)
            client.SetNewReward(good.lootBoxGood);
    }

    public void Add(int balls)
    {
        // During a pause the count is null and the comparison false, so those balls don't count. A
        // full box takes no more either. With 10 required, 8 balls plus 50 gives 18, which
        // Describe shows as ready.
        if (balls > 0 && state.count < config.requiredBalls)
            MoveTo(new(state.count + Math.Min(balls, config.requiredBalls)));
    }

    public IAppliedGood ApplyConsumedGoods()
    {
        // A null count fails too, so nothing can be claimed during the pause.
        Require(state.count >= config.requiredBalls, "The box isn't earned yet");
        // Granted before the move, so a grant that throws leaves the box claimable.
        var applied = Get<Economy>().Grant(box);
        MoveTo(new(refreshUtc: now + config.pause));
        return applied;
    }

    protected override State Create() => new();

    private BaseStateContext Describe() => state switch
    {
        { refreshUtc: { } refresh } => new WaitUntilRefreshContext { lootBoxGood = promise, refreshTimeUtc = refresh },
        { count: { } count } when count < config.requiredBalls =>
            new CollectingPottedBallsStateContext { lootBoxGood = promise, pottedBallsCount = count, requiredBallsCount = config.requiredBalls },
        { count: not null } => new ConsumeAvailableStateContext { lootBoxGood = promise },
        _ => new UnavailableStateContext()
    };

    private void MoveTo(State next)
    {
        // Describe reads the state, so it has to be replaced first.
        state = next;
        switch (Describe())
        {
            case CollectingPottedBallsStateContext collecting:
                client.SetCollectingPottedBalls(collecting);
                break;
            case ConsumeAvailableStateContext available:
                client.SetConsumeAvailable(available);
                break;
            case WaitUntilRefreshContext waiting:
                client.SetWaitUntilRefresh(waiting);
                break;
        }
    }

    /// <summary>With neither, there is no box for this player.</summary>
    public sealed record State(int? count = null, DateTime? refreshUtc = null);

    [ContentFile("Server/PottedBalls")]
    public sealed record Config(bool isOpen, string lootBoxKey, int requiredBalls, TimeSpan pause) : IChecked
    {
        /// <summary>
        /// With zero balls required a fresh count would already be a finished box.
        /// </summary>
        public void Check(Content content) => Content.Require(requiredBalls > 0 && content.Get<LootBoxes.Config>().boxes.ContainsKey(lootBoxKey));
    }
}
