/*
 * Turns a predicted shot into lines, rings and a break mark, and draws them in layers. Prepare
 * comes first, then Clear and Set for each prediction, since Set only adds, and UpdateDrawing to
 * show the result. Set decides what exists and where it ends, while UpdateDrawing picks colours
 * and cuts lines at the rings. After a Clear the last shapes stay on the table, and OnLateUpdate
 * fades them out and returns them to their pools.
 */
using System.Numerics;
using Billiard.Physics.Prediction;
using Common.Core.Configuration.Predict;
using Common.Core.Helpers;
using Common.Core.Visualizers.Table;
using Orvex;

namespace Common.Core.Visualizers.Predict;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>The lines of a shot: the cue ball's way, where the balls part, and how far the force carries them.</summary>
public sealed class NicePredictDrawer : KelvoBehavior
{
    /// <summary>Of the cue ball's own way after a contact.</summary>
    private const float ReboundStrength = 0.62f;
    /// <summary>
    /// Every drawing with lines refills this time; OnLateUpdate uses it up once the lines are gone.
    /// </summary>
    private const float FadeSeconds = 0.15f;

    private static readonly Color _glass = Color.White.WithAlpha(0.13f);

    /// <summary>
    /// These counts only fill the pools in advance; a longer prediction makes more shapes when it
    /// needs them.
    /// </summary>
    private readonly int _expectedLinesCount = 8;
    private readonly int _expectedRingsCount = 4;
    private readonly List<PredictLine> _lines = [];
    private readonly List<PredictRing> _rings = [];

    private BreakMarkPicture _breakMarkPicture = null!;
    private PredictLinesDrawer _backLines = null!;
    private PredictLinesDrawer _frontLines = null!;
    private PredictRingsDrawer _backRings = null!;
    private PredictRingsDrawer _frontRings = null!;
    private PredictRingsDrawer _highlightRings = null!;
    private PredictHighlightLinesDrawer _highlightLines = null!;
    private IPredictDrawer[] _drawers = [];
    private BreakMark _breakMark;
    private float _cuePullValue;
    private float _fadeLeft;

    internal IReadOnlyList<PredictLine> lines => _lines;
    internal IReadOnlyList<PredictRing> rings => _rings;
    internal BreakMark breakMark => _breakMark;

    public void Prepare()
    {
        _backLines = new PredictLinesDrawer(transform, TableLayers.BackLines);
        _backRings = new PredictRingsDrawer(transform, TableLayers.BackLines);
        _highlightLines = new PredictHighlightLinesDrawer(transform, TableLayers.LineGlow);
        _highlightRings = new PredictRingsDrawer(transform, TableLayers.LineGlow);
        _frontLines = new PredictLinesDrawer(transform, TableLayers.FrontLines);
        _frontRings = new PredictRingsDrawer(transform, TableLayers.FrontLines);
        _drawers = [_backLines, _backRings, _highlightLines, _highlightRings, _frontLines, _frontRings];
        foreach (var drawer in _drawers)
            drawer.Prepare(drawer is PredictRingsDrawer ? _expectedRingsCount : _expectedLinesCount);
    }

    /// <summary>
    /// The drawn shapes are left alone, so that OnLateUpdate has something to fade.
    /// </summary>
    public void Clear()
    {
        _lines.Clear();
        _rings.Clear();
        _breakMark = default;
    }

    /// <summary>
    /// Gives back how squarely the cue ball meets the struck ball, from 0 to 1, or null when no
    /// struck ball is known or it must not be hit first. The pull value is kept for the colours in
    /// UpdateDrawing.
    /// </summary>
    public void Set(PredictResults results, float cuePullValue, PredictConfig.NicePredict config,
        IReadOnlyDictionary<int, BilliardBall> balls, out float? aimToTargetBall)
    {
        aimToTargetBall = null;
        _cuePullValue = cuePullValue;
        var reached = false;
        for (var i = 0; i < results.ballPredicts.Count; i++)
        {
            var predict = results.ballPredicts[i];
            var (start, end) = ((Vector2)predict.startPosition, (Vector2)predict.endPosition);
            var reachedPercent = (float)predict.reachedDistancePercent;
            // Outlives the loop: the accuracy line further down uses the value of the last way.
            reached = reachedPercent >= 1;
            _lines.Add(new PredictLine(start, end, reachedPercent));
            if (config.showCircles)
                _rings.Add(new PredictRing(end, config.predictRingBallRadiusCoef * (float)predict.radius, reached));

            // Only the first way is the cue ball's approach. A negative id counts as no ball.
            if (i == 0 && FindStruckBall(results) is { id: >= 0 } struck)
            {
                if (balls.TryGetValue(struck.id, out var ball) && ball.forbiddenForFirstHit)
                {
                    // The shot ends at a forbidden ball, so rebounds, later ways and the accuracy
                    // line are left out. The mark stands at the end of the cue ball's way.
                    _breakMark = new BreakMark(true, end, (float)predict.radius);
                    return;
                }
                aimToTargetBall = GetAlignment(end - start, struck.way);
            }
            if (config.showRebound && i <= config.reboundDeep)
                _lines.Add(EndAtCushions(new PredictLine(end, end + ((Vector2)predict.bounceDirection).Normalized() * (float)predict.bounceLength,
                    reached ? 1 : 0, ReboundStrength)));
        }
        if (!config.showAccuracyPredict || !results.hasNextBallAccuracyPredict)
            return;
        // Without force on this line it is filled wholly or not at all, depending on whether the
        // last way was covered to its end.
        var accuracy = results.nextBallAccuracyPredict;
        _lines.Add(EndAtCushions(new PredictLine((Vector2)accuracy.startPosition, (Vector2)accuracy.endPosition,
            config.showForceOnAccuracyPredict ? (float)accuracy.reachedDistancePercent : reached ? 1 : 0)));
    }

    public void UpdateDrawing(PredictConfig.NicePredict config, float force)
    {
        // Comes before the early return, so that the mark vanishes at once when the lines are
        // cleared, while the other shapes fade.
        _breakMarkPicture.sceneObject.SetActive(_breakMark.active);
        if (_lines.Count == 0)
            return;
        _fadeLeft = FadeSeconds;
        StartDrawing();

        var look = new NicePredictLook(config, _cuePullValue);
        var hasBack = config.thickness > config.frontThickness;
        foreach (var line in _lines)
        {
            // A line from 0 to 1 with a fill of 0.4 is drawn as fill up to 0.4 and as front from
            // there on. Without force the split lies at the start, so the whole line takes the
            // front colour.
            var filledEnd = config.useForce ? line.filledEnd : line.start;
            DrawLine(_frontLines, config.frontThickness, look.front, line, filledEnd, line.end);
            DrawLine(_frontLines, config.frontThickness, look.fill, line, line.start, filledEnd);
            if (!hasBack)
                continue;
            DrawLine(_backLines, config.thickness, look.back, line, filledEnd, line.end);
            // Under the filled part the back colour keeps its full alpha; only the part beyond the
            // force follows the pull.
            DrawLine(_backLines, config.thickness, config.color, line, line.start, filledEnd);
        }
        foreach (var ring in _rings)
        {
            // A stroke lies half on each side of its radius, so this puts the back ring's outer
            // edge on the ring's own radius. A radius of 0.028 with a thickness of 0.004 gives
            // 0.026.
            var radius = ring.radius - config.thicknessRings / 2;
            var isFilled = config.useForce && ring.fill;
            _frontRings.Draw(config.frontThicknessRings, isFilled ? look.fillRings : look.frontRings, ring.center, radius);
            // a ring half as large and thick as the ball fills it
            _backRings.Draw(radius, _glass, ring.center, radius / 2);
            if (hasBack)
                _backRings.Draw(config.thicknessRings, isFilled ? config.colorRings : look.backRings, ring.center, radius);
        }
        // At zero force no highlight shapes are taken, so FinishDrawing puts the former ones away.
        if (force > 0)
            DrawHighlights(config);

        if (_breakMark.active)
        {
            // The table's second axis is Z in the scene. Y stays 0 because the height comes from
            // the parents.
            _breakMarkPicture.transform.localPosition = new Vector3(_breakMark.center.X, 0, _breakMark.center.Y);
            _breakMarkPicture.ballRadius = _breakMark.size;
        }
        FinishDrawing();
    }

    protected override Node Build() =>
        Nodes.Box(new Node("Break mark").Active(false)
            .With<BreakMarkPicture>(mark => mark.sortOrder = TableLayers.Effects).As(out _breakMarkPicture));

    /// <summary>Lines that are gone fade out.</summary>
    protected override void OnLateUpdate()
    {
        // Does nothing while there are lines or when the fade is over. With steps of 0.06 the
        // shares are 0.6 and 0.2, and the third step clears the table.
        if (_lines.Count > 0 || _fadeLeft <= 0)
            return;
        _fadeLeft -= frame.deltaTime;
        if (_fadeLeft > 0)
        {
            foreach (var drawer in _drawers)
                drawer.Fade(_fadeLeft / FadeSeconds);
            return;
        }
        // A drawing that takes no shapes returns all of them to the pools.
        StartDrawing();
        FinishDrawing();
    }

    private void StartDrawing()
    {
        foreach (var drawer in _drawers)
            drawer.StartDrawing();
    }

    private void FinishDrawing()
    {
        foreach (var drawer in _drawers)
            drawer.FinishDrawing();
    }

    /// <summary>
    /// The struck ball is the one of the second way, or of the accuracy prediction when there is
    /// only one way. Null means that neither exists.
    /// </summary>
    private static (int id, Vector2 way)? FindStruckBall(in PredictResults results)
    {
        if (results.ballPredicts.Count > 1)
        {
            var next = results.ballPredicts[1];
            return (next.ballId, (Vector2)next.endPosition - (Vector2)next.startPosition);
        }
        if (!results.hasNextBallAccuracyPredict)
            return null;
        var accuracy = results.nextBallAccuracyPredict;
        return (accuracy.ballId, (Vector2)accuracy.endPosition - (Vector2)accuracy.startPosition);
    }

    /// <summary>Ways are as long as the cue is good, and may lead beyond the cloth.</summary>
    private static PredictLine EndAtCushions(in PredictLine line)
    {
        var field = TableShapes.eightBall.size / 2;
        var way = line.end - line.start;
        var part = MathF.Min(GetPart(line.start.X, way.X, field.X), GetPart(line.start.Y, way.Y, field.Y));
        // The fill is a share of the length, so it grows as the line is cut: 0.3 of a line cut to
        // 0.6 becomes 0.5, which ends at the same point. The part is above 0 here, because a start
        // on or beyond an edge yields 1.
        return part >= 1 ? line : line with { end = line.start + way * part, fillPercent = line.fillPercent / part };

        // The share of the way up to the edge on one axis. From 0.5 with a way of 1 and an edge at
        // 0.6 it is 0.1. A way of 0 meets one of the two conditions, so it is never divided by.
        static float GetPart(float start, float way, float edge)
            => MathF.Abs(start + way) <= edge || MathF.Abs(start) >= edge ? 1 : (MathF.CopySign(edge, way) - start) / way;
    }

    /// <summary>
    /// The cosine between both ways without its sign: 1 when they are parallel, about 0.71 at 45
    /// degrees, 0 at a right angle. A way without length also gives 0.
    /// </summary>
    private static float GetAlignment(Vector2 aim, Vector2 way)
    {
        var lengths = aim.Length() * way.Length();
        return lengths == 0 ? 0 : MathF.Abs(Vector2.Dot(aim, way)) / lengths;
    }

    private void DrawHighlights(PredictConfig.NicePredict config)
    {
        var strength = config.highlightCurveByNormalizedDeviation.Evaluate(config.highlightDeviationOffset);
        var inner = config.highlightInnerColor.WithAlpha(config.highlightInnerColor.a * strength);
        var outer = config.highlightOuterColor.WithAlpha(config.highlightOuterColor.a * strength);
        // Math.Max keeps the index from being -1 when there are no rings.
        if (config.highlightRings && config.showCircles)
            for (var i = config.highlightOnlyLastRing ? Math.Max(0, _rings.Count - 1) : 0; i < _rings.Count; i++)
                if (!config.highlightOnlyWhenEnoughForce || _rings[i].fill)
                    _highlightRings.DrawGlow(config.highlightThickness, inner, outer, _rings[i].center, _rings[i].radius);
        if (!config.highlightLines)
            return;
        foreach (var line in _lines)
        {
            // Where enough force is asked for, the light ends with the force instead of with the
            // line.
            var (start, end) = (line.start, config.highlightOnlyWhenEnoughForce ? line.filledEnd : line.end);
            if (LeaveRings(ref start, ref end))
                _highlightLines.Draw(config.thickness, config.highlightThickness, config.highlightBlendMode, inner, outer, start, end);
        }
    }

    private void DrawLine(PredictLinesDrawer drawer, float thickness, Color color, in PredictLine line, Vector2 from, Vector2 to)
    {
        if (LeaveRings(ref from, ref to))
            drawer.Draw(thickness, color.WithAlpha(color.a * line.strength), from, to);
    }

    /// <summary>Rings stay empty: a line that comes from a ring's middle begins at its edge. False when nothing is left.</summary>
    private bool LeaveRings(ref Vector2 from, ref Vector2 to)
    {
        // One direction serves the whole loop, since cutting moves the ends along the line and
        // never turns it.
        var way = (to - from).Normalized();
        foreach (var ring in _rings)
        {
            // Tested anew for each ring, as an earlier one may have moved an end. A ring that is
            // merely crossed, with both ends outside, does not cut the line.
            var (fromInside, toInside) = (Contains(ring, from), Contains(ring, to));
            if (fromInside && toInside)
                return false;
            if (fromInside)
                from = FindExit(ring, from, way);
            else if (toInside)
                to = FindExit(ring, to, -way);
        }
        return true;
    }

    /// <summary>
    /// A point exactly on the edge counts as outside.
    /// </summary>
    private static bool Contains(in PredictRing ring, Vector2 point)
        => Vector2.DistanceSquared(ring.center, point) < ring.radius * ring.radius;

    /// <summary>
    /// Solves where a ray meets the circle. The way must have length 1 and the point must lie
    /// inside, which keeps the root real. With radius 5, an offset of (3, 0) and the way (0, 1),
    /// along is 0 and the root is 4, so the exit lies at (3, 4) from the centre.
    /// </summary>
    private static Vector2 FindExit(in PredictRing ring, Vector2 inside, Vector2 way)
    {
        var offset = inside - ring.center;
        var along = Vector2.Dot(offset, way);
        return inside + way * (MathF.Sqrt(along * along - offset.LengthSquared() + ring.radius * ring.radius) - along);
    }
}
