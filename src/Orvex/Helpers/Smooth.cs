/*
 * Eases a value step by step; the caller keeps `velocity` between calls, because a step starts
 * from the speed that the last one left.
 */
namespace Orvex;

public static class Smooth
{
    /// <summary>Moves a value toward a target like a critically damped spring: no overshoot, arriving in about `smoothTime`.</summary>
    public static float Damp(float current, float target, ref float velocity, float smoothTime, float deltaTime,
        float maxSpeed = float.PositiveInfinity)
    {
        if (deltaTime <= 0)
            return current;
        // Zero would make the division below infinite.
        smoothTime = Math.Max(smoothTime, .0001f);
        var omega = 2 / smoothTime;
        var x = omega * deltaTime;
        var decay = 1 / (1 + x + .48f * x * x + .235f * x * x * x);
        var reach = maxSpeed * smoothTime;
        var away = Math.Clamp(current - target, -reach, reach);
        var aim = current - away;
        var push = (velocity + omega * away) * deltaTime;
        velocity = (velocity - omega * push) * decay;
        var result = aim + (away + push) * decay;
        // Once the result passes the target, as 10.2 would on the way from 0 to 10, the target
        // itself is returned and the speed cleared.
        if (target > current != result > target)
            return result;
        velocity = 0;
        return target;
    }
}
