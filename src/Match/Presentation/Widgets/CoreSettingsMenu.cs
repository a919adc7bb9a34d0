/*
 * Presents the game options within a match and exposes the clicks for closing it and for leaving
 * the table. The menu acts on none of these clicks itself; listeners take them from the
 * registrators. Prepare only passes the options' context on to the widget that shows them.
 */
using Common.Core.UI.Settings;
using Common.Ui.Buttons;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Common.Ui;

/// <summary>The settings within a match, and the way out of it.</summary>
public sealed partial class CoreSettingsMenu : BaseMenu, IMenu<CoreSettingsMenu.Context>, IClosable
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private UiInputClickRegistrator _closeBackgroundClickRegistrator;
    private UiInputClickRegistrator _forfeitClickRegistrator;
    private GameOptionsWidget _gameOptionsWidget;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    public IClickRegistrator closeBackgroundClickRegistrator => _closeBackgroundClickRegistrator;
    public IUiInputClickRegistrator forfeitClickRegistrator => _forfeitClickRegistrator;
    public GameOptionsWidget gameOptionsWidget => _gameOptionsWidget;

    public void Prepare(Context context) => _gameOptionsWidget.Prepare(context.gameOptionsWidgetContext);

    public override void ShowExample()
    {
        // The sample values are set first, so the base class shows a menu that is already
        // prepared.
        Prepare(new Context { gameOptionsWidgetContext = new GameOptionsWidget.Context { soundOn = true, tableControlSensitivityIndex = 1 } });
        base.ShowExample();
    }

    public class Context
    {
        /// <summary>
        /// Must be set before Prepare, which hands it straight to the options widget.
        /// </summary>
        public GameOptionsWidget.Context gameOptionsWidgetContext = null!;
    }
}
