namespace Orvex;

public readonly record struct ColorKey(float time, Color color);

public readonly record struct AlphaKey(float time, float alpha);

/// <summary>Colours and alphas along a way from 0 to 1, each with keys of its own. The alpha of a colour key doesn't count.</summary>
public sealed class Gradient
{
    private readonly ColorKey[] _colors;
    private readonly AlphaKey[] _alphas;

    public Gradient(IEnumerable<ColorKey> colors, IEnumerable<AlphaKey>? alphas = null, bool isStepped = false)
    {
        _colors = colors.OrderBy(key => key.time).ToArray();
        _alphas = (alphas ?? []).OrderBy(key => key.time).ToArray();
        this.isStepped = isStepped;
    }

    /// <summary>From one colour to another, their alphas included.</summary>
    public Gradient(Color from, Color to)
        : this([new(0, from), new(1, to)], [new AlphaKey(0, from.a), new AlphaKey(1, to.a)]) { }

    public IReadOnlyList<ColorKey> colors => _colors;
    public IReadOnlyList<AlphaKey> alphas => _alphas;

    /// <summary>Each key's colour holds from the key before it up to the key itself, without blending.</summary>
    public bool isStepped { get; }

    public Color Evaluate(float time)
    {
        var color = Color.White;
        if (_colors.Length > 0)
        {
            var next = 0;
            while (next < _colors.Length - 1 && _colors[next].time < time)
                next++;
            var from = _colors[Math.Max(0, next - 1)];
            var to = _colors[next];
            color = isStepped ? to.color : Color.Lerp(from.color, to.color, Share(from.time, to.time, time));
        }
        return color.WithAlpha(Alpha(time));
    }

    private float Alpha(float time)
    {
        if (_alphas.Length == 0)
            return 1;
        var next = 0;
        while (next < _alphas.Length - 1 && _alphas[next].time < time)
            next++;
        var from = _alphas[Math.Max(0, next - 1)];
        var to = _alphas[next];
        return isStepped ? to.alpha : from.alpha + (to.alpha - from.alpha) * Share(from.time, to.time, time);
    }

    private static float Share(float from, float to, float time)
        => to <= from ? 1 : Math.Clamp((time - from) / (to - from), 0, 1);
}
