using System.Numerics;

namespace Orvex;

/// <summary>A length, tracks that set values over its time, and timed events. Applying it fires no events: whoever plays it does that.</summary>
public sealed class Clip(string name, float length)
{
    private readonly List<Action<float>> _tracks = [];
    private readonly List<ClipEvent> _events = [];

    public string name { get; } = name;

    /// <summary>In seconds.</summary>
    public float length { get; } = length;
    public bool isLooping { get; private set; }

    /// <summary>In the order of their times.</summary>
    public IReadOnlyList<ClipEvent> events => _events;

    public Clip Loop()
    {
        isLooping = true;
        return this;
    }

    /// <summary>Moves a value between two times; before and after them it rests. Eased in and out unless told otherwise.</summary>
    public Clip Track(Action<float> set, float from, float to, float begin = 0, float? end = null,
        Func<float, float>? ease = null)
        => Track(t => set(from + (to - from) * t), begin, end, ease);

    public Clip Track(Action<Vector2> set, Vector2 from, Vector2 to, float begin = 0, float? end = null,
        Func<float, float>? ease = null)
        => Track(t => set(Vector2.Lerp(from, to, t)), begin, end, ease);

    public Clip Track(Action<Vector3> set, Vector3 from, Vector3 to, float begin = 0, float? end = null,
        Func<float, float>? ease = null)
        => Track(t => set(Vector3.Lerp(from, to, t)), begin, end, ease);

    public Clip Track(Action<Color> set, Color from, Color to, float begin = 0, float? end = null,
        Func<float, float>? ease = null)
        => Track(t => set(Color.Lerp(from, to, t)), begin, end, ease);

    /// <summary>The curve runs over the seconds of the clip.</summary>
    public Clip Track(Action<float> set, Curve curve)
    {
        _tracks.Add(time => set(curve.Evaluate(time)));
        return this;
    }

    public Clip Track(Action<float> set, params (float time, float value)[] keys) => Track(set, new Curve(keys));

    /// <summary>On from one time to another, off before and after.</summary>
    public Clip Switch(Action<bool> set, float begin, float end = float.PositiveInfinity)
    {
        _tracks.Add(time => set(time >= begin && time < end));
        return this;
    }

    public Clip At(float time, Action action) => Add(new ClipEvent(time, action));

    /// <summary>Calls a method of the object that plays the clip.</summary>
    public Clip At(float time, string method) => Add(new ClipEvent(time, method));

    public void Apply(float time)
    {
        foreach (var track in _tracks)
            track(time);
    }

    private Clip Track(Action<float> set, float begin, float? end, Func<float, float>? ease)
    {
        var finish = end ?? length;
        ease ??= Ease.InOut;
        _tracks.Add(time => set(ease(
            finish <= begin ? time < begin ? 0 : 1 : Math.Clamp((time - begin) / (finish - begin), 0, 1))));
        return this;
    }

    private Clip Add(ClipEvent added)
    {
        var index = _events.FindIndex(other => other.time > added.time);
        _events.Insert(index < 0 ? _events.Count : index, added);
        return this;
    }
}
