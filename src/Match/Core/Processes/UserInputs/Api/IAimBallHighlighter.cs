using System.Numerics;

namespace Common.Core.Processes.UserInputs.Api;

public interface IAimBallHighlighter
{
    void HighlightAimBall(Vector3 ballWorldPosition);
}
