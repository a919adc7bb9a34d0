/*
 * Keeps the deviated ways as lines and redraws them in two layers, a wide back line under a narrow
 * front one. Prepare comes first; then Set fills the list, UpdateDrawing shows it, and FadeOut
 * moves the fade on, which becomes visible at the next UpdateDrawing. Clear empties the list and
 * resets the fade, but the shapes leave the table only when UpdateDrawing runs again.
 */
using System.Numerics;
using Billiard.Physics.Prediction;
using Common.Core.Configuration.Predict;
using Orvex;

namespace Common.Core.Visualizers.Predict;

/// <summary>The ways that the balls take when the shot deviates. They fade out after it.</summary>
public sealed class DeviatedPredictDrawer : KelvoBehavior
{
    private readonly int _expectedLinesCount = 4;
    private readonly List<PredictLine> _lines = new(4);

    private PredictLinesDrawer _backLines = null!;
    private PredictLinesDrawer _frontLines = null!;
    private bool _fadingOut;
    private float _fadeOutPercent;

    internal float fadeOutPercent => _fadeOutPercent;

    public void Prepare()
    {
        _backLines = new PredictLinesDrawer(transform, TableLayers.BackLines);
        _frontLines = new PredictLinesDrawer(transform, TableLayers.FrontLines);
        _backLines.Prepare(_expectedLinesCount);
        _frontLines.Prepare(_expectedLinesCount);
    }

    public void Clear()
    {
        _lines.Clear();
        _fadingOut = false;
        _fadeOutPercent = 0;
    }

    /// <summary>
    /// Adds to the lines already held, so Clear must come before a new prediction.
    /// </summary>
    public void Set(PredictGuidedResults results)
    {
        foreach (var predict in results.ballPredicts)
            _lines.Add(new PredictLine(
                (Vector2)predict.startPosition, (Vector2)predict.endPosition, (float)predict.reachedDistancePercent));
    }

    /// <summary>
    /// With a duration of 0.15 and a step of 0.03, each call adds 0.2. A duration of zero or less
    /// ends the fade at once, and calls after the end change nothing.
    /// </summary>
    public void FadeOut(float duration, float deltaTime)
    {
        if (_fadeOutPercent >= 1)
            return;
        _fadingOut = true;
        _fadeOutPercent = duration > 0 ? MathF.Min(1, _fadeOutPercent + deltaTime / duration) : 1;
    }

    public void UpdateDrawing(PredictConfig.DeviatedPredict config)
    {
        _backLines.StartDrawing();
        _frontLines.StartDrawing();
        var alpha = 1f;
        if (_fadingOut)
        {
            // A curve falling from 1 to 0 gives alpha 0.8 at a fade of 0.2. The blend mode stays
            // in the drawers between frames, which is why the other branch resets it.
            alpha = config.fadeoutCurve.Evaluate(_fadeOutPercent);
            _backLines.SetBlendMode(config.fadeoutBlendMode);
            _frontLines.SetBlendMode(config.fadeoutBlendMode);
        }
        else
        {
            _backLines.ResetBlendMode();
            _frontLines.ResetBlendMode();
        }
        foreach (var line in _lines)
        {
            if (config.thickness > config.frontThickness)
                _backLines.Draw(config.thickness, Fade(config.color), line.start, line.end);
            // The front line is two pieces that meet where the force ends. At a fill of 0 or 1 one
            // piece has no length, and the drawer skips it.
            _frontLines.Draw(config.frontThickness, Fade(config.fillColor), line.start, line.filledEnd);
            _frontLines.Draw(config.frontThickness, Fade(config.frontColor), line.filledEnd, line.end);
        }
        _backLines.FinishDrawing();
        _frontLines.FinishDrawing();

        // Alpha goes into the colour because the shapes' own fade is set back to 1 whenever one is
        // taken for drawing.
        Color Fade(Color color) => color.WithAlpha(color.a * alpha);
    }
}
