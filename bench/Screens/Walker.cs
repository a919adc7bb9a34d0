using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Client.Core;
using Client.Ui.LoadingMenu;
using Client.Ui.LobbyTopMenu;
using Client.Ui.MainMenu;
using Orvex;
using QuarnMobile.Ui.ActivityMenuComponents.NoAnimation;
using QuarnMobile.Ui.MenuSystem;

/// <summary>Times the start, clicks through all stops as often as it is told, rests in the lobby, and closes the game.</summary>
internal sealed class Walker : KelvoBehavior
{
    private const int Mouse = -1;
    private const float Patience = 20;
    private const float RestSeconds = 8;

    private readonly List<string> _path = [];
    private Window _window = null!;
    private Stop? _stop;
    private bool _isFirstRound = true;
    private TimeSpan _processorTime;

    private static double sinceStart => (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalSeconds;
    private IEnumerable<BaseMenu> menus => engine.canvases.Select(canvas => canvas.GetComponent<BaseMenu>()).OfType<BaseMenu>();
    private bool isAtRest => !menus.Any(menu => menu.inTransition);
    private string screen => menus.LastOrDefault(menu => menu is not LobbyTopMenu && menu.GetComponent<NoAnimationActivityMenuComponent>() == null)?.name ?? "";

    public static void Begin(Window window, int rounds)
    {
        var walker = new SceneObject("Walker").AddComponent<Walker>();
        walker.engine.scenes.Keep(walker.sceneObject);
        walker._window = window;
        walker.engine.log.onLine += line =>
        {
            if (line.kind == LogKind.Exception)
                walker.engine.Quit(1);
        };
        walker.StartProcedure(walker.Walk(rounds));
    }

    protected override void OnUpdate()
    {
        var before = _processorTime;
        _processorTime = Environment.CpuUsage.TotalTime;
        _stop?.Note(_isFirstRound, _window.busyTime, _processorTime - before);
    }

    private IEnumerator Walk(int rounds)
    {
        yield return UntilSeen<LoadingMenu>();
        var loading = sinceStart;
        yield return UntilSeen<MainMenu>();
        Console.WriteLine($"Start: loading screen after {loading:0.00} s, lobby after {sinceStart:0.00} s");
        _path.Add(nameof(MainMenu));
        for (var round = 1; round <= rounds; round++, _isFirstRound = false)
        {
            yield return CloseNews();
            yield return Look(Stop.lobby);
            _stop = null;
            Console.WriteLine($"Memory after round {round}, at {sinceStart / 60:0.0} min: {Environment.WorkingSet >> 20} MB, of them objects {GC.GetTotalMemory(true) >> 20} MB");
        }
        yield return CloseNews();
        if (rounds > 0)
        {
            yield return Rest();
            Console.WriteLine($"\n{Stop.Header}\n{string.Join('\n', Stop.lobby.all)}");
        }
        engine.Quit();
    }

    private IEnumerator UntilSeen<T>() where T : BaseMenu
    {
        yield return new WaitUntil(() => menus.OfType<T>().Any());
        // it is drawn at the end of this frame
        yield return null;
    }

    private IEnumerator CloseNews()
    {
        do
        {
            yield return GoBack();
            yield return new WaitRealSeconds(1.2f);
        }
        while (screen != nameof(MainMenu));
    }

    private IEnumerator Rest()
    {
        var before = Environment.CpuUsage.TotalTime;
        yield return new WaitRealSeconds(RestSeconds);
        Console.WriteLine($"Untouched lobby: {(Environment.CpuUsage.TotalTime - before).TotalSeconds / RestSeconds:0 %} of a core");
    }

    private IEnumerator Look(Stop stop)
    {
        _stop = stop;
        yield return new WaitRealSeconds(stop.seconds);
        yield return Scroll();
        _path.Add(screen);
        foreach (var next in stop.further)
        {
            yield return Use(next.button, then: Look(next));
            yield return GoBack();
        }
        _path.RemoveAt(_path.Count - 1);
    }

    /// <summary>To any screen on the way here; a tab has never left it.</summary>
    private IEnumerator GoBack()
    {
        for (var end = frame.unscaledTime + Patience; !_path.Contains(screen);)
        {
            if (frame.unscaledTime > end)
                throw new InvalidOperationException($"Escape doesn't leave {screen}");
            engine.PressBack();
            yield return new WaitRealSeconds(.15f);
            yield return new WaitUntil(() => isAtRest);
        }
    }

    /// <summary>The longest list in view, away and back.</summary>
    private IEnumerator Scroll()
    {
        const int Frames = 15;
        var list = engine.canvases.SelectMany(canvas => canvas.GetComponentsInChildren<ScrollView>())
            .Where(view => view.content != null && engine.pointer.FindPlace(view.sceneObject) != null).MaxBy(view => view.content!.size.Length());
        for (var step = 0; list != null && step < 2 * Frames; step++)
        {
            list.OnWheel(new Vector2(0, step < Frames ? -1 : 1));
            yield return null;
        }
    }

    /// <summary>Gives up where the button doesn't come: events end, and offers get in the way.</summary>
    private IEnumerator Use(string button, IEnumerator then)
    {
        if (button == Stop.Escape)
        {
            engine.PressBack();
            yield return then;
            yield break;
        }
        var from = Find(button);
        for (var end = frame.unscaledTime + Patience; from == null; from = Find(button))
        {
            if (frame.unscaledTime > end)
            {
                Console.Error.WriteLine($"There is no \"{button}\" on {screen}");
                yield break;
            }
            yield return new WaitRealSeconds(.1f);
        }
        var place = from.Value;
        engine.pointer.Press(Mouse, place);
        yield return null;
        for (var step = 0; button == Stop.Pull && step < 15; step++)
        {
            engine.pointer.Move(Mouse, place -= new Vector2(0, 24 * engine.density));
            yield return null;
        }
        engine.pointer.Release(Mouse, place);
        yield return then;
    }

    private Vector2? Find(string button)
    {
        if (button != Stop.Pull)
            return isAtRest ? FindButton(button) : null;
        return Billiard8Pool.instance is { state: Pool8States.Control } ? new Vector2(88 * engine.density, engine.screenSize.Y * .7f) : null;
    }

    private Vector2? FindButton(string name) => engine.canvases.Reverse().SelectMany(canvas => canvas.GetComponentsInChildren<Component>())
        .Where(component => component is Text text ? text.text.Equals(name, StringComparison.OrdinalIgnoreCase) : component.GetType().Name == name)
        .Select(component => component is Text ? component.GetComponentInParent<IButton>() : component.GetComponentInChildren<IButton>())
        .OfType<Component>().Select(button => engine.pointer.FindPlace(button.sceneObject)).Where(place => place != null)
        .MinBy(place => Math.Abs(place!.Value.X - engine.screenSize.X / 2));
}
