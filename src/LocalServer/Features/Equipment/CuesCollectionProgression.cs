/*
 * Keeps a player's points on a road of stages and pays out each stage's reward once. AddPoints
 * only raises the total. Rewards are taken by two routes that meet in Collect: CollectRewards for
 * the stages the client names, and ApplyWatchedProgress for rank stages up to the points the
 * player has seen. Collect pays through Economy, and a rank good is applied by Grant here, which
 * raises rankIndex. A second, smaller feature holds the flag that the tutorial is finished.
 */
using Common.GameplayConfigs.Player.Cues;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.CuesCollectionProgression;
using Common.GameplayProtocols.Player.Goods;
using Tutorial = Common.GameplayProtocols.Player.CuesCollectionProgressionTutorial;

namespace LocalServer.Features;

public sealed record CollectionPointsAdded(int points);

/// <summary>The road that upgrades of cues move the player along, and the ranks on it.</summary>
public sealed class CuesCollectionProgression(CuesCollectionProgression.Config config, ConfigModel cues)
    : Feature<CuesCollectionProgression.State>, IServes<IServer>, IGrants<CuesCollectionRankGoodConfig>, IHears<ClubUnlocked>
{
    /// <summary>Level 1 lies before the first stage.</summary>
    public int level => 1 + config.stages.Count(stage => stage.points <= state.points);

    /// <summary>
    /// Grant takes rankIndex from the stage rewards, and Config.Check lets these name only 1 to
    /// ranks.Length - 1, so the lookup stays in range. A new player has 0, the first rank.
    /// </summary>
    public RankBonusSpecification rankBonus => config.ranks[state.rankIndex];

    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.cuesCollectionProgression = new()
    {
        points = state.points,
        lastWatchedPoints = state.lastWatchedPoints,
        rankIndex = state.rankIndex,
        collectedRewards = state.collected,
        stages = DescribeStages(),
        ranks = config.ranks,
        cueCollectionPoints = cues.collectionPoints.cuesCollectionPoints.ToDictionary(
            cue => cue.Key, cue => new CueCollectionPoints { collectionPoints = cue.Value.collectionPoints })
    };

    public void On(ClubUnlocked unlocked) => client.UpdateRewardsList(DescribeStages());

    public void AddPoints(int points)
    {
        // Reaching a stage pays nothing here; the points only make it ready for Collect. The event
        // comes last, so its hearers find the new total.
        state.points += points;
        client.AddPoints(points);
        Raise(new CollectionPointsAdded(points));
    }

    /// <summary>Never refuses, for the client would restart. Ranks are left out of the answer: the reveal can't show them.</summary>
    public IAppliedGood[] CollectRewards(HashSet<int>? stageIndexes) =>
        [.. Collect(index => stageIndexes?.Contains(index) == true, state.points).Where(good => good is not CuesCollectionRankAppliedGood)];

    /// <summary>A rank is won by seeing it reached.</summary>
    public IAppliedGood[] ApplyWatchedProgress(int watchedPoints)
    {
        // What was seen neither falls back nor passes what was earned: with 50 seen and 120
        // earned, 200 becomes 120 and 30 stays 50. Math.Clamp throws if the lower bound is above
        // the upper, so points must not drop below lastWatchedPoints.
        state.lastWatchedPoints = Math.Clamp(watchedPoints, state.lastWatchedPoints, state.points);
        var ranks = Collect(index => config.stages[index].reward is CuesCollectionRankGoodConfig, state.lastWatchedPoints);
        client.SetLastWatchedPoints(state.lastWatchedPoints);
        return ranks;
    }

    public IClientGood Describe(CuesCollectionRankGoodConfig good, int clubIndex) => new CuesCollectionRankClientGood { rankIndex = good.rankIndex };

    public IAppliedGood Grant(CuesCollectionRankGoodConfig good, int clubIndex)
    {
        // Max keeps a lower rank granted late from undoing a higher one. The client gets the rank
        // that results, while the returned good names the one granted.
        client.SetRank(state.rankIndex = Math.Max(state.rankIndex, good.rankIndex));
        return new CuesCollectionRankAppliedGood { rankIndex = good.rankIndex };
    }

    private IAppliedGood[] Collect(Func<int, bool> isAsked, int points)
    {
        // The range runs over the stages and not over the client's indexes, so an unknown index is
        // ignored. With stages at 10, 20 and 30, 20 points, stage 0 collected and 0, 1, 2 and 9
        // asked for, only 1 is ready.
        int[] ready = [.. Enumerable.Range(0, config.stages.Length).Where(index => isAsked(index) && config.stages[index].points <= points).Except(state.collected)];
        if (ready.Length == 0)
            return [];
        // Marked before the grant, so that nothing a reward sets off can collect the same stage
        // again.
        state.collected.UnionWith(ready);
        client.AddCollectedRewards([.. ready]);
        return Get<Economy>().Grant(ready.Select(index => config.stages[index].reward));
    }

    private ServerContext.Stage[] DescribeStages() =>
        Array.ConvertAll(config.stages, stage => new ServerContext.Stage { pointsToUnlock = stage.points, reward = Get<Economy>().Describe(stage.reward) });

    public sealed class State
    {
        public int points;
        public int lastWatchedPoints;
        public int rankIndex;
        /// <summary>
        /// Holds positions in config.stages, so inserting or reordering stages changes which ones
        /// count as paid.
        /// </summary>
        public HashSet<int> collected = [];
    }

    public sealed record Stage(int points, IGoodConfig reward);

    [ContentFile("Server/CuesCollection")]
    public sealed record Config(Stage[] stages, RankBonusSpecification[] ranks) : IChecked
    {
        public void Check(Content content)
        {
            Content.Require(stages.Length > 0 && Content.Rise(stages.Select(stage => stage.points)), "there are stages, and they rise");
            // The prepended 0 stands for the first rank, which no stage gives. With three ranks
            // the stages must name 1 and then 2, in that order.
            Content.Require(stages.Select(stage => stage.reward).OfType<CuesCollectionRankGoodConfig>().Select(rank => rank.rankIndex).Prepend(0)
                .SequenceEqual(Enumerable.Range(0, ranks.Length)), "each rank but the first has its stage");
        }
    }
}

/// <summary>The pages about the collection follow the first rank, once.</summary>
public sealed class CuesCollectionTutorial : Feature<Tutorial.ServerContext>, IServes<Tutorial.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.cuesCollectionProgressionTutorial = state;

    public void Watch()
    {
        state.isFinished = true;
        Push<Tutorial.IClient.IReceiver>().SetFinished();
    }
}
