/*
 * Checks the life of a template: an original that is built but sleeps, and the live copies made
 * from it. Card and Star log their callbacks into the card's list of calls, so the expected lists
 * fix both which callbacks ran and in what order. A copy builds its own nodes and wakes with its
 * parent, while the original stays at its build step.
 */
using System.Reflection;
using static Orvex.Nodes;

namespace Orvex;

public class TemplateTests
{
    private readonly Engine _engine = new();

    [Fact]
    public void AnOriginalIsBoundButSleepsAndItsCopiesLive()
    {
        _engine.resources.DefineOriginals(Assembly.GetExecutingAssembly());
        var original = _engine.resources.Load<Card>("Prefabs/Widgets/Card")!;
        _engine.Step();
        // The engine step brings no further callback, yet the stars are already bound and 300
        // wide.
        Assert.Equal(["build"], original.calls);
        Assert.Equal(300, original.stars[0].rect.size.X);
        Assert.Same(original, Assert.Single(_engine.resources.LoadAll<KelvoBehavior>("Prefabs")));
        Assert.Null(_engine.resources.Load<Clip>("Prefabs/Widgets/Card"));

        var parent = new SceneObject("parent");
        var copy = original.Instantiate(parent.transform);
        Assert.Equal(["build", "created", "star created", "enabled"], copy.calls);
        Assert.Same(parent, copy.sceneObject.parent);
        // The null between the stars and the box leaves no child behind.
        Assert.Equal(["Star", "Star", "last"], copy.transform.children.Select(child => child.name));
        Assert.NotSame(original.stars[0], copy.stars[0]);

        parent.SetActive(false);
        var sleeping = original.Instantiate(parent.transform);
        // Under an inactive parent a copy stops after its build; activating the parent enables it.
        Assert.Equal(["build"], sleeping.calls);
        parent.SetActive(true);
        Assert.Contains("enabled", sleeping.calls);
    }

    [Fact]
    public void WithoutATemplateNothingCanBeCopied()
        => Assert.Throws<InvalidOperationException>(() => new SceneObject("plain").Instantiate());

    [Original("Prefabs/Widgets/Card")]
    private sealed class Card : KelvoBehavior
    {
        private RectTransform _last = null!;
        private Star[] _stars = null!;

        public List<string> calls { get; } = [];
        public Star[] stars => _stars;

        protected override Node Build()
        {
            calls.Add("build");
            return Row(
                Many(2, out _stars),
                null,
                Box().Name("last").As(out _last));
        }

        protected override void OnCreated() => calls.Add("created");

        protected override void OnEnabled()
        {
            Assert.Equal("last", _last.name);
            calls.Add("enabled");
        }
    }

    private sealed class Star : KelvoBehavior
    {
        protected override Node Build() => Box().Size(300, 100);

        protected override void OnCreated()
        {
            var card = GetComponentInParent<Card>()!;
            // With two stars on a card, this lets the first one log alone.
            if (card.stars[0] == this)
                card.calls.Add("star created");
        }
    }
}
