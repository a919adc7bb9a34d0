using System.Numerics;

namespace Common.Core.Processes.UserInputs.Api;

public interface ISpinView
{
    /// <summary>Within the unit circle, with x to the left and y up.</summary>
    void SetSpinPosition(Vector2 spinPosition);
}
