using Billiard.Physics;
using Common.Core.Pve.Api;
using Common.Levels;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Common.Core.Pve.Rules;

/// <summary>Changes the pockets between two attempts, by a chance that grows while nothing happens.</summary>
public abstract class Rotator(PveMatch match, Rotation rotation)
{
    private int _skipSetAttemptNumber = rotation.initialAttemptCoolDown;
    private float _currentProbability = rotation.initialProbability;

    protected PveMatch match { get; } = match;
    protected ActivePocketBuffs buffs => match.components.activePocketBuffs;
    protected ClosedPockets closedPockets => match.components.closedPockets;
    protected IEnumerable<int> openPocketIds => match.context.tableConfig.pockets.Select(pocket => pocket.id).Where(id => !closedPockets.IsClosed(id));

    /// <summary>Otherwise the chance isn't even drawn.</summary>
    protected abstract bool isPossible { get; }

    /// <param name="currentAttemptNumber">The first is 1.</param>
    public void Rotate(int currentAttemptNumber)
    {
        if (_skipSetAttemptNumber < currentAttemptNumber && isPossible && RandomHelper.RandomRange(0f, 1f, match.random) < _currentProbability && TryChange())
            (_skipSetAttemptNumber, _currentProbability) = (currentAttemptNumber + rotation.attemptsCoolDown, rotation.initialProbability);
        else
            _currentProbability += rotation.probabylityStep;
    }

    protected abstract bool TryChange();
}

public sealed class BuffToPocketsRotator(PveMatch match, PocketBuffsActivationConfig config) : Rotator(match, config)
{
    private readonly PocketBuffsActivationConfig _config = config;

    protected override bool isPossible => _config.activatedBuffKits.Length > 0;

    protected override bool TryChange()
    {
        var free = openPocketIds.Where(id => !buffs.HasBuffOnPocket(id)).ToList();
        var kits = _config.activatedBuffKits
            .Where(kit => _config.requiredFreePockets + kit.Length < free.Count && !kit.Intersect(buffs.GetActiveBuffs()).Any()).ToList();
        if (kits.Count == 0)
            return false;
        foreach (var type in match.Draw(kits))
            buffs.SetBuffToPocket(match.Draw(free), new MatchContext.PocketBuff(type, _config.attemptsTillRemoveBuffFromPocket));
        return true;
    }
}

public sealed class CloseablePocketsRotator(PveMatch match, CloseablePockets config) : Rotator(match, config)
{
    private readonly CloseablePockets _config = config;

    protected override bool isPossible => openPocketIds.Count() >= _config.pocketsToCloseCount + _config.requiredFreePockets;

    /// <summary>The pause begins even if no pocket was free to close.</summary>
    protected override bool TryChange()
    {
        var candidates = _config.pocketIds.Where(id => !closedPockets.IsClosed(id) && !buffs.HasBuffOnPocket(id) && !IsPocketOccupiedByBall(id)).ToList();
        var count = Math.Min(_config.pocketsToCloseCount, candidates.Count);
        closedPockets.AddClosedPockets(Enumerable.Range(0, count).ToDictionary(_ => match.Draw(candidates), _ => _config.attemptsTillOpenClosedPocket));
        return true;
    }

    private bool IsPocketOccupiedByBall(int pocketId) => match.components.balls.balls.Values.Any(
        ball => !ball.pocketed && match.context.tableConfig.IsInPocketMouth(pocketId, match.balls.GetPosition(ball), (quelnum)ball.radius));
}

/// <summary>A table whose pockets each have a straight wall that can close them.</summary>
public static class CloseableTable
{
    /// <summary>What the physics plays on: a closed pocket is gone, and its wall stands in its place.</summary>
    public static BilliardTableConfig GenerateTableConfig(this BilliardTableConfig table, ClosedPockets closedPockets) => new()
    {
        pockets = [.. table.pockets.Where(pocket => !closedPockets.IsClosed(pocket.id))],
        walls = [.. table.walls.ExceptBy(table.pocketToWallBindings.Where(bound => !closedPockets.IsClosed(bound.Key)).Select(bound => bound.Value), wall => wall.id)],
        pocketToWallBindings = table.pocketToWallBindings,
    };

    /// <summary>The pocket's wall would cut through the ball, or shut it in.</summary>
    public static bool IsInPocketMouth(this BilliardTableConfig table, int pocketId, QVector2 position, quelnum radius)
    {
        var points = Array.Find(table.walls, wall => wall.id == table.pocketToWallBindings[pocketId]).points;
        var (start, way) = (points[0], points[^1] - points[0]);
        var along = QVector2.Dot(position - start, way) / way.squaredLength;
        var nearest = start + way * QMath.Max(quelnum.Zero, QMath.Min(quelnum.One, along));
        var isBehind = along > quelnum.Zero && along < quelnum.One && QVector2.Cross(way, position - start) > quelnum.Zero;
        return isBehind || (nearest - position).length <= radius;
    }
}
