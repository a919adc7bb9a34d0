/*
 * Builds the dialog's node tree; its out arguments fill the fields that Prepare writes to. The
 * assistant is captured twice: as a widget to fill and an object to hide.
 */
using Orvex;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/PlayerInfoMenu")]
partial class PlayerInfoMenu
{
    private const float Width = 700;

    protected override Node Build() => Dialog(Width, out _closeClickRegistrator, out _backgroundCloseClickRegistrator,
        New(out _heading),
        New(out _cueCardWidget),
        New(out _coreParametersBoosterCardInfoWidget).Flex(),
        New(out _assistantWidget).Flex().As(out _assistantPanel),
        New(out _opponentReactionsShowingLockerWidget).Flex()).SeeThrough();
}
