using Orvex;

namespace Common.Ui.Graphics.FlyingParticles;

public class TargetFlyingParticlesParams
{
    public Transform startPosition = null!;

    /// <summary>May move while they fly.</summary>
    public Transform finishPosition = null!;
    public int particlesCount;

    /// <summary>The first one has left for the target.</summary>
    public Action? onFlyingStarted;

    /// <summary>Gets the share that has arrived; while more set out it may step back.</summary>
    public Action<float>? onProgress;
}
