using Client.Scenarios.Matchmaking.CoreContext;
using Common.Core.Components.DataTypes;
using Common.Core.Pve.Api;
using Common.DataTypes.Pve;
using Quelnum;
using ProgressState = Common.GameplayProtocols.Player.Pve.Events.PitfallEvent.ServerContext.ProgressState;
using ServerContext = Common.GameplayProtocols.Player.Pve.EpisodeMatch.MatchServerContext;

namespace Client.Scenarios.Pve.CoreContext;

/// <summary>Joins what the server says of a match with the level's file and the player's settings.</summary>
public sealed class MatchContextFactory(ServerContext server, ScenariosContext scenarios)
{
    public MatchContext Get()
    {
        var (views, preferences) = (scenarios.configuration, scenarios.player.clientPrefsModel);
        return new MatchContext
        {
            matchId = server.matchId,
            initialAttemptsCount = server.episodeLevelContext.attempts,
            winStreakBonusHits = server.winStreakBonusHits,
            goals = [.. server.episodeLevelContext.goals.Select(ConvertGoal)],
            cue = new(
                scenarios.CreateMatchCue<CueContext>(server.cue.key, server.cue.levelIndex),
                Convert(server.cue.chargedParameters), Convert(server.cue.dischargedParameters)),
            cueCharge = server.cueCharge.chargeInfo is not { } charge ? null : new()
            {
                currentValue = charge.currentValue,
                maxValue = charge.maxValue,
                softCurrencyPriceAmount = charge.softCurrencyPriceAmount,
                autoChargeEnabled = charge.autoChargeEnabled,
            },
            currency = new(server.softCurrency.amount, server.hardCurrency.amount, new() { softPrices = server.currencyExchange.softPrices }),
            predefinedPocketBuffs = [.. server.boosters.Select(ConvertInitialBuff)],
            spendableBuffs = server.spendableBuffs.ToDictionary(buff => Enum.Parse<BuffType>($"{buff.Key}"), buff => ConvertSpendableBuff(buff.Value)),
            matchMetricsPointsCost = server.matchMetricsPointsCost is not { streakPointsCost: var streak } points ? null
                : new(points.unspentAttemptPointsCost, points.hitCombosPointsCost,
                    new(streak.basePoints, streak.baseCoefficientA, streak.coefficientB, streak.denominatorC)),
            matchMetricsHardCurrencyCost = new(
                server.matchMetricsHardCurrencyCost.matchWinHardCurrencyCost, server.matchMetricsHardCurrencyCost.unspentAttemptHardCurrencyCost),
            isInRace = scenarios.player.pvePitfallEventModel.state is ProgressState,
            buyAttemptsConfig = new(server.attemptsBuyer.price.amount, server.attemptsBuyer.attemptsAmount),
            isAimWheelAvailable = preferences.aimWheelAvailable,
            leftHanded = preferences.isLeftHanded,
            tableControlSensitivityKey = preferences.tableControlSensitivityKey,
            availableTableControlSensitivityKeys = preferences.availableTableControlSensitivityKeys,
            isDeveloperMode = scenarios.player.cheatsModel.areAllowed,
            buffsViewConfig = views.pveBuffsViewConfig,
            likeAchievementsViewConfig = views.pveLikesViewConfig,
            matchGoalsViewConfig = views.pveMatchGoalsViewConfig,
            episodeViewConfig = new(views.pveEpisodesConfig.GetViewByEpisodeKey(server.episodeKey).character),
        }.WithLevel(views.pveLevels.Get(server.episodeLevelContext.key), scenarios.coreConfiguration);
    }

    private static MatchContext.BaseGoal ConvertGoal(ServerContext.EpisodeLevelContext.BaseGoal goal) => goal switch
    {
        ServerContext.EpisodeLevelContext.PotXBallsGoal => new MatchContext.PotXBallsGoal(goal.targetCount),
        ServerContext.EpisodeLevelContext.PotXTypedBallsGoal typed => new MatchContext.PotXTypedBallsGoal(goal.targetCount, typed.ballTargetKey),
        _ => throw new ArgumentOutOfRangeException(nameof(goal), goal, null),
    };

    private static MatchContext.PocketBuff ConvertInitialBuff(PveMetaBoosterType booster) => new(booster switch
    {
        PveMetaBoosterType.ExtraHits => BuffType.AddAttempt,
        PveMetaBoosterType.BallRemoval => BuffType.RemoveTargetBall,
        PveMetaBoosterType.ExtraAccuracy => BuffType.LongPredict,
        _ => throw new ArgumentOutOfRangeException(nameof(booster), booster, null),
    });

    private static MatchContext.BaseSpendableBuff ConvertSpendableBuff(ServerContext.BaseSpendableBuff buff) => buff switch
    {
        ServerContext.LockedSpendableBuff => new MatchContext.LockedSpendableBuff(),
        ServerContext.RegularSpendableBuff owned => new MatchContext.RegularSpendableBuff(owned.currentAmount, new(owned.buyer.price.amount, owned.buyer.amount)),
        _ => throw new ArgumentOutOfRangeException(nameof(buff), buff, null),
    };

    private static MatchContext.Cue.Parameters Convert(ServerContext.Cue.Parameters cue) => new(
        new(quelnum.FromRaw(cue.physics.rawForce), quelnum.FromRaw(cue.physics.force), quelnum.FromRaw(cue.physics.spin)),
        new(quelnum.FromRaw(cue.predict.accuracy), quelnum.FromRaw(cue.predict.bounce),
            quelnum.FromRaw(cue.predict.accuracyPredictCoefficient), quelnum.FromRaw(cue.predict.bouncePredictCoefficient)));
}
