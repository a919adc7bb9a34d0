namespace Orvex;

/// <summary>Plays one of its clips. With the speed of a clip at 0 it only holds the pose of the time that is set by hand.</summary>
public sealed class ClipPlayer : KelvoBehavior
{
    private readonly List<ClipState> _states = [];
    private ClipState? _playing;

    /// <summary>Plays its clip whenever the object comes on.</summary>
    public bool playAutomatically { get; set; } = true;

    /// <summary>What `Play` plays; the first clip unless another is set.</summary>
    public Clip? clip { get; set; }
    public IReadOnlyList<ClipState> states => _states;
    public bool isPlaying => _playing != null;

    public Clip Add(string name, float length) => Add(new Clip(name, length)).clip;

    public ClipState Add(Clip added)
    {
        var state = new ClipState(added);
        _states.Add(state);
        clip ??= added;
        return state;
    }

    public ClipState? Find(string name) => _states.Find(state => state.name == name);

    /// <summary>Goes on from the time at which the clip stands.</summary>
    public void Play() => _playing = _states.Find(state => state.clip == clip);

    /// <summary>Shows the pose of the current time at once.</summary>
    public void Sample() => _playing?.clip.Apply(_playing.time);

    /// <summary>The pose stays, the clip goes back to its start.</summary>
    public void Stop()
    {
        if (_playing != null)
            _playing.time = 0;
        _playing = null;
    }

    protected override void OnStarted() => PlayIfAutomatic();

    protected override void OnEnabled()
    {
        if (isStarted)
            PlayIfAutomatic();
    }

    internal override void TurnedOn()
    {
        base.TurnedOn();
        engine.posing.Add(this);
    }

    internal override void Pose()
    {
        if (_playing is not { } state)
            return;
        var from = state.time;
        var to = from + frame.deltaTime * state.speed;
        var length = state.length;
        var isOver = state.speed != 0 && !state.clip.isLooping && (state.speed > 0 ? to >= length : to <= 0);
        if (state.speed != 0 && state.clip.isLooping && length > 0)
            to -= MathF.Floor(to / length) * length;
        state.time = isOver ? Math.Clamp(to, 0, length) : to;
        state.clip.Apply(state.time);
        if (state.speed > 0)
            FireEvents(state, from, state.time, isOver);
        if (isOver && _playing == state)
            Stop();
    }

    private void PlayIfAutomatic()
    {
        if (!playAutomatically || isPlaying)
            return;
        Play();
        Sample();
    }

    private void FireEvents(ClipState state, float from, float to, bool isOver)
    {
        foreach (var passed in state.clip.events)
            if (from <= to ? passed.time >= from && (passed.time < to || isOver) : passed.time >= from || passed.time < to)
                passed.Send(sceneObject);
    }
}
