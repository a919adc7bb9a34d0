/*
 * Builds the settings dialog from a title, the options and a button for leaving the table.
 */
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

[Original("Prefabs/Menus/CoreSettingsMenu")]
partial class CoreSettingsMenu
{
    private const float Width = 1000;

    /// <summary>
    /// Dialog hands back two registrators, one of them for the background, and the menu exposes
    /// each separately.
    /// </summary>
    protected override Node Build() => Dialog(Width, out _closeClickRegistrator, out _closeBackgroundClickRegistrator,
        Text("SettingsTitle", DialogTitle),
        New(out _gameOptionsWidget).Flex(),
        Buttons(Button(Quiet, "LeaveTable").As(out _forfeitClickRegistrator))).SeeThrough();
}
