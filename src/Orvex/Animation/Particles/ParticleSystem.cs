using System.Numerics;
using System.Runtime.InteropServices;

namespace Orvex;

/// <summary>
/// Throws out particles and moves them until they die. It is drawn by a particle graphic on the same object:
/// on a canvas, or over the table, where the particles' y is the z of the scene.
/// </summary>
public sealed class ParticleSystem : KelvoBehavior
{
    private readonly List<Particle> _particles = [];
    private float _time;
    private float _due;
    private bool _isEmitting;

    /// <summary>Seconds for which it throws out particles, once or again and again.</summary>
    public float duration { get; set; } = 1;

    public bool isLooping { get; set; }
    public bool playAutomatically { get; set; }
    public bool usesUnscaledTime { get; set; }

    /// <summary>Particles a second.</summary>
    public float rate { get; set; } = 10;

    /// <summary>Particles at once, at the start of each round.</summary>
    public int burst { get; set; }

    public int maxParticles { get; set; } = 1000;

    public Spread lifetime { get; set; } = 1;
    public Spread speed { get; set; } = 100;
    public Spread size { get; set; } = 20;
    public Spread rotation { get; set; }
    public Spread spin { get; set; }

    /// <summary>Where particles fly to, in degrees against the clock from the right.</summary>
    public Spread direction { get; set; } = (0, 360);

    /// <summary>Particles start anywhere within this ellipse, given by its radii.</summary>
    public Vector2 area { get; set; }
    public Vector2 gravity { get; set; }

    /// <summary>The part of its speed that a particle keeps after a second.</summary>
    public float drag { get; set; } = 1;

    /// <summary>Over the age of a particle, from 0 to 1.</summary>
    public Curve sizeOverAge { get; set; } = Curve.Constant(1);

    public Gradient colorOverAge { get; set; } = new(Color.White, Color.White.WithAlpha(0));

    /// <summary>In the world: where particles are pulled to, as far as their weight goes below 1.</summary>
    public Vector3? target { get; set; }

    /// <summary>How much a particle still follows its own way, over its age: 1 all, 0 it has reached the target.</summary>
    public Curve weightOverAge { get; set; } = Curve.Constant(1);

    public ReadOnlySpan<Particle> particles => CollectionsMarshal.AsSpan(_particles);
    public int count => _particles.Count;

    /// <summary>True until the last particle is gone.</summary>
    public bool isPlaying => _isEmitting || _particles.Count > 0;

    public void Play()
    {
        foreach (var system in GetComponentsInChildren<ParticleSystem>())
            system.Begin();
    }

    /// <summary>Throws out no more; the living particles fly on unless they are cleared.</summary>
    public void Stop(bool clear = false)
    {
        foreach (var system in GetComponentsInChildren<ParticleSystem>(true))
            system.End(clear);
    }

    /// <summary>Where a particle is seen, with the pull of the target.</summary>
    public Vector2 PlaceOf(in Particle particle)
    {
        if (target is not { } aim)
            return particle.position;
        var end = transform.InverseTransformPoint(aim);
        var isOnTable = GetComponent<Visual>() is SceneParticleGraphic;
        return Vector2.Lerp(new Vector2(end.X, isOnTable ? end.Z : end.Y), particle.position, weightOverAge.Evaluate(particle.age));
    }

    protected override void OnEnabled()
    {
        if (playAutomatically)
            Begin();
    }

    protected override void OnDisabled() => End(true);

    protected override void OnUpdate()
    {
        if (!isPlaying)
            return;
        var seconds = usesUnscaledTime ? frame.unscaledDeltaTime : frame.deltaTime;
        Move(seconds);
        if (_isEmitting)
            Emit(seconds);
        RefreshDrawing();
    }

    private void Begin()
    {
        _time = 0;
        _due = 0;
        _isEmitting = true;
        Add(burst);
    }

    private void End(bool clear)
    {
        _isEmitting = false;
        if (!clear || _particles.Count == 0)
            return;
        _particles.Clear();
        RefreshDrawing();
    }

    private void RefreshDrawing() => GetComponent<Visual>()?.SetDirty();

    private void Move(float seconds)
    {
        var slowing = MathF.Pow(drag, seconds);
        var alive = 0;
        foreach (var old in CollectionsMarshal.AsSpan(_particles))
        {
            var particle = old;
            particle.remainingLifetime -= seconds;
            if (particle.remainingLifetime <= 0)
                continue;
            particle.velocity = (particle.velocity + gravity * seconds) * slowing;
            particle.position += particle.velocity * seconds;
            particle.rotation += particle.spin * seconds;
            _particles[alive++] = particle;
        }
        _particles.RemoveRange(alive, _particles.Count - alive);
    }

    private void Emit(float seconds)
    {
        var left = Math.Min(seconds, duration - _time);
        _time += seconds;
        _due += Math.Max(0, left) * rate;
        Add((int)_due);
        _due -= (int)_due;
        if (_time < duration)
            return;
        _isEmitting = isLooping;
        if (!isLooping)
            return;
        _time = duration > 0 ? _time % duration : 0;
        Add(burst);
    }

    private void Add(int number)
    {
        var random = engine.random;
        for (; number > 0 && _particles.Count < maxParticles; number--)
        {
            var (sin, cos) = MathF.SinCos(direction.At(random.value) * MathF.PI / 180);
            var life = Math.Max(lifetime.At(random.value), .001f);
            _particles.Add(new Particle
            {
                position = area * random.insideUnitCircle,
                velocity = new Vector2(cos, sin) * speed.At(random.value),
                startLifetime = life,
                remainingLifetime = life,
                size = size.At(random.value),
                rotation = rotation.At(random.value),
                spin = spin.At(random.value),
                seed = random.value,
            });
        }
    }
}
