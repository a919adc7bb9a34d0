using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Helpers;
using Common.Core.Pve.UI;
using Common.Core.Visualizers.Table;
using Common.Levels;

namespace Common.Core.Pve.Api;

public static class LevelContexts
{
    // the aiming line follows the ball with this id
    private const int CueBallId = 0;
    private const string CueBallView = "0";
    private const float TutorialDelay = 1;

    /// <summary>Fills in all that is the same for every player of the level.</summary>
    public static MatchContext WithLevel(this MatchContext context, Level level, CoreConfiguration config)
    {
        var table = TableAsset.CreateCloseable();
        context.levelKey = level.key;
        context.difficulty = level.difficulty;
        context.tableVisualizationPrefabPath = PveTable.Path;
        context.tableConfig = ConfigPhysicsHelpers.GetTableConfig(table);
        (context.dragAreaFullTablePolygon, context.dragAreaKitchenPolygon) = (table.dragAreaFullTablePolygon, table.dragAreaKitchenPolygon);
        context.cueBallResetPoint = table.resetPoint;
        context.ballsContext = new BallsContext(
            BilliardHelpers.BallRadius,
            new(CueBallId, level.cueBall, Level.CueBallKey),
            [.. level.balls.Select((ball, i) => new BallsContext.Ball(CueBallId + 1 + i, ball.place, ball.key, ball.freeze))],
            new Dictionary<string, string>(Level.ballKeys.ToDictionary(key => key)) { [Level.CueBallKey] = CueBallView },
            level.spawnBallPositions);
        context.pocketBuffsActivationConfig = level.pocketBuffsConfig;
        context.closeablePockets = level.closeablePocketsConfig;
        context.tutorials = [.. level.tutorials.Select(name => new MatchContext.Tutorial(TutorialCard.CreateOriginal(name), TutorialDelay))];
        foreach (var buff in level.infiniteSpendableBuffs)
            context.spendableBuffs[buff] = new MatchContext.InfiniteSpendableBuff();

        context.physicsConfig = ConfigPhysicsHelpers.GetPhysicsConfig(config.core.physicsConfig);
        context.controlSettings = new(config.core.maxDistanceToPocketForCallByClick, config.core.maxDistanceToBallForAimByClick);
        context.tableControlConfig = config.tableControlConfig;
        context.wheelControlAimAngleConfig = config.wheelControlAimAngleConfig;
        context.ballsDragConfig = config.core.ballDragConfig;
        context.ballsViewConfig = config.balls;
        return context;
    }
}
