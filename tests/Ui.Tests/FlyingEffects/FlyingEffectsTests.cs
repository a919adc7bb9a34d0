/*
 * Checks when flying effects take off, land and report their end, through the running scenario and
 * on a particle widget used directly. The constructor builds a menu stage from the
 * FlyingEffectsMenu template, sets out a start and a finish place, and starts the scenario as a
 * process. Tests then queue effects in the shared sequence and call Step, which moves the engine
 * and then the driver that runs the scenario. What the scenario throws ends up in the failures
 * list of the stage.
 */
using System.Numerics;
using Common.FlyingEffects;
using Common.Ui.Graphics.FlyingParticles;
using Orvex;
using QuarnMobile.Processes;
using Ui.Tests.MenuSystem;

namespace Ui.Tests.FlyingEffects;

public class FlyingEffectsTests
{
    /// <summary>
    /// Must exist before the stage, which reads Engine.current while it is being built.
    /// </summary>
    private readonly Engine _engine = new();
    private readonly ProcessorDriver _driver = new();
    private readonly FlyingEffectsSequence _sequence = new();
    private readonly MenuStage _stage;
    private readonly Transform _start;
    private readonly Transform _finish;

    public FlyingEffectsTests()
    {
        Nodes.Original<FlyingEffectsMenu>(out var menu);
        _stage = new MenuStage(menu);
        _start = AddPlace(200);
        _finish = AddPlace(1700);
        new ParallelProcessor(_driver, _stage).StartProcess(new FlyingEffectsScenario(_stage.manager, _sequence).Process);
        Step(3);
    }

    [Fact]
    public void AllEffectsOfAFrameFlyAtOnceAndReportTheirEnd()
    {
        var log = new List<string>();
        Add(FlyingEffectType.Hard, () => log.Add("gems"));
        Add(FlyingEffectType.Hard, () =>
        {
            log.Add("more gems");
            // Queued from inside a callback, so this effect can't start before the second gems
            // effect has ended.
            Add(FlyingEffectType.SoftChips, () => log.Add("coins"));
        });
        Step(1);
        Assert.Equal((2, false), (FlyingCount(), _sequence.hasEffectsToShow));
        while (log.Count < 2)
            Step(1);
        // Both gems effects are over by now, so the one still in flight is the chips effect that
        // the callback queued.
        Assert.Equal(1, FlyingCount());
        Step(120);
        Assert.Equal((0, 3, "coins"), (FlyingCount(), log.Count, log[^1]));
        Assert.Empty(_stage.failures);
    }

    [Fact]
    public void NothingFliesOnToATargetThatIsGone()
    {
        var hasEnded = false;
        Add(FlyingEffectType.ClubPoints, () => hasEnded = true);
        Step(10);
        Assert.Equal((1, false), (FlyingCount(), hasEnded));
        // Switching the target off ends the flight in the next frame, and onFinished must still be
        // called so that whoever waits for it can go on.
        _finish.sceneObject.SetActive(false);
        Step(1);
        Assert.Equal((0, true), (FlyingCount(), hasEnded));
    }

    [Fact]
    public void AnUnknownEffectEndsTheScenario()
    {
        // No effect has the value 77, and the exception lands in the stage because the processor
        // got it as its exception handler.
        Add((FlyingEffectType)77, null);
        Step(1);
        Assert.IsType<ArgumentOutOfRangeException>(_stage.failures.Single());
    }

    [Fact]
    public void ParticlesFollowAMovingTargetAndTellHowManyArrived()
    {
        Nodes.New(() => new TargetParticlesFlyingWidget("gem"), out var widget).rect.SetParent(_stage.root.transform, false);
        widget.sceneObject.Wake();
        var particles = widget.GetComponent<ParticleSystem>()!;
        var progress = new List<float>();
        var starts = 0;
        var flying = new TargetFlyingParticlesParams
        {
            startPosition = _start, finishPosition = _finish, particlesCount = 9, onFlyingStarted = () => starts++, onProgress = progress.Add,
        };
        widget.StartFlying(flying);
        Assert.Equal(20, particles.rate, .01f);
        Step(30);
        // The target moves by 300 in mid-flight: one frame later the particles must aim at the new
        // place, with no second start reported.
        _finish.position += new Vector3(0, 300, 0);
        Step(1);
        Assert.Equal((_finish.position, 1, false), (particles.target, starts, widget.isFinished));
        Step(90);
        Assert.Equal((true, 1, 1), (widget.isFinished, progress[^1], starts));

        progress.Clear();
        widget.StartFlying(flying);
        Step(10);
        // Ten frames are too few for an arrival, so the cut flight must count as finished with no
        // progress told and no particles left.
        widget.sceneObject.SetActive(false);
        Assert.Equal((true, 0), (widget.isFinished, particles.count));
        Assert.Empty(progress);
    }

    private void Add(FlyingEffectType type, Action? onFinished) => _sequence.AddEffect(new FlyingEffectsSequence.EffectContext
    {
        FlyingEffectType = type, startTransform = _start, finishTransform = _finish, itemsCount = 5, onFinished = onFinished,
    });

    private int FlyingCount() => _stage.root.GetComponentsInChildren<TargetParticlesFlyingWidget>().Length;

    private Transform AddPlace(float x)
    {
        var place = new SceneObject("place", _stage.root);
        place.rect.position = new Vector3(x, 500, 0);
        return place.transform;
    }

    private void Step(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _engine.Step();
            _driver.Update();
        }
    }
}
