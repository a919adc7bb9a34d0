/*
 * Checks in which order MenuManager brings and removes screens, dialogs and panels, and which of
 * them can be touched meanwhile. The constructor fills the resources and the static configuration,
 * puts a canvas into a scene object and lets the screen Table come to rest, so each test starts
 * there with no dialog open. Tests ask for menus and then let frames pass: Step makes one, Rest
 * sixty. Dispose takes the configuration off again.
 */
using Client.Core.Menus;
using Common.Core;
using Common.Core.Configuration;
using Common.Core.Configuration.Assets;
using Orvex;
using static Client.Core.Menus.DialogParts;
using static Orvex.Nodes;

namespace Match.Tests.Presentation.Local;

public sealed class MenuManagerTests : IDisposable
{
    private readonly Engine _engine = new();
    private readonly MainCanvas _canvas;
    private readonly MenuManager _menus;
    private int _dialogChanges;

    public MenuManagerTests()
    {
        MatchAssets.Define(_engine.resources);
        CoreConfigurationStaticContainer.Put(new CoreConfigurationLoader().Load());
        foreach (var path in new[] { "Screens/Table", "Screens/Lesson", "Dialogs/Settings", "Dialogs/Leave", "Panels/Offer" })
        {
            // The variable is declared inside the loop, so each path's factory captures its own
            // original; declared outside, all of them would hand out the last one.
            Original(static () => new TestMenu(), out var menu);
            _engine.resources.Define<KelvoBehavior>($"Prefabs/Menus/{path}", () => menu);
        }
        new Node(new SceneObject("Match")).Add(New(out _canvas));
        _menus = new MenuManager(_engine.log);
        _menus.ChangeMainCanvas(_canvas);
        // Subscribed before the first ShowScreen, so the count of 1 expected later also means that
        // showing a screen raised nothing.
        _menus.onActiveDialogsChanged += () => _dialogChanges++;
        _menus.ShowScreen("Table");
        Rest();
    }

    private Menu screen => _canvas.GetScreenMenu("Table");

    [Fact]
    public void OfTwoDialogsTheLastOneComes()
    {
        _menus.ShowDialog("Settings");
        _menus.ShowDialog("Leave");
        Rest();
        // Both requests fall between two frames, so Settings is dropped without a change of its
        // own. Leave makes the one change, and asking for it again adds none.
        Assert.Equal(["Leave"], _menus.activeDialogsNames);
        Assert.False(TakesTouches(screen));
        Assert.True(TakesTouches(_canvas.GetDialogMenu("Leave")));

        _menus.ShowDialog("Leave");
        Rest();
        Assert.Equal(1, _dialogChanges);
    }

    [Fact]
    public void NothingCanBeTouchedWhileSomethingMoves()
    {
        _menus.ShowDialog("Settings");
        // Two frames start the dialog but do not finish it; a Rest here would end the transition
        // this test needs.
        Step();
        Step();
        Assert.True(_menus.IsInTransition());
        Assert.False(TakesTouches(_canvas.GetDialogMenu("Settings")));
        _menus.HideDialog("Settings");
        Assert.True(_menus.IsDialogActive("Settings"), "It can't leave before it has come");
    }

    [Fact]
    public void DialogsLeaveBeforeAnotherScreenComes()
    {
        _menus.ShowDialog("Settings");
        Rest();
        _menus.ShowDialog("Leave");
        Rest();
        _menus.ShowScreen("Lesson");
        // After one frame the dialog list is empty while Table is still the active screen; a
        // longer wait would hide that order.
        Step();
        Assert.Empty(_menus.activeDialogsNames);
        Assert.Equal("Table", _menus.activeScreenName);
        Rest();
        Assert.Equal("Lesson", _menus.activeScreenName);
        Assert.False(screen.sceneObject.activeSelf);

        // Settings lay under Leave when both went. A block left over from being covered would keep
        // it untouchable now.
        _menus.ShowDialog("Settings");
        Rest();
        Assert.True(TakesTouches(_canvas.GetDialogMenu("Settings")), "It was covered when it left");
    }

    [Fact]
    public void DialogAskedForTogetherWithAScreenDoesNotCome()
    {
        _menus.ShowScreen("Lesson");
        _menus.ShowDialog("Settings");
        Rest();
        Assert.Equal("Lesson", _menus.activeScreenName);
        Assert.Empty(_menus.activeDialogsNames);
    }

    [Fact]
    public void BackKeyClosesTheTopDialogThenAsksTheScreen()
    {
        var asked = 0;
        // Counts the presses that reach the screen: the first is spent on Settings, so the count
        // is 0 and then 1.
        screen.backButtonOverrideAction = () => asked++;
        _menus.ShowDialog("Settings");
        Rest();
        _engine.PressBack();
        Rest();
        Assert.Empty(_menus.activeDialogsNames);
        Assert.Equal(0, asked);
        _engine.PressBack();
        Rest();
        Assert.Equal(1, asked);
    }

    [Fact]
    public void PanelsStandByThemselves()
    {
        _menus.ShowPanel("Offer");
        _menus.ShowDialog("Settings");
        // A single frame is enough for the dialog to be active, so the panel asked for just before
        // does not hold it back.
        Step();
        Assert.Equal(["Settings"], _menus.activeDialogsNames);
        Rest();
        _menus.HidePanel("Offer");
        Rest();
        Assert.False(_canvas.GetPanelMenu("Offer").sceneObject.activeSelf);
        Assert.True(_canvas.GetDialogMenu("Settings").isShown);
    }

    public void Dispose() => CoreConfigurationStaticContainer.Pop();

    /// <summary>
    /// A menu without a CanvasGroup makes this throw instead of returning false.
    /// </summary>
    private static bool TakesTouches(Menu menu) => menu.GetComponent<CanvasGroup>()!.blocksRaycasts;

    private void Step()
    {
        _engine.Step();
        _menus.Update();
    }

    /// <summary>
    /// Has to outlast the transitions; if one took more than sixty frames, the tests would look too
    /// early.
    /// </summary>
    private void Rest()
    {
        for (var i = 0; i < 60; i++)
            Step();
    }

    private sealed class TestMenu : KelvoBehavior
    {
        protected override Node Build() => Menu(Box().Size(100, 100));
    }
}
