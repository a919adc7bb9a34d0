namespace Orvex;

/// <summary>Goes from state to state as its switches tell it. Each state shows a clip, or just rests in the last pose.</summary>
public sealed class Animator : KelvoBehavior
{
    private readonly Dictionary<string, State> _states = [];
    private readonly Dictionary<string, bool> _switches = [];
    private State? _state;
    private float _time;

    public float speed { get; set; } = 1;

    /// <summary>The first state that was added is where it begins.</summary>
    public string state => _state?.name ?? "";

    /// <summary>With a speed below 0 the clip runs from its end to its start.</summary>
    public Animator AddState(string name, Clip? clip = null, float speed = 1)
    {
        var added = _states[name] = new State(name, clip, speed);
        if (_state == null)
            Enter(added);
        return this;
    }

    /// <summary>Leaves a state as soon as the switch stands so.</summary>
    public Animator AddTransition(string from, string to, string name, bool value)
    {
        _states[from].exits.Add(new Exit(_states[to], name, value));
        return this;
    }

    /// <summary>Leaves a state at the end of its clip.</summary>
    public Animator AddTransition(string from, string to)
    {
        _states[from].exits.Add(new Exit(_states[to], null, true));
        return this;
    }

    /// <summary>The common case: the switch "Show" leads from "Hidden" over the clip to "Shown", and back.</summary>
    public Animator AddShowing(Clip clip)
        => AddState("Hidden").AddState("Showing", clip).AddState("Shown").AddState("Hiding", clip, -1)
            .AddTransition("Hidden", "Showing", "Show", true)
            .AddTransition("Showing", "Hiding", "Show", false)
            .AddTransition("Showing", "Shown")
            .AddTransition("Shown", "Hiding", "Show", false)
            .AddTransition("Hiding", "Showing", "Show", true)
            .AddTransition("Hiding", "Hidden");

    public void SetBool(string name, bool value) => _switches[name] = value;

    public bool GetBool(string name) => _switches.GetValueOrDefault(name);

    /// <summary>Enters a state at once, whatever the switches say.</summary>
    public void Play(string name) => Enter(_states[name]);

    internal override void TurnedOn()
    {
        base.TurnedOn();
        engine.posing.Add(this);
    }

    internal override void Pose()
    {
        if (_state is not { } state)
            return;
        var isOver = true;
        if (state.clip is { } clip)
        {
            _time += frame.deltaTime * speed * state.speed;
            isOver = !clip.isLooping && (state.speed < 0 ? _time <= 0 : _time >= clip.length);
            if (clip.isLooping && clip.length > 0)
                _time -= MathF.Floor(_time / clip.length) * clip.length;
            _time = Math.Clamp(_time, 0, clip.length);
            clip.Apply(_time);
        }
        foreach (var exit in state.exits)
        {
            if (exit.name == null ? !isOver : GetBool(exit.name) != exit.value)
                continue;
            Enter(exit.to);
            return;
        }
    }

    /// <summary>Turning back halfway through a clip goes on from there.</summary>
    private void Enter(State next)
    {
        if (next.clip != null && next.clip != _state?.clip)
            _time = next.speed < 0 ? next.clip.length : 0;
        _state = next;
    }

    private sealed record State(string name, Clip? clip, float speed)
    {
        public List<Exit> exits { get; } = [];
    }

    private readonly record struct Exit(State to, string? name, bool value);
}
