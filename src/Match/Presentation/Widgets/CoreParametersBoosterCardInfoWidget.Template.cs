/*
 * Builds two alternative layouts in one stack, a card with a column for buffs and a notice without
 * a booster, of which Prepare shows one.
 */
using Art.Theme;
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Common.Ui;

partial class CoreParametersBoosterCardInfoWidget
{
    protected override Node Build()
    {
        // The original is kept apart from the returned tree, as the source of the buff rows.
        Original(out _buffProfilePrefab);
        return Stack(
            Row(New(out _coreParametersBoosterCardWidget), Column().Align(Anchor.Left).Spacing(Space.Tiny).As(out _buffsRoot))
                .Spacing(Space.Cards).Align(Anchor.Left).As(out _activeRoot),
            Row(Text("NoBooster", Body)).Style(Well).Padding(Space.Cards).As(out _passiveRoot)).Stretch();
    }
}
