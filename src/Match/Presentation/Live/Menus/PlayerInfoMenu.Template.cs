using Orvex;
using static Common.Core.Hud.HudParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Common.Core.Pool8.UI;

[Original("Prefabs/Menus/Pool8/PlayerInfoMenu")]
partial class PlayerInfoMenu
{
    private const float Width = 732;

    protected override Node Build() => Dialog(Width, out _closeClickRegistrator, out _backgroundCloseClickRegistrator,
        Row(
            PlayerHeading(out _profileAvatarWidget, out _accountProgressLevelWidget, out _basicName, out _premiumName), Spacer(),
            New(out _opponentReactionsShowingLockerWidget)).Flex(),
        New(out _cueCardWidget),
        New(out _coreParametersBoosterCardInfoWidget),
        Column(New(out _assistantWidget)).As(out _assistantPanel));
}
