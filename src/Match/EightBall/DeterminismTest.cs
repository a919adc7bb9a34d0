using System.Collections;
using System.Threading.Tasks;
using Billiard.Physics;
using Billiard.Physics.Results;
using Client.Core.SinglePlayer;
using Common.Core.Configuration;
using Orvex;
using Quelnum;

namespace Client.Core;

/// <summary>
/// Shows whether this device computes the same table as all others, to the last bit: a rack, a break and a second shot have
/// to end in known hashes.
/// </summary>
public sealed class DeterminismTest : KelvoBehavior, IPointerClick
{
    public const string SceneName = "Determinism";

    // of the configuration's practice rack; new values of the physics or the rack need new ones
    private const string LoadResult = "da0db82f3fff55578bf02717db011965";
    private const string Hit1Result = "a05d24b1c6414c16a56146d34aa76ed0";
    private const string Hit2Result = "33ceb161438ef742f29729ab7a134433";

    private Text _results = null!;

    public string results => _results.text;

    public static void Define(Scenes scenes) => scenes.Define(SceneName, static () => [Nodes.New(out DeterminismTest _).sceneObject]);

    /// <summary>
    /// A break that nobody sees, on a thread of its own while the table is painted: otherwise the first shot of a player waits
    /// until its code is compiled.
    /// </summary>
    public static Task PrepareFirstShot(CoreConfiguration config) => Task.Run(() =>
    {
        using var physics = CreateTable(config);
        physics.SetResultsMask(ResultsMask.Events);
        Break(physics);
        physics.Simulate(200);
    });

    public void OnPointerClick(PointerEvent pointer) => Exit();

    protected override Node Build() => Nodes.Box(
        Nodes.Text("", 32).With<Text>(text => text.raycastTarget = false).Fill().As(out _results),
        Nodes.Text("Exit", 40).With<TouchArea>().Size(240, 96).At(Anchor.Bottom, 0, 60)).With<Canvas>();

    protected override void OnStarted() => StartProcedure(Run());

    private static void Exit() => BilliardUi.ExitToMainMenu();

    private IEnumerator Run()
    {
        _results.text = "Test results:\n";
        yield return null;

        using var physics = CreateTable(new CoreConfigurationLoader().Load());
        Report("load", "Load", physics, LoadResult);

        // the number of steps at a time makes no difference
        yield return Hit(physics, 100);
        Report("hit 1", "Hit1", physics, Hit1Result);
        yield return Hit(physics, 10000);
        Report("hit 2", "Hit2", physics, Hit2Result);
    }

    private static BilliardPhysics CreateTable(CoreConfiguration config)
    {
        var rack = config.core.ballPositionsConfigPractice;
        var physics = new BilliardPhysics(
            ConfigPhysicsHelpers.GetPhysicsConfig(config.core.physicsConfig), ConfigPhysicsHelpers.GetTableConfig(config.tablesConfig.clubTable));
        physics.SetResultsMask(ResultsMask.None);
        for (var i = 0; i < rack.balls.Length; i++)
            physics.AddBall((QVector2)rack.balls[i].position, (quelnum)rack.ballsRadius, QQuaternion.identity, i, 0);
        return physics;
    }

    private static void Break(BilliardPhysics physics) =>
        physics.Hit(0, (quelnum)4f, new QVector2((quelnum)1f, quelnum.Zero), QVector2.zero);

    private static IEnumerator Hit(BilliardPhysics physics, int stepsAtATime)
    {
        Break(physics);
        while (!physics.sleeping)
        {
            physics.Simulate(stepsAtATime);
            yield return null;
        }
    }

    private void Report(string logName, string name, BilliardPhysics physics, string expected)
    {
        var hash = physics.GetHash().ToString();
        engine.log.Message($"Hash after {logName}={hash}");
        _results.text += $"\n{name} hash:\n{hash}\n"
            + (hash == expected ? "<color=green>Passed</color>\n" : "<color=red>Failed</color>\n");
    }
}
