/*
 * Sets up the engine, the assets and the static containers a table needs, loads its scene and lets
 * a test drive it frame by frame. Time passes in Step alone, which the other helpers are built on.
 * Exceptions reach the test through the engine's log: they are collected there and thrown by the
 * next check in Step. Dispose must follow, since it takes back what the constructor put into the
 * containers.
 */
using Client.Core;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Common.Core.Processes;
using Common.Ui.Buttons;
using Orvex;
using Quelnum;
using QuarnMobile.SoundManager;

namespace Match.Tests.EightBall;

using Billiard = Client.Core.Billiard;

/// <summary>A table without a window, stepped by hand. What it throws fails the test.</summary>
internal class TestTable : IDisposable
{
    private const float FrameTime = 1 / 10f;

    private readonly List<string> _exceptions = [];

    public TestTable(Func<Engine, IBilliardParameters> createParameters, int seed = 1)
    {
        engine = new Engine { random = new RandomNumbers(new Random(seed)) };
        engine.log.onLine += line =>
        {
            if (line.kind == LogKind.Exception)
                _exceptions.Add(line.stackTrace);
        };
        MatchAssets.Define(engine.resources);
        engine.resources.DefineOriginals(typeof(Billiard).Assembly);
        BilliardScene.Define(engine.scenes);
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
        SoundManagerStaticContainer.Put(new TestSoundManager());
        UiInputSingleTouchLimiterStaticContainer.Put(new UiInputSingleTouchLimiter());
        // Comes after the containers are filled, as the callbacks of some tests change the
        // configuration, and before the scene is loaded, as its objects find their parameters in
        // this static property.
        Billiard.billiardParameters = createParameters(engine);
        engine.scenes.Load(BilliardScene.Name, true);
        Step();
    }

    public Engine engine { get; }
    public Billiard table => Billiard.instance;

    public void StepUntil(Func<bool> condition, int longestSeconds = 120)
    {
        // The condition is checked before the first step, so one that already holds costs no time.
        // 120 seconds make about 1200 steps of 0.1.
        for (var left = longestSeconds / FrameTime; !condition(); left--)
        {
            if (left < 0)
                throw new TimeoutException();
            Step();
        }
    }

    public void Step(float seconds = FrameTime)
    {
        engine.Step(seconds);
        // The list isn't emptied, so after one exception all further steps throw as well.
        if (_exceptions.Count > 0)
            throw new Exception(string.Join("\n", _exceptions));
    }

    public void Click(KelvoBehavior button)
    {
        engine.pointer.Press(0, button.rect.worldRect.center);
        // Press and release fall into separate frames, as they do with a finger.
        Step();
        engine.pointer.Release(0, button.rect.worldRect.center);
        Step();
    }

    /// <summary>Shoots as a player would; the angle is in degrees, 180 along the table.</summary>
    public void Shoot(float angle, float pull = 1)
    {
        table.inputCueAngleController.SetCueAngle((quelnum)angle, true);
        // Angle and pull must be set before the hit, which takes no values of its own.
        Pull(pull);
        table.inputHitController.Hit();
    }

    /// <summary>
    /// The force follows from the pull through the cue in use, so both values always fit together.
    /// </summary>
    public void Pull(float pull) => table.inputCuePullController.Set(pull, (quelnum)table.cueDeckModel.GetNormalizedForce(pull));

    public void Dispose()
    {
        engine.scenes.Unload(engine.scenes.Get(BilliardScene.Name)!);
        // Steps the engine directly, because Step would throw collected exceptions again and keep
        // the containers from being popped. They are popped last, as objects may still need them
        // while the scene unloads.
        engine.Step();
        CoreConfigurationStaticContainer.Pop();
        SoundManagerStaticContainer.Pop();
        UiInputSingleTouchLimiterStaticContainer.Pop();
    }
}
