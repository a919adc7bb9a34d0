using Common.Core.Configuration.Predict;
using Common.Ui.Views;
using QuarnMobile.MathHelpers;

namespace Core.Configs.Cues;

/// <summary>
/// What a cue's level parameters are worth on a table, and how they are shown. Each result has a value for a cue that is
/// exactly on the table's target, a range from no parameter at all to twice the target, and final limits.
/// </summary>
public class CuesConfig
{
    public CueConfig[] cues = [];
    public CueRarityView[] cueRarityViews = [];
    public float cueParametersViewMax;
    public List<Remapper.PointAssociation> cueParameterViewRemapForce = [];
    public List<Remapper.PointAssociation> cueParameterViewRemapAccuracy = [];
    public List<Remapper.PointAssociation> cueParameterViewRemapBounce = [];
    public List<Remapper.PointAssociation> cueParameterViewRemapSpin = [];
    public CueParameterCompareView cueParameterCompareView = null!;

    /// <summary>How the aiming lines look while the cue's own are locked.</summary>
    public PredictConfig lockedPredictConfig = null!;

    public float accuracyPredictCoef;
    public float bouncePredictCoef;

    public float targetCueForce;
    public float targetCueSpin;
    public float targetCueBouncePredict;
    public float targetMaxCueAccuracyPredict;

    public RangeRaw<float> cueForceRange = null!;
    public RangeRaw<float> cueSpinRange = null!;
    public RangeRaw<float> cueBouncePredictRange = null!;
    public RangeRaw<float> cueAccuracyPredictRange = null!;

    public RangeRaw<float> cueForceClumpRange = null!;
    public RangeRaw<float> cueSpinClumpRange = null!;
    public RangeRaw<float> cueBouncePredictClumpRange = null!;
    public RangeRaw<float> cueAccuracyPredictClumpRange = null!;

    // how long the aiming lines may be, in ball radii
    public RangeRaw<float> accuracyPredictBallRadiusNormalizedValueClumpRange = null!;
    public RangeRaw<float> bouncePredictBallRadiusNormalizedValueClumpRange = null!;
}
