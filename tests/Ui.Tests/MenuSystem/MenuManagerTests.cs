/*
 * Checks the menu manager: which menus are on, their sort orders, the use of handles, the capacity
 * and the pooling of instances. The constructor gives three menu templates to a stage, which
 * supplies the pool, the services and a group starting at sort order 300 with steps of 2. Showing
 * a menu returns handles for hiding and stashing it, and these work only while that menu is
 * current. Operations begun with a Start method need engine steps to finish, while the Immediately
 * methods act within the call.
 */
using System.Numerics;
using Orvex;
using QuarnMobile.Ui.ActivityMenuComponents.NoAnimation;
using QuarnMobile.Ui.ActivityMenuComponents.RootMenu;
using QuarnMobile.Ui.ActivityMenuComponents.SnapshotBackground;
using QuarnMobile.Ui.AnimationController;
using QuarnMobile.Ui.MenuSystem;
using static Orvex.Nodes;

namespace Ui.Tests.MenuSystem;

public class MenuManagerTests
{
    /// <summary>
    /// Created before the stage, which takes over the current engine in its initializers.
    /// </summary>
    private readonly Engine _engine = new();
    private readonly MenuStage _stage;

    public MenuManagerTests()
    {
        Original<Panel>(out var panel);
        Original<Screen>(out var screen);
        Original<Dialog>(out var dialog);
        _stage = new MenuStage(panel, screen, dialog);
    }

    private MenuManager manager => _stage.manager;

    [Fact]
    public void TheLowerMenuStaysOnUntilTheUpperOneStands()
    {
        var screen = manager.ShowMenuImmediately<Screen>();
        var showing = manager.StartShowMenu<Dialog>();
        // The lower menu must be visible in each frame of the transition, or the player would see
        // a gap behind the upper one while it opens.
        while (!showing.isFinished)
        {
            Assert.True(IsOn(screen.menu));
            _engine.Step();
        }
        Assert.False(IsOn(screen.menu));
        // The first menu gets the starting order 300 and the second one step more, 300 + 2.
        Assert.Equal((300, 302), (Order(screen.menu), Order(showing.result.menu)));

        var hiding = manager.StartHideCurrentMenu(showing.result.hideMenuHandler);
        Assert.True(IsOn(screen.menu) && IsOn(showing.result.menu));
        // the menu below is current again, while the upper one is still on its way out
        manager.HandleStashCurrentMenuImmediately(screen.handleStashMenuHandler);
        // Stashing the lower menu must neither finish nor break the hiding of the upper one, which
        // is still being animated.
        Assert.False(hiding.isFinished);
        _stage.Settle();
        Assert.True(hiding.isFinished);
        Assert.False(showing.result.menu.sceneObject.activeSelf);
        // Only the dialog has the snapshot background that plays these sounds, so each is heard
        // once.
        Assert.Equal(["open", "close"], _stage.sounds.played);
    }

    /// The pool hands out the same instances again and again, whatever happened to them before.
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void AnyOrderOfShowsHidesAndStashesLeavesTheTopMenuOn(int seed)
    {
        // The fixed seed repeats the same sequence of moves, so a failure can be reproduced.
        var random = new Random(seed);
        var shown = new List<Shown>();
        for (var i = 0; i < 150; i++)
        {
            var top = shown.LastOrDefault();
            // A number whose condition doesn't hold does nothing in that round. Showing has two of
            // the five numbers, so the stack tends to fill up.
            switch (random.Next(5))
            {
                case 0 or 1 when shown.Count < MenuStage.Capacity:
                    shown.Add(Show(random.Next(3), random.Next(2) == 0));
                    break;
                case 2 when top != null:
                    top.hide(random.Next(2) == 0);
                    shown.Remove(top);
                    break;
                case 3 when top is { isStashed: false }:
                    top.proxy.Stash();
                    top.isStashed = true;
                    break;
                case 4 when top is { isStashed: true }:
                    top.proxy.UnStash();
                    top.isStashed = false;
                    break;
            }
            _stage.Settle();
            // Only the last menu may be on, and not even that one if it is stashed: with three
            // shown and none stashed the expected row is false, false, true.
            Assert.Equal(shown.Select(menu => menu == shown[^1] && !menu.isStashed), shown.Select(menu => IsOn(menu.menu)));
            Assert.Equal(shown.Select((_, index) => MenuStage.StartOrder + 2 * index), shown.Select(menu => Order(menu.menu)));
            // Each dialog on the stack holds exactly one texture, also when it is covered or
            // stashed, and must give it back when hidden.
            Assert.Equal(shown.Count(menu => menu.menu is Dialog), _stage.lentTextures);
        }
        Assert.Empty(_stage.failures);
    }

    [Fact]
    public void AHandleWorksOnceAndOnlyOnTheCurrentMenu()
    {
        var lower = manager.ShowMenuImmediately<Panel>();
        var upper = manager.ShowMenuImmediately<Screen>();
        var failure = Assert.Throws<Exception>(() => manager.HideCurrentMenuImmediately(lower.hideMenuHandler));
        // The exception carries the type of the menu that is really on top, to help find the wrong
        // caller.
        Assert.Equal(typeof(Screen).FullName, failure.Data["CurrentMenuType"]);
        manager.HideCurrentMenuImmediately(upper.hideMenuHandler);

        var again = manager.ShowMenuImmediately<Screen>();
        // The pool returns the same instance, yet the handle of its earlier showing must stay used
        // up; otherwise an old owner could close the new menu.
        Assert.Same(upper.menu, again.menu);
        Assert.Equal("Already consumed", Assert.Throws<Exception>(() => manager.StartHideCurrentMenu(upper.hideMenuHandler)).Message);
    }

    [Fact]
    public void AFullStackTakesNoMore()
    {
        for (var i = 0; i < MenuStage.Capacity; i++)
            manager.ShowMenuImmediately<Panel>();
        Assert.Throws<Exception>(() => manager.ShowMenuImmediately<Panel>());
        // Unlike the immediate call, this one doesn't throw to the caller: the failure arises in
        // the process, goes to the stage's handler, and the operation never finishes.
        var operation = manager.StartShowMenu<Panel>();
        _engine.Step();
        Assert.Equal("Menu capacity overflow", Assert.Single(_stage.failures).Message);
        Assert.False(operation.isFinished);
    }

    [Fact]
    public void AMenuThatIsOffCantBePressed()
    {
        var lower = manager.ShowMenuImmediately<Panel>();
        manager.HandleStashCurrentMenuImmediately(lower.handleStashMenuHandler);
        _engine.Step();
        // The panel fills the screen with an image, so the centre would be hit if the stashed menu
        // still took input.
        Assert.Null(_engine.pointer.HitTest(new Vector2(960, 540)));
    }

    [Fact]
    public void GroupsLieOverEachOther()
    {
        var groups = new MenuGroup.System(new Dictionary<string, MenuGroup.Config>
        {
            ["Main"] = new() { menuSortOrderStep = 1, capacity = 100 },
            ["Cheats"] = new() { menuSortOrderStep = 2, capacity = 10 },
            ["Ads"] = new() { menuSortOrderStep = 1, capacity = 10 },
        }).groups;
        // Each group begins where the one before it ends: Main takes 100 * 1 orders, so Cheats
        // starts at 100, and its 10 * 2 put Ads at 120.
        Assert.Equal([0, 100, 120], groups.Values.Select(group => group.startingSortOrder));
    }

    /// <summary>
    /// A menu can be off through an inactive object or through a disabled canvas, so both are
    /// checked.
    /// </summary>
    private static bool IsOn(BaseMenu menu) => menu.sceneObject.activeInHierarchy && menu.GetComponent<Canvas>()!.enabled;

    private static int Order(BaseMenu menu) => menu.GetComponent<Canvas>()!.sortOrder;

    private Shown Show(int kind, bool isImmediate) => kind switch
    {
        0 => Show<Panel>(isImmediate),
        1 => Show<Screen>(isImmediate),
        _ => Show<Dialog>(isImmediate),
    };

    private Shown Show<T>(bool isImmediate) where T : BaseMenu, IMenu
    {
        StartShowAsyncOperationResult<T> result;
        if (isImmediate)
        {
            result = manager.ShowMenuImmediately<T>();
        }
        else
        {
            var operation = manager.StartShowMenu<T>();
            // The result is read only after the transition has settled.
            _stage.Settle();
            result = operation.result;
        }
        // The closure and the proxy keep the typed handles, so menus of different types fit into
        // one list.
        return new Shown(result.menu, new StashMenuPoxy<T>(manager, result.handleStashMenuHandler), hidesAtOnce =>
        {
            if (hidesAtOnce)
                manager.HideCurrentMenuImmediately(result.hideMenuHandler);
            else
                manager.StartHideCurrentMenu(result.hideMenuHandler);
        });
    }

    private sealed record Shown(BaseMenu menu, IStashMenuPoxy proxy, Action<bool> hide)
    {
        /// <summary>
        /// Kept by the test itself as the expected state, not read from the menu.
        /// </summary>
        public bool isStashed { get; set; }
    }

    private sealed class Panel : BaseMenu, IMenu
    {
        public void Prepare() { }

        protected override Node Build() => Box().Fill().With<Image>().With<Canvas>().With<NoAnimationActivityMenuComponent>();
    }

    private sealed class Screen : BaseMenu, IMenu
    {
        public void Prepare() { }

        protected override Node Build() => Animated(Box()).With<RootMenuActivityMenuComponent>();
    }

    private sealed class Dialog : BaseMenu, IMenu
    {
        public void Prepare() { }

        protected override Node Build()
            => Animated(Box(Box().As(out Image background)))
                .With<SnapshotBackgroundActivityMenuComponent>(activity => activity.backgroundImage = background);
    }

    /// <summary>
    /// The clip of .2 seconds gives showing and hiding a duration, so there is a state in between
    /// to check.
    /// </summary>
    private static Node Animated(Node node)
        => node.Fill().With<Canvas>().With<PingPongAnimationController>().With<ClipPlayer>(player => player.Add("show", .2f));
}
