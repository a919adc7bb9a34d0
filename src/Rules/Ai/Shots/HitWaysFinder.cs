/*
 * Builds candidate shots for the computer player by working back from the pocket. Setup must come
 * first, since the Collect methods read the balls and the three cone tables it prepares. A Collect
 * method drops pairs whose free cone is collapsed, and for pocket shots TryAim narrows the
 * directions of one ball to those that drive the next one into a wanted cone; shots over a cushion
 * do this from a mirrored ball position. Create then puts the result into pooled objects, which
 * the caller holds until it hands them to Return.
 */
using System.Numerics;
using Billiard.Physics;
using Billiard.Physics.Ai;
using Common.Core.Configuration.Table;
using Common.Core.Helpers;
using Orvex;
using QuarnMobile.MathHelpers;
using Quelnum;

namespace Client.Core.Ai.Shots;

/// <summary>
/// Finds every shot that the table allows. It looks at the balls in the order of the rack, then at the pockets and
/// cushions in the order of the table; each kind of shot is added to the caller's list.
/// </summary>
public sealed class HitWaysFinder
{
    private const int BallsCount = 16;
    private const float RadiansPerDegree = 0.017453292f;

    /// <summary>
    /// Handed to each cone and reflection query of this class, so that they all measure obstacles
    /// alike. A different value in one place would let cones that get intersected disagree about
    /// what is free.
    /// </summary>
    private static readonly quelnum _obstacleBallsRadiusModifier = quelnum.One;

    /// <summary>
    /// Releasing a way clears its path. Create relies on this, because it appends nodes to whatever
    /// the path holds.
    /// </summary>
    private readonly ObjectPool<HitWay> _hitWaysPool = new(() => new HitWay(), onRelease: hitWay => hitWay.path.Clear());
    private readonly ObjectPool<HitPathBallNode> _hitPathBallNodesPool = new(() => new HitPathBallNode());
    private readonly ObjectPool<HitPathWallNode> _hitPathWallNodesPool = new(() => new HitPathWallNode());
    private readonly ObjectPool<HitPathPocketNode> _hitPathPocketNodesPool = new(() => new HitPathPocketNode());

    private readonly BallToPocketCones _toPocketCones;
    private readonly BallToBallCones _ballsToBallsCones = new(BallsCount);
    private readonly BallWallBallCones _ballWallBallCones;
    private readonly BilliardPhysics _physics;
    private readonly int[] _pocketIds;
    /// <summary>
    /// One entry for each cushion segment that may be used for reflections: a wall 2 with segments
    /// 0 and 1 gives (2, 0) and (2, 1). Walls that list no segments drop out here.
    /// </summary>
    private readonly (int wallId, int segmentIndex)[] _reflectingSegments;

    private IReadOnlyDictionary<int, Ball> _balls = null!;
    private int _cueBallId;

    public HitWaysFinder(BilliardTableConfig tableConfig, BilliardPhysics physics)
    {
        _physics = physics;
        _pocketIds = [.. tableConfig.pockets.Select(pocket => pocket.id)];
        _reflectingSegments =
            [.. tableConfig.walls.SelectMany(wall => wall.segmentsForAiBallReflections.Select(segment => (wall.id, segment)))];
        // Needs the pocket ids, so it comes after they are read from the table.
        _toPocketCones = new BallToPocketCones(BallsCount, _pocketIds.Length);
        _ballWallBallCones = new BallWallBallCones(BallsCount, tableConfig.walls.Length);
    }

    private Ball cueBall => _balls[_cueBallId];
    /// <summary>
    /// Filtered anew on each enumeration, so nested loops over it are independent and follow the
    /// balls given to the last Setup.
    /// </summary>
    private IEnumerable<KeyValuePair<int, Ball>> targets => _balls.Where(entry => entry.Value.ballType == Ball.BallType.Target);

    /// <summary>Starts a decision: the table doesn't change until the next.</summary>
    public void Setup(IReadOnlyDictionary<int, Ball> balls, int cueBallId)
    {
        (_balls, _cueBallId) = (balls, cueBallId);
        // The tables are set up for each decision, as cones from an earlier position would let
        // shots through balls that have moved since.
        _toPocketCones.Setup(_physics, _obstacleBallsRadiusModifier);
        _ballsToBallsCones.Setup(_physics, _obstacleBallsRadiusModifier);
        _ballWallBallCones.Setup(_physics, _obstacleBallsRadiusModifier);
    }

    /// <summary>Takes the ways back, to use them again for the next decision.</summary>
    public void Return(List<HitWay> hitWays)
    {
        // The list itself is not emptied. The caller must drop its entries afterwards, because the
        // pools will hand the same objects out again.
        foreach (var hitWay in hitWays)
        {
            // Nodes go back before their way does: releasing the way clears the path, and the
            // nodes could no longer be found.
            foreach (var node in hitWay.path.nodes)
            {
                switch (node)
                {
                    case HitPathBallNode ball: _hitPathBallNodesPool.Release(ball); break;
                    case HitPathWallNode wall: _hitPathWallNodesPool.Release(wall); break;
                    case HitPathPocketNode pocket: _hitPathPocketNodesPool.Release(pocket); break;
                    default: throw new Exception("Unknown pathNode Type");
                }
            }
            _hitWaysPool.Release(hitWay);
        }
    }

    public void CollectBallPocketHitWays(List<HitWay> hitWays)
    {
        foreach (var (targetId, target) in targets)
        {
            // Depends on the target alone, so a target that the cue ball can't reach is dropped
            // before any pocket is tried.
            var free = _ballsToBallsCones.Get(_cueBallId, targetId);
            if (free.collapsed)
                continue;
            foreach (var pocketId in _pocketIds)
            {
                var toPocket = _toPocketCones.Get(targetId, pocketId);
                if (!toPocket.collapsed && TryAim(free, cueBall, target, toPocket, out var cone))
                    hitWays.Add(Create(HitWay.HitWayType.BallPocket, cone, CreateBall(targetId), CreatePocket(pocketId)));
            }
        }
    }

    /// <summary>Combinations: the cue ball sends one ball into another, which goes into the pocket.</summary>
    public void CollectBallBallPocketHitWays(List<HitWay> hitWays)
    {
        // Tries ordered pairs, since A into B is a different shot from B into A. With 7 targets
        // and 6 pockets that is 7 * 6 * 6 = 252 combinations at most, which is why collapsed cones
        // are skipped as early as possible.
        foreach (var (firstId, first) in targets)
        {
            var toFirst = _ballsToBallsCones.Get(_cueBallId, firstId);
            if (toFirst.collapsed)
                continue;
            foreach (var (targetId, target) in targets)
            {
                if (targetId == firstId)
                    continue;
                var toTarget = _ballsToBallsCones.Get(firstId, targetId);
                if (toTarget.collapsed)
                    continue;
                foreach (var pocketId in _pocketIds)
                {
                    var toPocket = _toPocketCones.Get(targetId, pocketId);
                    // Solved from the pocket backwards. The first call finds where the first ball
                    // must run to pocket the target; that cone is then what the cue ball has to
                    // achieve in the second call. The order can't be swapped, as the second needs
                    // the result of the first.
                    if (!toPocket.collapsed
                        && TryAim(toTarget, first, target, toPocket, out var firstCone)
                        && TryAim(toFirst, cueBall, first, firstCone, out var cone))
                        hitWays.Add(Create(HitWay.HitWayType.BallBallPocket, cone,
                            CreateBall(firstId), CreateBall(targetId), CreatePocket(pocketId)));
                }
            }
        }
    }

    /// <summary>Kicks: the cue ball comes to the target over a cushion.</summary>
    public void CollectWallBallPocketHitWays(List<HitWay> hitWays)
    {
        foreach (var (wallId, segment) in _reflectingSegments)
        {
            foreach (var (targetId, target) in targets)
            {
                // Null when there is no way over this segment to this target. Otherwise it gives
                // the mirrored cue ball position, the cone from there to the target, and the cone
                // from the real cue ball to the cushion.
                if (_ballWallBallCones.Get(_cueBallId, wallId, segment, targetId) is not var (image, toTarget, toWall))
                    continue;
                // Seen from the mirrored position the shot over the cushion is a straight one, so
                // TryAim can be used as it is. The copy leaves the real cue ball where it lies.
                var imageBall = cueBall with { position = (Vector2)image };
                foreach (var pocketId in _pocketIds)
                {
                    var toPocket = _toPocketCones.Get(targetId, pocketId);
                    if (toPocket.collapsed || !TryAim(toTarget, imageBall, target, toPocket, out var imageCone))
                        continue;
                    // The aim so far starts at the mirrored ball; this turns it into directions
                    // that the real cue ball can be hit in.
                    var reflected = _physics.GetConeToWallReflectedCone(
                        _cueBallId, wallId, segment, image, imageCone, _obstacleBallsRadiusModifier);
                    // The aim must also stay within the free way to the cushion, which the
                    // mirrored cone knows nothing of.
                    var cone = DirectionsCone.GetIntersection(toWall, reflected);
                    if (!cone.collapsed)
                        hitWays.Add(Create(HitWay.HitWayType.WallBallPocket, cone,
                            CreateWall(wallId, segment, image), CreateBall(targetId), CreatePocket(pocketId)));
                }
            }
        }
    }

    /// <summary>Banks: the target goes into the pocket over a cushion.</summary>
    public void CollectBallWallPocketHitWays(List<HitWay> hitWays)
    {
        foreach (var (targetId, target) in targets)
        {
            var free = _ballsToBallsCones.Get(_cueBallId, targetId);
            if (free.collapsed)
                continue;
            foreach (var (wallId, segment) in _reflectingSegments)
            {
                // Here the target is mirrored and not the cue ball, because the target is what
                // bounces. The image is the same for all pockets, so it is found once for each
                // segment.
                if (!_physics.GetWallReflectedBallPosition(targetId, wallId, segment, _obstacleBallsRadiusModifier, out var image))
                    continue;
                foreach (var pocketId in _pocketIds)
                {
                    // Directions from the mirrored target into the pocket; collapsed means that
                    // this pocket can't be reached over this segment.
                    var imageCone = _physics.GetReflectedBallToPocketDirectionsCone(
                        targetId, image, (quelnum)target.radius, pocketId, wallId, _obstacleBallsRadiusModifier);
                    if (imageCone.collapsed)
                        continue;
                    var toWall = _physics.GetConeToWallReflectedCone(
                        targetId, wallId, segment, image, imageCone, _obstacleBallsRadiusModifier);
                    // The cone can collapse in this step too, so it is checked only afterwards.
                    // What is left serves as the wanted cone for the cue ball, as a pocket's cone
                    // does in a direct shot.
                    toWall = _physics.ShrinkBallToReflectionWallCone(targetId, wallId, toWall, _obstacleBallsRadiusModifier);
                    if (!toWall.collapsed && TryAim(free, cueBall, target, toWall, out var cone))
                        hitWays.Add(Create(HitWay.HitWayType.BallWallPocket, cone,
                            CreateBall(targetId), CreateWall(wallId, segment, image), CreatePocket(pocketId)));
                }
            }
        }
    }

    /// <summary>With the ball in hand: the cue ball is put behind the target, seen from the pocket.</summary>
    public void CollectCueBallPlacingHitWays(List<HitWay> hitWays, DragArea dragArea, DifficultyDataModel difficulty, Random random)
    {
        var config = difficulty.billiardAiConfig;
        // Half of the configured angle, in radians: 40 degrees become 20, which is about 0.349.
        var angle = config.ballPlacingConeAngle * 0.5f * RadiansPerDegree;
        foreach (var (targetId, target) in targets)
        {
            foreach (var pocketId in _pocketIds)
            {
                var toPocket = _toPocketCones.Get(targetId, pocketId);
                if (toPocket.collapsed)
                    continue;
                // Points from the target away from the pocket, the side from which the cue ball
                // has to strike.
                var back = -(Vector2)toPocket.GetMidDirection();
                var turned = back.Rotate(RandomHelper.RandomRange(angle, angle, random));
                var distance = RandomHelper.RandomRange(config.ballPlacingDistanceRangeMin, config.ballPlacingDistanceRangeMax, random);
                // The two radii lead to where the balls would just touch, and the distance is
                // added from there. With radii of 0.03 and back = (-1, 0), a target at the origin
                // gives (-0.06, 0) before the distance counts. One spot is tried for each target
                // and pocket; if it doesn't fit, the pair is skipped.
                var wanted = (QVector2)(target.position + (target.radius + cueBall.radius) * back + distance * turned);
                if (!dragArea.Contains(wanted) || !_physics.GetSuitableBallPlacePosition(_cueBallId, wanted, out var place))
                    continue;

                var placed = cueBall with { position = (Vector2)place };
                // The prepared cones start where the cue ball lies now, so the free way from the
                // new place has to be computed separately.
                var free = _physics.GetCustomBallToBallDirectionsCone(
                    _cueBallId, place, (quelnum)placed.radius, targetId, _obstacleBallsRadiusModifier);
                if (free.collapsed || !TryAim(free, placed, target, toPocket, out var cone))
                    continue;
                var hitWay = Create(HitWay.HitWayType.CueBallPlacing, cone, CreateBall(targetId), CreatePocket(pocketId));
                // Create has filled in the present position of the cue ball. The cone is only
                // right from the new place, so the two must be set together.
                hitWay.cueBallPosition = placed.position;
                hitWays.Add(hitWay);
            }
        }
    }

    /// <summary>Shots that only touch a target.</summary>
    public void CollectToContactHitWays(List<HitWay> hitWays)
    {
        foreach (var (targetId, _) in targets)
        {
            // The whole free cone is taken without TryAim, as it doesn't matter where the target
            // goes.
            var free = _ballsToBallsCones.Get(_cueBallId, targetId);
            if (!free.collapsed)
                hitWays.Add(Create(HitWay.HitWayType.ToContact, free, CreateBall(targetId)));
        }
    }

    /// <summary>Shots that only touch a target, over a cushion.</summary>
    public void CollectWallToContactHitWays(List<HitWay> hitWays)
    {
        foreach (var (wallId, segment) in _reflectingSegments)
        {
            foreach (var (targetId, _) in targets)
            {
                // The cone to the cushion is the answer already; the one from the mirrored ball to
                // the target is only needed for aiming at a pocket.
                if (_ballWallBallCones.Get(_cueBallId, wallId, segment, targetId) is var (image, _, toWall))
                    hitWays.Add(Create(HitWay.HitWayType.WallToContact, toWall, CreateWall(wallId, segment, image), CreateBall(targetId)));
            }
        }
    }

    /// <summary>Shots at balls that lie in a pocket's mouth: any touch will do.</summary>
    public void CollectCloseToPocketHitWays(List<HitWay> hitWays, IEnumerable<(int ballId, int pocketId)> closeToPocket)
    {
        // The pairs are the caller's choice and aren't checked against the targets. The pocket
        // only goes into the path, while the cone is the plain free one.
        foreach (var (ballId, pocketId) in closeToPocket)
        {
            var free = _ballsToBallsCones.Get(_cueBallId, ballId);
            if (!free.collapsed)
                hitWays.Add(Create(HitWay.HitWayType.CloseToPocket, free, CreateBall(ballId), CreatePocket(pocketId)));
        }
    }

    /// <summary>The free directions in which a ball sends the target into the wanted cone.</summary>
    private static bool TryAim(in DirectionsCone free, in Ball ball, in Ball target, in DirectionsCone wanted, out DirectionsCone cone)
    {
        // Set first because the early return leaves it as the result. When false is returned, the
        // cone must not be used.
        cone = DirectionsCone.Zero;
        if (!BilliardAiPhysicsHelpers.GetBallToTargetBallHitPositions(
            (QVector2)ball.position, (quelnum)ball.radius, (QVector2)target.position, (quelnum)target.radius, wanted, null,
            out var left, out var right))
            return false;
        // The two limits only bound the directions that send the target into the wanted cone.
        // Something may still stand in the way, so they are cut with the free cone, and nothing in
        // common means no shot.
        cone = DirectionsCone.GetIntersection(free, new DirectionsCone(QVector2.Normalize(left), QVector2.Normalize(right)));
        return !cone.collapsed;
    }

    /// <summary>
    /// The nodes must come in the order in which the shot meets them, for the complexity is judged
    /// by the first and the last. At least one is needed.
    /// </summary>
    private HitWay Create(HitWay.HitWayType type, in DirectionsCone cone, params ReadOnlySpan<IHitPathNode> nodes)
    {
        var hitWay = _hitWaysPool.Get();
        hitWay.type = type;
        hitWay.cueHitDirectionsCone = cone;
        hitWay.cueBallPosition = cueBall.position;
        hitWay.path.nodes.AddRange(nodes);
        // A ball in a pocket's mouth has a pocket as its last node too, but its cone isn't aimed
        // at that pocket, so it doesn't count as a pocket shot.
        hitWay.path.toPocket = type != HitWay.HitWayType.CloseToPocket && nodes[^1] is HitPathPocketNode;
        hitWay.path.overWall = hitWay.path.nodes.Any(node => node is HitPathWallNode);
        return hitWay;
    }

    /// <summary>
    /// Each way needs nodes of its own. One shared by two ways would be released twice and then
    /// handed out to two new owners.
    /// </summary>
    private HitPathBallNode CreateBall(int ballId)
    {
        var node = _hitPathBallNodesPool.Get();
        node.ballId = ballId;
        return node;
    }

    /// <summary>
    /// The image is the mirrored cue ball when the cushion comes first in the path, and the
    /// mirrored target when a ball comes before it.
    /// </summary>
    private HitPathWallNode CreateWall(int wallId, int segmentIndex, QVector2 image)
    {
        var node = _hitPathWallNodesPool.Get();
        (node.wallId, node.segmentIndex, node.reflectedBallPosition) = (wallId, segmentIndex, (Vector2)image);
        return node;
    }

    private HitPathPocketNode CreatePocket(int pocketId)
    {
        var node = _hitPathPocketNodesPool.Get();
        node.pocketId = pocketId;
        return node;
    }
}
