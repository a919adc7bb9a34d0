using Orvex;

namespace Client.Core.SinglePlayer;

/// <summary>Nothing but the table and its controls.</summary>
[Original("Prefabs/Menus/Screens/CorePracticeScreen")]
public sealed class CorePracticeScreen : TableScreen
{
    protected override Action showSettings => BilliardUi.ShowPracticeSettings;
}
