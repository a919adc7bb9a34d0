namespace Orvex;

/// <summary>What a procedure may yield to sleep longer than a frame. It holds no state, so one object may be yielded often.</summary>
public abstract class Wait
{
    protected internal abstract bool IsOver(double seconds, double realSeconds);
}

public sealed class WaitSeconds(float duration) : Wait
{
    protected internal override bool IsOver(double seconds, double realSeconds) => seconds >= duration;
}

public sealed class WaitRealSeconds(float duration) : Wait
{
    protected internal override bool IsOver(double seconds, double realSeconds) => realSeconds >= duration;
}

public sealed class WaitUntil(Func<bool> condition) : Wait
{
    protected internal override bool IsOver(double seconds, double realSeconds) => condition();
}
