namespace Common.Core.Processes.UserInputs.Api;

public interface ICueForceInputView
{
    /// <param name="viewForce">The number shown.</param>
    /// <param name="normalizedViewForce">The same as a part of the highest number.</param>
    void SetForceValue(int viewForce, float normalizedViewForce);
}
