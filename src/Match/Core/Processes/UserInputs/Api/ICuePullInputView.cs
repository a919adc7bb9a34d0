using System.Numerics;
using Orvex;

namespace Common.Core.Processes.UserInputs.Api;

public interface ICuePullInputView
{
    /// <summary>Where the cue's picture rests.</summary>
    Vector3 defaultLocalPosition { get; }
    float maxOffset { get; }

    /// <summary>How much of the pull is left over the stroke: from 1 to 0.</summary>
    Curve hitMovementCurve { get; }
    void SetCuePosition(Vector3 localPosition);
}
