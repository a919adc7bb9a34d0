using Orvex;
using QuarnMobile.Platform;

namespace QuarnMobile.PlatformOrvex;

public sealed class FpsLimiter(Frame frame) : IFpsLimiter
{
    public void Limit(int maxFps) => frame.targetFrameRate = maxFps;
}
