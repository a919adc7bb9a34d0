using Orvex;
using SkiaSharp;

namespace Common.Core.Configuration.Predict;

/// <summary>How the aiming lines look. Every cue has its own.</summary>
public class PredictConfig
{
    public float overTableHeight;
    public bool showNicePredict;
    public bool showDeviatedPredict;
    public NicePredict nicePredict = null!;
    public DeviatedPredict deviatedPredict = null!;

    /// <summary>The main lines.</summary>
    public class NicePredict
    {
        /// <summary>How many collisions the lines follow.</summary>
        public int deep;
        public bool useWallRebound;
        public bool useWallReboundFriction;
        public bool showAccuracyPredict;
        public bool useForce;
        public bool showForceOnAccuracyPredict;
        public bool showRebound;
        public int reboundDeep;
        public bool showCircles;
        public bool highlightLines;
        public bool highlightRings;
        public bool highlightOnlyLastRing;
        public bool highlightOnlyWhenEnoughForce;
        public float highlightDeviationOffset;
        public Curve highlightCurveByNormalizedDeviation = null!;
        public float thickness;
        public float thicknessRings;
        public Color color;
        public Color colorRings;
        public Curve transparencyByForce = null!;
        public float frontThickness;
        public float frontThicknessRings;
        public Color frontColor;
        public Color frontColorRings;
        public Curve frontTransparencyByForce = null!;
        public bool useForceDependentFill;
        public Color fillColor;
        public Gradient forceFillGradient = null!;
        public Color fillColorRings;
        public Gradient forceFillGradientRings = null!;
        public float highlightThickness;
        public SKBlendMode highlightBlendMode;
        public Color highlightInnerColor;
        public Color highlightOuterColor;

        /// <summary>The ring's radius in ball radii.</summary>
        public float predictRingBallRadiusCoef;
    }

    /// <summary>The line that shows how far the shot may deviate.</summary>
    public class DeviatedPredict
    {
        public int deep;
        public bool useFadeout;
        public float fadeoutDuration;
        public Curve fadeoutCurve = null!;
        public SKBlendMode fadeoutBlendMode;
        public float thickness;
        public Color color;
        public float frontThickness;
        public Color frontColor;
        public Color fillColor;
    }
}
