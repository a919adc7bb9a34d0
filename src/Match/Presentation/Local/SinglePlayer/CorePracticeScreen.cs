using Orvex;

namespace Client.Core.SinglePlayer;

/// <summary>Nothing but the table and its controls. It belongs to <see cref="Modes.BilliardPractice"/>, which the game doesn't open.</summary>
[Original("Prefabs/Menus/Screens/CorePracticeScreen")]
public sealed class CorePracticeScreen : TableScreen
{
    protected override Action showSettings => BilliardUi.ShowPracticeSettings;
}
