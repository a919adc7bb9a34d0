using System.Collections;
using System.Numerics;
using Common.Core.Processes.UserInputs.Api;
using Orvex;

namespace Common.Core.Visualizers.BallHighlights;

using BilliardBall = BilliardBall.BilliardBall;

/// <summary>Rings around the balls that matter now, and a flash where one was tapped.</summary>
public sealed class BilliardBallsHighlighter : KelvoBehavior, IAimBallHighlighter, IBallAimHintHighlighter
{
    private const int ExpectedRings = 8;

    private readonly List<BilliardBallHighlighter> _active = new(ExpectedRings);
    private SceneObject _root = null!;
    private BilliardAimBallHighlighter _aimBallHighlighter = null!;
    private Pool<BilliardBallHighlighter> _pool = null!;
    private Procedure? _timedHighlight;

    public event Action? onHighlightingChanged;

    public bool isHighlighting => _timedHighlight is { isRunning: true };

    public void HighlightAimBall(Vector3 ballWorldPosition) => _aimBallHighlighter.StartHighlight(ballWorldPosition);

    public void HighlightWithTimer(IReadOnlyList<BilliardBall> balls, float seconds)
    {
        if (isHighlighting)
            throw new Exception("HighlightWithTimer is already active");
        _timedHighlight = StartProcedure(Highlight(balls, seconds));
        onHighlightingChanged?.Invoke();
    }

    public void StopHighlightAnimated()
    {
        HideAnimated();
        if (!isHighlighting)
            return;
        _timedHighlight!.Stop();
        _timedHighlight = null;
        onHighlightingChanged?.Invoke();
    }

    protected override Node Build() =>
        Nodes.Box(new Node("Rings").As(out _root), Nodes.New(out _aimBallHighlighter));

    protected override void OnCreated()
    {
        Nodes.Original(out BilliardBallHighlighter template);
        _pool = new Pool<BilliardBallHighlighter>(template, _root.transform, ExpectedRings);
    }

    protected override void OnUpdate()
    {
        for (var i = _active.Count - 1; i >= 0; i--)
            if (!_active[i].showing)
                Return(i);
    }

    private IEnumerator Highlight(IReadOnlyList<BilliardBall> balls, float seconds)
    {
        Highlight(balls);
        yield return new WaitSeconds(seconds);
        HideAnimated();
        _timedHighlight = null;
        onHighlightingChanged?.Invoke();
    }

    private void Highlight(IReadOnlyList<BilliardBall> balls)
    {
        for (var i = _active.Count - 1; i >= 0; i--)
            Return(i);
        foreach (var ball in balls)
        {
            var ring = _pool.GetObject();
            ring.sceneObject.SetActive(true);
            ring.StartHighlight(ball);
            _active.Add(ring);
        }
    }

    private void HideAnimated()
    {
        foreach (var ring in _active)
            ring.StopHighlight();
    }

    private void Return(int index)
    {
        _pool.ReturnObject(_active[index]);
        _active.RemoveAt(index);
    }
}
