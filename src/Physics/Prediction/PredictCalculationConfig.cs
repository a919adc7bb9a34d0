using QuarnMobile.MathHelpers;
using Quelnum;

namespace Billiard.Physics.Prediction;

public struct PredictCalculationConfig
{
    // the chain of contacts gives at most deep + 1 lines
    public int deep;

    // a cushion contact gets a bounce line
    public bool wallPredict;

    // that bounce takes the ball's spin and the cushion's friction into account
    public bool wallFriction;

    // shortest and longest lines; a guided prediction needs neither
    public Range<quelnum> accuracyPredictLengthRange;
    public Range<quelnum> bouncePredictLenghtRange;
}
