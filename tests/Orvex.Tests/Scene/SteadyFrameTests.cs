/*
 * Checks that a frame in which a clip, a procedure, a scroll view and a hundred laid-out rows are
 * alive allocates no managed memory.
 */
using System.Collections;
using static Orvex.Nodes;

namespace Orvex;

public class SteadyFrameTests
{
    [Fact]
    public void ASteadyFrameAllocatesNothing()
    {
        var engine = new Engine();
        var canvas = new SceneObject("canvas");
        canvas.AddComponent<Canvas>();
        for (var i = 0; i < 100; i++)
            new Node(canvas).Add(Row(Box().Size(10, 10), Spacer(), Box(Box(), Box()).Size(10, 10)).Size(100, 20));
        var player = new SceneObject("player", canvas).AddComponent<ClipPlayer>();
        // Looped, so the clip is still moving its object while the measured frames run.
        player.clip = player.Add("turn", 1).Track(value => player.rect.anchoredPosition = new(value, 0), 0, 9).Loop();
        player.StartProcedure(Wait());
        var scroll = new SceneObject("scroll", canvas).AddComponent<ScrollView>();
        scroll.content = new SceneObject("content", scroll.sceneObject).rect;
        // Warms up first, so that what is allocated once, such as lists that grow, is not counted.
        for (var i = 0; i < 90; i++)
            engine.Step();
        // Counts this thread alone, so tests running on others do not disturb the result.
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 90; i++)
            engine.Step();
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }

    private static IEnumerator Wait()
    {
        while (true)
            yield return null;
    }
}
