namespace Orvex;

/// <summary>The tangents are slopes, before and after the key.</summary>
public readonly record struct CurveKey(float time, float value, float inTangent = 0, float outTangent = 0);

/// <summary>A smooth line through keys. Before the first and after the last key it stays level.</summary>
public sealed class Curve
{
    private readonly CurveKey[] _keys;

    public Curve(params CurveKey[] keys) => _keys = keys.OrderBy(key => key.time).ToArray();

    /// <summary>Runs smoothly through the points, without overshooting them.</summary>
    public Curve(params (float time, float value)[] points)
    {
        Array.Sort(points, (a, b) => a.time.CompareTo(b.time));
        _keys = new CurveKey[points.Length];
        for (var i = 0; i < points.Length; i++)
        {
            var before = i > 0 ? Slope(points[i - 1], points[i]) : 0;
            var after = i < points.Length - 1 ? Slope(points[i], points[i + 1]) : 0;
            var tangent = before * after <= 0 ? 0 : 2 * before * after / (before + after);
            _keys[i] = new CurveKey(points[i].time, points[i].value, tangent, tangent);
        }
    }

    public static Curve Constant(float value) => new(new CurveKey(0, value));

    public static Curve Linear(float startTime, float startValue, float endTime, float endValue)
    {
        var slope = Slope((startTime, startValue), (endTime, endValue));
        return new Curve(new CurveKey(startTime, startValue, slope, slope), new CurveKey(endTime, endValue, slope, slope));
    }

    public static Curve EaseInOut(float startTime, float startValue, float endTime, float endValue)
        => new(new CurveKey(startTime, startValue), new CurveKey(endTime, endValue));

    public float Evaluate(float time)
    {
        if (_keys.Length == 0)
            return 0;
        if (time <= _keys[0].time)
            return _keys[0].value;
        if (time >= _keys[^1].time)
            return _keys[^1].value;
        var next = 1;
        while (_keys[next].time <= time)
            next++;
        return Between(_keys[next - 1], _keys[next], time);
    }

    private static float Between(CurveKey from, CurveKey to, float time)
    {
        // an infinite slope stands for a step
        if (float.IsInfinity(from.outTangent) || float.IsInfinity(to.inTangent))
            return from.value;
        var length = to.time - from.time;
        var t = (time - from.time) / length;
        var t2 = t * t;
        var t3 = t2 * t;
        return (2 * t3 - 3 * t2 + 1) * from.value + (t3 - 2 * t2 + t) * length * from.outTangent
            + (3 * t2 - 2 * t3) * to.value + (t3 - t2) * length * to.inTangent;
    }

    private static float Slope((float time, float value) from, (float time, float value) to)
        => to.time == from.time ? 0 : (to.value - from.value) / (to.time - from.time);
}
