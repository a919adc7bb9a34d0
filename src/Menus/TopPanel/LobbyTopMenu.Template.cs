/*
 * Lays out the lobby's top strip and fills the slot fields declared in the other half of the
 * class, which Prepare then uses. The box around the menu name flexes and stays even when the name
 * is hidden, so the counters keep to the right.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.LobbyTopMenu;

[Original("Prefabs/Menus/LobbyTopMenu")]
partial class LobbyTopMenu
{
    /// <summary>
    /// Height only; the width follows the screen through the anchors.
    /// </summary>
    private const float StripHeight = 132;

    public override void ShowExample()
    {
        // Comes first, so that the slots are filled before the base goes on.
        Prepare(TopPanelExamples.lobby);
        base.ShowExample();
    }

    // each slot brings the gap at its right
    protected override Node Build() => FadingOverlay(
        Row(
            New(out _backButtonSlotWidget),
            New(out _playerProfileSlotWidget),
            Box(New(out _currentMenuNameSlotWidget).Fill()).Flex(1, 1),
            New(out _cuesProgressPointsSlotWidget),
            New(out _clubsPointsSlotWidget),
            New(out _pveEnergySlotWidget),
            New(() => new CurrencySlotWidget("coin", 244), out _softCurrencySlotWidget),
            New(() => new CurrencySlotWidget("gem", 220), out _hardCurrencySlotWidget),
            New(out _mailSlotWidget))
        .Padding(Space.Margin, 0, Space.Margin - Space.Row, 0).Stretch().Anchor(0, 1, 1, 1).Pivot(.5f, 1).Height(StripHeight));
}
