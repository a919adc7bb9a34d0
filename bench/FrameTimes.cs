/*
 * Measures the cost of frames while one thing at a time changes on a crowded screen. Run opens the
 * window and adds this behavior to a canvas; Build lays out the menu, and OnStarted starts the
 * procedure that goes through the scenes in order. Each scene hands a change to the second
 * Measure, which applies it once a frame and prints a row with the median and 95th percentile of
 * the busy time, the processor time and the allocated bytes. The scenes share one screen, so each
 * begins with what the earlier ones left, and the last step quits the engine.
 */
using System.Collections;
using System.Diagnostics;
using System.Numerics;
using Art.Icons;
using Art.Table;
using Art.Theme;
using Common.Core.BilliardBall;
using Common.Core.Presentation;
using Common.Core.Visualizers.Table;
using Orvex;
using static Orvex.Nodes;

/// <summary>Plays a screen as full as any in the game in a window of 1280 × 720 and tells what its frames take.</summary>
internal sealed class FrameTimes : KelvoBehavior
{
    private const int Frames = 200;

    private static Window _window = null!;

    private Text _clock = null!;
    private RectTransform _gem = null!;
    private SceneObject _menu = null!;

    public static void Run()
    {
        var engine = new Engine(TimeProvider.System) { frame = { targetFrameRate = 1000 } };
        // Sent to standard error, which keeps log lines out of the table on standard output.
        engine.log.onLine += line => Console.Error.WriteLine(line.text);
        Icons.AddTo(engine.textAssets);
        engine.resources.DefineOriginals(typeof(Pool8Table).Assembly);
        _window = new Window(engine, "Frame times", 1280, 720);
        new Node(new SceneObject("Canvas").AddComponent<Canvas>().sceneObject).Add(New(out FrameTimes _));
        _window.Run();
        _window.Dispose();
    }

    protected override Node Build() =>
        Box(
            Image(new Room(Palette.room).ToSprite()).Fill(),
            Row(Enumerable.Range(0, 5).Select(Card).ToArray()).Spacing(24).Align(Anchor.Center).Fill(),
            Text("0", 40).As(out _clock).At(Anchor.TopRight, -40, -20),
            Image(Icons.Sprite("gem")).Size(100, 100).As(out _gem).At(Anchor.Center))
        .Fill().As(out _menu);

    protected override void OnStarted() => StartProcedure(Measure());

    /// <summary>
    /// Four rows of three icons, so the five cards show 60 in all. Card 0 uses indices 0 to 11 and
    /// card 1 uses 1 to 12, so neighbours share most of their pictures.
    /// </summary>
    private static Node Card(int number) =>
        Column(
            Image(new PictureField(Palette.azure, false).ToSprite()).Size(280, 200),
            Row(Many(number)).Spacing(8),
            Row(Many(number + 3)).Spacing(8),
            Row(Many(number + 6)).Spacing(8),
            Row(Many(number + 9)).Spacing(8))
        .Padding(24).Spacing(12).Size(340, 800).With<Image>(image => image.sprite = new Paper(26).ToSprite());

    /// <summary>
    /// The remainder keeps the index within the list of names however large the number gets.
    /// </summary>
    private static Node?[] Many(int number) => Enumerable.Range(number, 3).Select(static index => (Node?)
        Column(
            Image(Icons.Sprite(Icons.Names.ElementAt(index * 5 % Icons.Names.Count))).Size(64, 64),
            Text($"{index * 137}", 24, Color.Hex(0x16343E)))).ToArray();

    private IEnumerator Measure()
    {
        var group = _menu.GetOrAdd<CanvasGroup>();
        yield return Measure("nothing changes", static _ => { });
        yield return Measure("a number counts", frame => _clock.text = frame.ToString());
        yield return Measure("one icon moves", frame => _gem.anchoredPosition = new Vector2(frame, 0));
        yield return Measure("the whole menu moves and fades", frame =>
        {
            // Both values repeat after 24 frames: the offset runs from 0 to 23 and the alpha from
            // 0.5 to 0.96.
            _menu.rect.anchoredPosition = new Vector2(0, frame % 24);
            group.alpha = .5f + frame % 24 * .02f;
        });
        // The last measured frame is 199, and 199 % 24 = 7 leaves the alpha at 0.64. Without this
        // the next scenes would draw a half-faded menu.
        group.alpha = 1;
        yield return Measure("one screen fades into the next", frame =>
        {
            // Begins a fade on frames 0, 12, 24 and so on up to 192, which makes 17 within the 200
            // measured frames.
            if (frame % 12 == 0)
                engine.renderer.FadeLastPicture();
        });
        yield return Measure("everything is drawn anew", _ => engine.renderer.Invalidate());
        // The menu is made transparent, not destroyed, before the match is set up beside it.
        group.alpha = 0;
        var balls = new List<BallView>();
        new Node(new SceneObject("Match")).Add(New(out MatchStage stage));
        engine.resources.Load<TableVisualizationContainer>(Pool8Table.Path)!.Instantiate(stage.table.transform);
        for (var i = 0; i < 16; i++)
        {
            new Node(stage.ballViewFactory.sceneObject).Add(New(out BallView ball));
            ball.SetTexture(i);
            ball.SetRadius(Ball.Radius);
            balls.Add(ball);
        }
        yield return Measure("sixteen balls roll over the table", frame =>
        {
            for (var i = 0; i < balls.Count; i++)
            {
                // Each ball follows its own ellipse, one radian ahead of the ball before it. The
                // half axes grow from 0.1 by 0.05 for ball 0 to 1.0 by 0.5 for ball 15.
                var (sin, cos) = MathF.SinCos(frame * .03f + i);
                balls[i].transform.position = new Vector3(cos * (.1f + i * .06f), Ball.Radius, sin * (.05f + i * .03f));
                balls[i].transform.rotation = Quaternion.CreateFromYawPitchRoll(0, frame * .2f, i);
            }
        });
        new Node(sceneObject.parent!).Add(New(out LongList list));
        list.Fill();
        var scroll = list.GetComponentInChildren<ScrollView>()!;
        // Goes from 1000 to 4980 over the measured frames. The warm-up uses the same positions up
        // to 1580, and then the list jumps back to 1000.
        yield return Measure("a list of 1,000 rows scrolls", frame => scroll.content!.anchoredPosition = new Vector2(0, 1000 + frame * 20));
        list.sceneObject.Destroy();
        engine.Quit();
    }

    private static IEnumerator Measure(string name, Action<int> change)
    {
        // the first frames paint what is kept afterwards
        for (var i = 0; i < 30; i++)
        {
            change(i);
            yield return null;
        }
        // Created before the first reading, as is the process object, so neither counts among the
        // bytes of the frames.
        var times = new double[Frames];
        var process = Process.GetCurrentProcess();
        // The two figures differ in reach: processor time covers all threads of the process, the
        // bytes only the current one.
        var (processor, bytes) = (process.TotalProcessorTime, GC.GetAllocatedBytesForCurrentThread());
        for (var i = 0; i < Frames; i++)
        {
            change(i);
            yield return null;
            // Read after the yield, when the frame with the change has had its turn.
            times[i] = _window.busyTime.TotalMilliseconds;
        }
        // Taken before the refresh, the sorting and the printing, so that their allocations stay
        // out of the result.
        bytes = GC.GetAllocatedBytesForCurrentThread() - bytes;
        // Drops what the process object may have cached, so the second reading is current.
        process.Refresh();
        processor = process.TotalProcessorTime - processor;
        // The percentiles are read by position, which needs sorted times: index 100 for the median
        // and 190 for the 95th percentile.
        Array.Sort(times);
        Console.WriteLine($"| {name} | {times[Frames / 2]:0.0} | {times[Frames * 95 / 100]:0.0} | "
            + $"{processor.TotalMilliseconds / Frames:0.0} | {bytes / Frames} |");
    }
}
